import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground, reportFailure, takeEachStep } from '../../platform/reportFailure'
import { deleteAllCityTourData } from '../../services/content/deleteCityTourData'
import { deletePrivateContent } from '../../services/content/deletePrivateContent'
import { options } from '../../storage/options'
import { clearSelection } from '../../storage/selection'
import { wasLastLoginPrivate } from '../../storage/session'
import { visitState } from '../../storage/visitState'

/**
 * Removes what must not survive a start. Whatever fails is reported and holds up nothing. Both stores keep the
 * order of their operations, so only what takes several of them is waited for.
 */
export async function cleanUp() {
  const { db } = SQLiteProvider
  const content = deleteContent()
  inBackground('Forgetting the last selection', clearSelection())
  inBackground('Ending the last tour', visitState.set({ isOnTour: false }))
  inBackground('Storing the first options', options.storeDefaults('showsTourGuide', 'hasInformed'))
  inBackground('Deleting the beacons of private museums', db.deleteBeaconsFromPrivateMuseums())
  inBackground('Deleting the suggestions', db.deleteSuggestions())
  inBackground('Deleting old visit events', db.checkOfflineDataIfAreTooOld())
  await content
}

/** City tours first: those of an account for private use are private content too. */
async function deleteContent() {
  await deleteCityTours().catch(failure => reportFailure('Looking for city tours', failure))
  if (wasLastLoginPrivate()) await deletePrivateContent()
}

async function deleteCityTours() {
  const tours = await SQLiteProvider.db.getAllCityTours()
  await takeEachStep(
    'Deleting a city tour',
    tours.map(
      ({ museumId }) =>
        () =>
          deleteAllCityTourData(Number(museumId)),
    ),
  )
}
