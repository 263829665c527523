import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { JsonObject } from '../../models/readings'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { session } from '../../storage/session'
import { downloads } from '../../transfer/downloads'
import { mediaPath } from '../../transfer/mediaFiles'
import { pictureDownload } from '../../transfer/pictures'

/** Has the photos of museums fetched to the device, those whose files are missing. */
export async function fetchMuseumPhotos(photos: readonly JsonObject[]) {
  // The server gives them to visitors with a session only.
  if (session.token === null) return
  for (const { path: name } of photos) {
    const file = typeof name === 'string' && mediaPath(name)
    if (!file || (await platform.files.exists(file))) continue
    inBackground('Fetching a museum photo', downloads.fetch(pictureDownload(name, 'normal')))
  }
}

/** The catalogue is there before the first session: its photos are fetched once one opens. */
export async function fetchPhotosOfCatalogue() {
  const paths = await SQLiteProvider.db.getCataloguePhotos()
  await fetchMuseumPhotos(paths.map(path => ({ path })))
}
