import { beforeEverything } from '../../local_database/operations/device/register'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { SyncedMuseum } from '../../models/museums/SyncedMuseum'
import { wasServerJustSilent } from '../../transfer/request'
import { getBeacons } from './getBeacons'
import { applyMuseumChanges, fetchMuseumChanges, hasChanges, type MuseumFailure } from './museumChanges'

const now = () => new Date().toISOString().slice(0, 19).replace('T', ' ')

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
  const { changes, beacons } = await fetchUpdate(since, scope)
  if (typeof changes === 'string') return changes
  if (hasChanges(changes)) return 'newData'
  if (beacons === 'error') return 'error'
  await SQLiteProvider.db.replaceMuseumBeacons(beacons, scope)
  return 'ok'
}

/**
 * Whether the server answers the requests of an update, which a connection alone doesn't tell: the token may have
 * expired, or a portal may answer in the server's place. It asks for the changes since now, a small reply.
 */
export async function canServerDeliver(scope: Scope): Promise<boolean> {
  const { changes, beacons } = await fetchUpdate(now(), scope)
  // A museum that has become private must not open from the device instead.
  return changes === 'museumPrivate' || (changes !== 'error' && beacons !== 'error')
}

/** Brings the open museum up to date: with its changes since a moment, or with all of it. */
export async function downloadMuseumData(
  since: string | null = null,
  scope = currentScope(),
): Promise<'ok' | MuseumFailure> {
  // The time is taken before the request, so that an edit made during it is fetched by the next update.
  const moment = now()
  const { changes, beacons } = await fetchUpdate(since ?? beforeEverything, scope)
  if (typeof changes === 'string') return changes
  if (beacons === 'error') return 'error'
  if (!(await applyMuseumChanges(changes, scope))) return 'error'
  await SQLiteProvider.db.replaceMuseumBeacons(beacons, scope)
  if (scope.isPublic) await registerUpdate(moment, scope)
  return 'ok'
}

/**
 * Asks for the changes and the beacons at once. On iOS the changes may take a minute, but the beacons tell of a silent
 * server after ten seconds: changes that have not come by then are not waited for.
 */
async function fetchUpdate(since: string, scope: Scope) {
  const changes = fetchMuseumChanges(since, scope)
  const beacons = await getBeacons(scope.museum)
  const isSilent = beacons === 'error' && wasServerJustSilent()
  return { beacons, changes: await (isSilent ? Promise.race([changes, 'error' as const]) : changes) }
}

async function registerUpdate(lastSync: string, { museum, museumName: name, language, ageCategory }: Scope) {
  await SQLiteProvider.db.replaceMuseumAtSynced(
    new SyncedMuseum({ museumId: museum, language, ageCategory, lastSync, name }),
  )
}
