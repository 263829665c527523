import { write } from '../../local_database/database'
import { sql } from '../../local_database/sql'
import { contentPurges, deleteFilesOfMuseum } from './deleteMuseumData'

const cityTour = { isCityTour: true }

/**
 * A downloaded city tour stays on the device only while it is used. Its rows name its files, so
 * `deleteAllFileData` comes first, and `deleteAllCityTourData` when that has ended. A museum on the device can
 * have the same id: its content stays.
 */
export const deleteAllFileData = (tourId: number) => deleteFilesOfMuseum(tourId, cityTour)

export async function deleteAllCityTourData(tourId: number) {
  for (const purge of contentPurges) await purge(tourId, cityTour)
  await write(sql`DELETE FROM SyncedMuseums WHERE museumId = ${tourId} AND isCityTour = 'cityTour'`)
}
