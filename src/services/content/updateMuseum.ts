import { PrivatePublicPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { selection } from '../../local_database/scope'
import type { StoredBeaconClass } from '../../models/StoredBeaconClass'
import { SyncedMuseum } from '../../models/SyncedMuseum'
import { secureStorage } from '../../storage/secureStorage'
import { getBeacons } from './getBeacons'
import { applyMuseumChanges, fetchMuseumChanges, hasChanges, type MuseumFailure } from './museumChanges'

const beforeEverything = '0000-00-00 00:00:00'

const isPublic = () => PrivatePublicPicker.currentAccess === 'Public'

/**
 * When the open museum was last brought up to date in its language and for its age category; null when it never was.
 * Private content goes at each start, so it always counts as new.
 */
export async function lastMuseumUpdate(): Promise<string | null> {
  if (!isPublic()) return null
  const { museum, language, ageCategory } = await selection()
  return (
    (await SQLiteProvider.db.isSyncedMuseum(String(museum), String(language), String(ageCategory))) || null
  )
}

/**
 * Looks for changes since the last update without storing them. Without any, the museum is up to date once its
 * beacons are.
 */
export async function downloadMuseumDataCheck(since: string): Promise<'newData' | 'ok' | MuseumFailure> {
  const [changes, beacons] = await Promise.all([fetchMuseumChanges(since), getBeacons()])
  if (typeof changes === 'string') return changes
  if (hasChanges(changes)) return 'newData'
  if (beacons === 'error') return 'error'
  await replaceBeacons(beacons)
  return 'ok'
}

/** Brings the open museum up to date: with its changes since a moment, or with all of it. */
export async function downloadMuseumData(since = beforeEverything): Promise<'ok' | MuseumFailure> {
  // What an editor changes while the reply is on its way comes with the next update.
  const moment = new Date().toISOString().slice(0, 19).replace('T', ' ')
  const [changes, beacons] = await Promise.all([fetchMuseumChanges(since), getBeacons()])
  if (typeof changes === 'string') return changes
  if (beacons === 'error') return 'error'
  const isWhole = await applyMuseumChanges(changes)
  await replaceBeacons(beacons)
  if (isWhole && isPublic()) await registerUpdate(moment)
  return 'ok'
}

async function replaceBeacons(beacons: readonly StoredBeaconClass[]) {
  await SQLiteProvider.db.deleteAllMuseumBeacons()
  await SQLiteProvider.db.createMuseumBeacons(beacons)
}

async function registerUpdate(lastSync: string) {
  const { museum, language, ageCategory } = await selection()
  const name = await secureStorage.storage.read('museumName')
  await SQLiteProvider.db.replaceMuseumAtSynced(
    new SyncedMuseum({ museumId: museum, language, ageCategory, lastSync, name }),
  )
}
