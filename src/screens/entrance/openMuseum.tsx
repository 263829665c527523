import type { ReactNode } from 'react'
import { visit } from '../../indoor/visit'
import type { Entry } from '../../navigation/stack'
import { reportFailure } from '../../platform/reportFailure'
import { cityTourOf, type SavedSelection } from '../../services/savedSelection'
import { secureStorage } from '../../storage/secureStorage'
import { MuseumLoader } from './MuseumLoader'

/** A screen from which the visitor enters museums. */
export interface EntryHost {
  /** Opens a page where the museum is to be: above the screen, or in the place of its dialog. */
  open: (page: ReactNode) => Entry
  /** Ends what the screen would go on with below the museum: its sound, its timers, what it has to report. */
  release?: (left: SavedSelection) => unknown
}

/**
 * The last steps into a museum whose choice is stored: leaves the city tour that was open before, and loads the
 * museum. Ends when the museum is open, or has turned out not to be available.
 */
export async function openMuseum(host: EntryHost, left: SavedSelection) {
  const leftCityTour = cityTourOf(left)
  const release = () => host.release?.(left)
  const steps =
    leftCityTour === null
      ? [release]
      : [
          visit.stopPositioning,
          release,
          () => visit.closeTour(left),
          () => secureStorage.storage.write('tour', ''),
          visit.closeLink,
        ]
  for (const step of steps) {
    try {
      await step()
    } catch (failure) {
      reportFailure('A step out of the last page', failure)
    }
  }
  await host.open(<MuseumLoader leftCityTour={leftCityTour} />).closed
}
