import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import type { StoredBeaconClass } from '../../models/StoredBeaconClass'
import { SyncedMuseum } from '../../models/SyncedMuseum'
import { getBeacons } from './getBeacons'
import { applyMuseumChanges, fetchMuseumChanges, hasChanges, type MuseumFailure } from './museumChanges'

const beforeEverything = '0000-00-00 00:00:00'

/**
 * When the open museum was last brought up to date in its language and for its age category; null when it never was.
 * Private content goes at each start, so it always counts as new.
 */
export async function lastMuseumUpdate(scope = currentScope()): Promise<string | null> {
  const { museum, language, ageCategory, isPublic } = scope
  if (!isPublic) return null
  return (
    (await SQLiteProvider.db.isSyncedMuseum(String(museum), String(language), String(ageCategory))) || null
  )
}

/**
 * Looks for changes since the last update without storing them. Without any, the museum is up to date once its
 * beacons are.
 */
export async function downloadMuseumDataCheck(
  since: string,
  scope = currentScope(),
): Promise<'newData' | 'ok' | MuseumFailure> {
  const [changes, beacons] = await Promise.all([fetchMuseumChanges(since, scope), getBeacons(scope.museum)])
  if (typeof changes === 'string') return changes
  if (hasChanges(changes)) return 'newData'
  if (beacons === 'error') return 'error'
  await replaceBeacons(beacons, scope)
  return 'ok'
}

/** Brings the open museum up to date: with its changes since a moment, or with all of it. */
export async function downloadMuseumData(
  since: string | null = null,
  scope = currentScope(),
): Promise<'ok' | MuseumFailure> {
  // What an editor changes while the reply is on its way comes with the next update.
  const moment = new Date().toISOString().slice(0, 19).replace('T', ' ')
  const [changes, beacons] = await Promise.all([
    fetchMuseumChanges(since ?? beforeEverything, scope),
    getBeacons(scope.museum),
  ])
  if (typeof changes === 'string') return changes
  if (beacons === 'error') return 'error'
  const isWhole = await applyMuseumChanges(changes, scope)
  await replaceBeacons(beacons, scope)
  if (isWhole && scope.isPublic) await registerUpdate(moment, scope)
  return 'ok'
}

async function replaceBeacons(beacons: readonly StoredBeaconClass[], scope: Scope) {
  await SQLiteProvider.db.deleteAllMuseumBeacons(scope)
  await SQLiteProvider.db.createMuseumBeacons(beacons)
}

async function registerUpdate(lastSync: string, { museum, museumName: name, language, ageCategory }: Scope) {
  await SQLiteProvider.db.replaceMuseumAtSynced(
    new SyncedMuseum({ museumId: museum, language, ageCategory, lastSync, name }),
  )
}
