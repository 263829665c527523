import { PrivatePublicPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { reportFailure } from '../../platform/reportFailure'
import { deleteAllCityTourData, deleteAllFileData } from '../../services/deleteCityTourData'
import { deletePrivateContent } from '../../services/deletePrivateContent'
import { secureStorage } from '../../services/secureStorage'
import { clearSelection } from '../../services/session'

/** Removes what must not survive a start. A step that fails is reported; the others are taken all the same. */
export async function cleanUp() {
  const { storage } = secureStorage
  const { db } = SQLiteProvider
  await Promise.all([
    step('Forgetting the last selection', clearSelection),
    step('Ending the last tour', () => storage.write('ontour', 'no')),
    step('Offering the guide before tours', () => writeIfAbsent('shouldShow', 'yes')),
    step('Offering the information on free tours', () => writeIfAbsent('hasInformed', 'no')),
    step('Deleting the beacons of private museums', db.deleteBeaconsFromPrivateMuseums),
    step('Deleting the suggestions', db.deleteSuggestions),
    step('Deleting old visit events', db.checkOfflineDataIfAreTooOld),
    deleteContent(),
  ])
}

/** One after the other, since city tours of an account for private use are private content too. */
async function deleteContent() {
  await step('Deleting the city tours', deleteCityTours)
  if (PrivatePublicPicker.currentAccess === 'Private') await deletePrivateContent()
}

async function deleteCityTours() {
  for (const { museumId } of await SQLiteProvider.db.getAllCityTours()) {
    await deleteAllFileData(Number(museumId))
    await deleteAllCityTourData(Number(museumId))
  }
}

async function writeIfAbsent(key: 'shouldShow' | 'hasInformed', value: string) {
  const { storage } = secureStorage
  if ((await storage.read(key)) === null) await storage.write(key, value)
}

async function step(what: string, work: () => Promise<unknown>) {
  try {
    await work()
  } catch (failure) {
    reportFailure(what, failure)
  }
}
