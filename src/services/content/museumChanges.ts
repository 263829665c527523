import { type ChangedTable, isDeleted } from '../../local_database/changes'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import type { JsonObject } from '../../models/readings'
import { inBackground, reportFailure, takeEachStep } from '../../platform/reportFailure'
import { deleteMediaFiles } from '../../transfer/deleteMediaFiles'
import { downloads } from '../../transfer/downloads'
import { pictureDownload } from '../../transfer/pictures'
import { isObject } from '../../transfer/request'
import { HttpRequests } from '../HttpRequests'
import { fetchMuseumPhotos } from './museumPhotos'

const { db } = SQLiteProvider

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
  // A reply that lacks a list is an error: if it counted as "no changes", that list's changes would never be fetched.
  if (!lists.every(list => Array.isArray(reply[list]))) return 'error'
  // An entry that is no object becomes a record without an id, which counts as unreadable like any other.
  const records = (list: ChangeList) =>
    (reply[list] as unknown[]).map(entry => (isObject(entry) ? entry : {}))
  return Object.fromEntries(lists.map(list => [list, records(list)])) as Record<ChangeList, JsonObject[]>
}

export const hasChanges = (changes: MuseumChanges) => lists.some(list => changes[list].length > 0)

/**
 * Stores the changes, a list as one unit, and brings the device's files in line: those that nothing names any more
 * go, the museum's photos and the thumbnails follow in the background. What can't be stored is reported, and doesn't
 * hold up the rest. Answers false when the device has refused a list, as a full disk does; records that can't be read
 * are left out.
 *
 * A city tour has some of the lists only. It can share rows with a museum on the device, so it changes no stored row,
 * and takes away no file and no favourite.
 */
export async function applyMuseumChanges(
  changes: Partial<MuseumChanges>,
  scope = currentScope(),
  { isCityTour = false } = {},
): Promise<boolean> {
  const replacedFiles: string[] = []
  const unreadable: unknown[] = []
  let isWritten = true
  for (const list of lists) {
    const records = changes[list] ?? []
    if (records.length === 0) continue
    try {
      if (!isCityTour)
        replacedFiles.push(...(await db.getFilesOfRows(changeLists[list], idsOf(records), scope)))
      unreadable.push(
        ...(await db.applyChanges(changeLists[list], records, { scope, createsOnly: isCityTour })),
      )
      if (!isCityTour) await forgetFavourites(list, records)
    } catch (failure) {
      reportFailure(`Storing the museum's ${list}`, failure)
      isWritten = false
    }
  }
  if (unreadable.length > 0)
    reportFailure(`Reading ${unreadable.length} of the museum's changes`, unreadable[0])
  await deleteUnusedFiles(replacedFiles)
  inBackground("Fetching the museum's photos", fetchMuseumPhotos(changes.MuseumPhotos?.filter(isKept) ?? []))
  fetchThumbnails(changes.EPhotos?.filter(isKept) ?? [])
  return isWritten
}

const isKept = (record: JsonObject) => !isDeleted(record)
const idsOf = (records: readonly JsonObject[]) => records.map(({ id }) => id)

async function forgetFavourites(list: ChangeList, records: readonly JsonObject[]) {
  const deleted = idsOf(records.filter(isDeleted))
  if (deleted.length === 0) return
  if (list === 'Exhibits') await db.deleteFavExhibits(deleted)
  if (list === 'Tours') await db.deleteFavTours(deleted)
}

async function deleteUnusedFiles(paths: readonly string[]) {
  if (paths.length === 0) return
  const deletions = (await db.getUnusedFiles(paths)).map(path => () => deleteMediaFiles(path))
  await takeEachStep('Deleting an unused file', deletions)
}

function fetchThumbnails(photos: readonly JsonObject[]) {
  for (const { path } of photos) {
    if (typeof path !== 'string') continue
    inBackground('Fetching a thumbnail', downloads.fetch(pictureDownload(path, 'thumbnail')))
  }
}
