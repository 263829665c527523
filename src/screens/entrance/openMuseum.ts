import type { ReactNode } from 'react'
import { visit } from '../../indoor/visit'
import type { Entry } from '../../navigation/stack'
import { takeEachStep } from '../../platform/reportFailure'
import { cityTourOf, type Selection, selection } from '../../storage/selection'
import { pages } from '../pages'

/** A screen from which the visitor enters museums or city tours. */
export interface EntryHost {
  /** Opens a page where the museum is to be: above the screen, or in the place of its dialog. */
  open: (page: ReactNode) => Entry
  /** Ends what the screen would go on with below the museum: its sound, its timers, what it has to report. */
  release?: (left: Selection) => unknown
  /** Sends the "Close exhibit" of the screen's exhibit, when a city tour is left for the museum. */
  closeExhibit?: (left: Selection) => Promise<void>
  /** Refuses a museum for which the server's catalogue names no age category in the visitor's language. */
  needsAgeCategories?: boolean
}

/**
 * The last steps into a museum whose choice is stored: leaves the city tour that was open before, and loads the
 * museum. Ends when the museum is open, or has turned out not to be available.
 */
export async function openMuseum(host: EntryHost, left: Selection) {
  const leftCityTour = cityTourOf(left)
  const release = () => host.release?.(left)
  const steps =
    leftCityTour === null
      ? [release]
      : [
          visit.stopPositioning,
          release,
          () => visit.closeTour(left),
          () => selection.set({ tour: null }),
          () => host.closeExhibit?.({ ...left, tour: null }),
          visit.closeLink,
        ]
  await takeEachStep('A step out of the last page', steps)
  await host.open(pages['/museumLoader']({ leftCityTour })).closed
}
