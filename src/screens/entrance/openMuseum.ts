import type { ReactNode } from 'react'
import { visit } from '../../indoor/visit'
import type { Entry } from '../../navigation/stack'
import { takeEachStep } from '../../platform/reportFailure'
import { pauseAudio } from '../../services/audio'
import { deleteAllCityTourData } from '../../services/content/deleteCityTourData'
import { cityTourOf, type Selection, selection } from '../../storage/selection'
import { pages } from '../pages'

/** A screen from which the visitor enters museums or city tours. */
export interface EntryHost {
  /** Opens a page where the museum is to be: above the screen, or in the place of its dialog. */
  open: (page: ReactNode) => Entry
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
  pauseAudio()
  if (leftCityTour !== null) await leaveCityTour(host, left)
  await host.open(pages['/museumLoader']()).closed
  // A museum's city tours can be stored under its own id: then the tour's content is the open museum's.
  if (leftCityTour === null || String(leftCityTour) === selection.museum) return
  await takeEachStep('Deleting the city tour', [() => deleteAllCityTourData(leftCityTour)])
}

function leaveCityTour(host: EntryHost, left: Selection) {
  return takeEachStep('A step out of a city tour', [
    visit.stopPositioning,
    () => visit.closeTour(left),
    () => selection.set({ tour: null }),
    () => host.closeExhibit?.({ ...left, tour: null }),
    visit.closeLink,
  ])
}
