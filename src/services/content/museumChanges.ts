import { applyChanges, type ChangedTable } from '../../local_database/changes'
import { query, write } from '../../local_database/database'
import { currentScope, type Scope } from '../../local_database/scope'
import { sql } from '../../local_database/sql'
import type { JsonObject } from '../../models/readings'
import type { SqlStatement, SqlValue } from '../../platform/platform'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { downloads } from '../../transfer/downloads'
import { pictureDownload } from '../../transfer/pictures'
import { HttpRequests } from '../HttpRequests'
import { deleteUnusedFiles } from './deleteUnusedFiles'
import { fetchMuseumPhotos } from './museumPhotos'

/** A museum's change lists by their names on the wire, in the order in which they are applied. */
export const changeLists = {
  Exhibits: 'Exhibits',
  MuseumPhotos: 'Museumphotos',
  EDescriptions: 'EDescriptions',
  EPCaptions: 'EPCaptions',
  EAudios: 'EAudios',
  EPhotos: 'Ephotos',
  Tours: 'Tours',
  Rooms: 'Rooms',
  RoomExhibits: 'RoomExhibits',
  TourExhibits: 'TourExhibits',
  TDescriptions: 'TDescriptions',
  TAudios: 'TourAudios',
  Images: 'Images',
} as const satisfies Record<string, ChangedTable>
type ChangeList = keyof typeof changeLists
const lists = Object.keys(changeLists) as ChangeList[]

export type MuseumChanges = Readonly<Record<ChangeList, readonly JsonObject[]>>
/** Why a museum's content can't be had. */
export type MuseumFailure = 'error' | 'museumPrivate'

/** What has changed since a moment in the scope's museum, for its language and age category. */
export async function fetchMuseumChanges(
  since: string,
  scope: Scope,
): Promise<MuseumChanges | MuseumFailure> {
  const { museum, language, ageCategory, isPublic } = scope
  const { getUpdates, getPrivateUpdates } = HttpRequests
  const fetchChanges = isPublic ? getUpdates : getPrivateUpdates
  const reply = await fetchChanges(since, String(museum), String(language), String(ageCategory))
  if (typeof reply === 'string') return reply
  // Taken for "no changes", a missing list would never be asked for again.
  return lists.every(list => Array.isArray(reply[list])) ? (reply as MuseumChanges) : 'error'
}

export const hasChanges = (changes: MuseumChanges) => lists.some(list => changes[list].length > 0)

/**
 * Stores the changes, a list as one unit, and brings the device's files in line: those that nothing names any more
 * go, the museum's photos and the thumbnails follow in the background. Answers whether all changes are stored; what
 * can't be stored is reported and keeps none of the others.
 */
export async function applyMuseumChanges(changes: MuseumChanges, scope = currentScope()): Promise<boolean> {
  const replacedFiles: SqlValue[] = []
  const failures: unknown[] = []
  for (const list of lists) {
    if (changes[list].length === 0) continue
    try {
      replacedFiles.push(...(await filesOf(list, changes[list], scope)))
      failures.push(...(await applyChanges(changeLists[list], changes[list], { scope })))
      await forgetFavourites(list, changes[list])
    } catch (failure) {
      failures.push(failure)
    }
  }
  if (failures.length > 0) reportFailure(`Storing ${failures.length} of the museum's changes`, failures[0])
  await deleteUnusedFiles(replacedFiles)
  inBackground("Fetching the museum's photos", fetchMuseumPhotos(changes.MuseumPhotos.filter(isKept)))
  fetchThumbnails(changes.EPhotos.filter(isKept))
  return failures.length === 0
}

const isKept = ({ deletedAt }: JsonObject) => (deletedAt ?? null) === null
const idsOf = (records: readonly JsonObject[]) => JSON.stringify(records.map(({ id }) => id))

/** The files that the stored rows of these records name. */
async function filesOf(list: ChangeList, records: readonly JsonObject[], scope: Scope): Promise<SqlValue[]> {
  const table = scope.table(changeLists[list])
  if (!table.description.media) return []
  const rows = await query(
    sql`SELECT path FROM ${table} WHERE id IN (SELECT value FROM json_each(${idsOf(records)}))`,
  )
  return rows.map(({ path }) => path)
}

const favourites: Partial<Record<ChangeList, SqlStatement>> = {
  Exhibits: sql`DELETE FROM FavoritesExhibits WHERE exhibitId`,
  Tours: sql`DELETE FROM FavoritesTours WHERE tourId`,
}

async function forgetFavourites(list: ChangeList, records: readonly JsonObject[]) {
  const deleted = records.filter(record => !isKept(record))
  const deletion = favourites[list]
  if (!deletion || deleted.length === 0) return
  await write(sql`${deletion} IN (SELECT value FROM json_each(${idsOf(deleted)}))`)
}

function fetchThumbnails(photos: readonly JsonObject[]) {
  for (const { path } of photos) {
    if (typeof path !== 'string') continue
    inBackground('Fetching a thumbnail', downloads.fetch(pictureDownload(path, 'thumbnail')))
  }
}
