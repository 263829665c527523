import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { takeEachStep } from '../../../platform/reportFailure'
import { pauseAudio } from '../../../services/audio'
import { deleteAllCityTourData } from '../../../services/content/deleteCityTourData'
import { cityTourOf, clearSelection, selection } from '../../../storage/selection'

/**
 * Ends the open city tour and deletes it from the device; the caller decides where the visitor goes then. Never
 * rejects: what could not be deleted goes at the next start.
 */
export function endCityTour() {
  const left = selection.snapshot()
  return takeEachStep('A step out of a city tour', [
    pauseAudio,
    // Position events name the tour, so they stop before it is forgotten.
    visit.stopPositioning,
    () => visit.closeTour(left),
    visit.closeLink,
    SQLiteProvider.db.deleteSuggestions,
    clearSelection,
    async () => {
      const contentId = cityTourOf(left)
      if (contentId !== null) await deleteAllCityTourData(contentId)
    },
  ])
}
