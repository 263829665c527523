import { PrivatePublicPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { deleteAllCityTourData, deleteAllFileData } from '../../services/content/deleteCityTourData'
import { deletePrivateContent } from '../../services/content/deletePrivateContent'
import { secureStorage } from '../../storage/secureStorage'
import { clearSelection } from '../../storage/session'

/**
 * Removes what must not survive a start. Whatever fails is reported and holds up nothing. Both stores keep the
 * order of their operations, so only what takes several of them is waited for.
 */
export async function cleanUp() {
  const { storage } = secureStorage
  const { db } = SQLiteProvider
  const content = deleteContent()
  inBackground('Forgetting the last selection', clearSelection())
  inBackground('Ending the last tour', storage.write('ontour', 'no'))
  inBackground('Offering the guide before tours', writeIfAbsent('shouldShow', 'yes'))
  inBackground('Offering the information on free tours', writeIfAbsent('hasInformed', 'no'))
  inBackground('Deleting the beacons of private museums', db.deleteBeaconsFromPrivateMuseums())
  inBackground('Deleting the suggestions', db.deleteSuggestions())
  inBackground('Deleting old visit events', db.checkOfflineDataIfAreTooOld())
  await content
}

async function writeIfAbsent(key: 'shouldShow' | 'hasInformed', value: string) {
  const { storage } = secureStorage
  if ((await storage.read(key)) === null) await storage.write(key, value)
}

/** City tours first: those of an account for private use are private content too. */
async function deleteContent() {
  await deleteCityTours().catch(failure => reportFailure('Looking for city tours', failure))
  if (PrivatePublicPicker.currentAccess === 'Private') await deletePrivateContent()
}

async function deleteCityTours() {
  for (const { museumId } of await SQLiteProvider.db.getAllCityTours()) {
    await deleteCityTour(Number(museumId)).catch(failure => reportFailure('Deleting a city tour', failure))
  }
}

async function deleteCityTour(id: number) {
  await deleteAllFileData(id)
  await deleteAllCityTourData(id)
}
