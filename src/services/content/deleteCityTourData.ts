import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { deleteMediaFiles } from '../../transfer/deleteMediaFiles'
import { inParallel } from '../../transfer/inParallel'

/**
 * Deletes the files and rows of a city tour, by the id that its content is stored under. A museum on the device can
 * have the same id: its content stays. The tour leaves the register last, so the next start finishes a deletion that
 * was interrupted.
 */
export async function deleteAllCityTourData(tourId: number) {
  const { db } = SQLiteProvider
  await db.withdrawCityTour(tourId)
  await inParallel(await db.getFilesToDelete(tourId, { isCityTour: true }), deleteMediaFiles)
  await db.deleteCityTourRows(tourId)
}
