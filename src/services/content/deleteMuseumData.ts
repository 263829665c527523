import { filesOfMuseum, markMissing } from '../../local_database/filesOfMuseum'
import type { MuseumPurge } from '../../local_database/purges'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { deleteMediaFiles } from '../../transfer/deleteMediaFiles'
import { inParallel } from '../../transfer/inParallel'
import { deleteUnusedFiles } from './deleteUnusedFiles'
import { stopDownloads } from './museumDownload'

const { db } = SQLiteProvider

/** What a museum and a city tour have in common. Some rows are found through others, which therefore go later. */
export const contentPurges = [
  db.deleteAllFromTourAudios,
  db.deleteAllFromTourExhibits,
  db.deleteAllFromTours,
  db.deleteAllFromEPCaption,
  db.deleteAllFromHashTags,
  db.deleteAllFromHashTagsExhibits,
  db.deleteAllFromEPhotos,
  db.deleteAllFromEAudios,
  db.deleteAllFromExhibits,
  db.deleteAllFromEDescriptions,
  db.deleteAllFromTDescriptions,
]

/** Deletes the files of a museum's content, but for those that other content names too. The rows stay. */
export async function deleteFilesOfMuseum(museumId: number, purge: MuseumPurge) {
  const files = await filesOfMuseum(museumId, { ...purge, areUnshared: true })
  // First, so that a deletion that is interrupted leaves no file that seems to be there.
  await markMissing(museumId, purge)
  await inParallel(files, deleteMediaFiles)
}

/**
 * Deletes what the download of a museum has brought, for every account. The museum itself stays in the catalogue,
 * with its first photo. Its entry in the register goes last: until then the deletion can be repeated.
 */
export async function deleteAllMuseumData(museumId: number) {
  const everything = { inBothTwins: true }
  stopDownloads(museumId)
  await deleteFilesOfMuseum(museumId, everything)
  for (const purge of [
    ...contentPurges,
    db.deleteAllFromBeacons,
    db.deleteAllFromImages,
    db.deleteAllFromRoomExhibits,
    db.deleteAllFromRooms,
  ]) {
    await purge(museumId, everything)
  }
  await deletePhotosExceptOne(museumId)
  await db.deleteAllFromFavoritesExhibits(museumId)
  await db.deleteAllFromFavoritesTours(museumId)
  await db.deleteAllFromSyncedMuseums(museumId)
}

async function deletePhotosExceptOne(museumId: number) {
  const [, ...photos] = await db.getMuseumPhotosPathByMuseum(museumId)
  for (const { id } of photos) await db.deleteMuseumPhotosExceptOne(museumId, Number(id))
  await deleteUnusedFiles(photos.map(({ path }) => path))
}
