import { queryValue, write } from '../local_database/database'
import { deleteMediaFiles } from '../local_database/mediaFiles'
import { SQLiteProvider } from '../local_database/SQLiteProvider'
import { sql } from '../local_database/sql'

/**
 * A downloaded city tour stays on the device only while it is used. Its rows name its files, so
 * `deleteAllFileData` comes first, and `deleteAllCityTourData` when that has ended. A museum on the device can
 * have the same id: its content stays.
 */
export async function deleteAllFileData(tourId: number) {
  if (await isMuseumToo(tourId)) return
  const { db } = SQLiteProvider
  for (const readPaths of [
    db.getExhibitPhotosPathByMuseumExhibits2,
    db.getExhibitAudiosPathByMuseumExhibits2,
    db.getTourAudiosPathByCityTour,
  ]) {
    for (const { path } of await readPaths(tourId)) await deleteMediaFiles(path)
  }
}

export async function deleteAllCityTourData(tourId: number) {
  const { db } = SQLiteProvider
  for (const purge of [
    db.deleteAllFromTourAudios,
    db.deleteAllFromTourExhibitsForCityTours,
    db.deleteAllFromTours,
    db.deleteAllFromEPCaption,
    db.deleteAllFromHashTags,
    db.deleteAllFromHashTagsExhibits,
    db.deleteAllFromEPhotos,
    db.deleteAllFromEAudios,
    db.deleteAllFromExhibits,
    db.deleteAllFromEDescriptions,
    db.deleteAllFromTDescriptions,
  ]) {
    await purge(tourId, { isCityTour: true })
  }
  await write(sql`DELETE FROM SyncedMuseums WHERE museumId = ${tourId} AND isCityTour = 'cityTour'`)
}

async function isMuseumToo(tourId: number): Promise<boolean> {
  const entry = sql`SELECT 1 FROM SyncedMuseums WHERE museumId = ${tourId} AND isCityTour IS NOT 'cityTour'`
  return (await queryValue(entry)) === 1
}
