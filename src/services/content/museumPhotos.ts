import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { JsonObject } from '../../models/readings'
import { inBackground } from '../../platform/reportFailure'
import { session } from '../../storage/session'
import { downloads } from '../../transfer/downloads'
import { isSaved } from '../../transfer/mediaFiles'
import { pictureDownload } from '../../transfer/pictures'

/** Downloads those of these museum photos that are not on the device. */
export async function fetchMuseumPhotos(photos: readonly JsonObject[]) {
  // The server refuses photo requests without a token.
  if (session.token === null) return
  for (const { path: name } of photos) {
    if (typeof name !== 'string' || (await isSaved(name))) continue
    inBackground('Fetching a museum photo', downloads.fetch(pictureDownload(name, 'normal')))
  }
}

/**
 * Downloads the catalogue's photos after a login: the catalogue itself is fetched before there is a token for them.
 */
export async function fetchPhotosOfCatalogue() {
  const paths = await SQLiteProvider.db.getCataloguePhotos()
  await fetchMuseumPhotos(paths.map(path => ({ path })))
}

/** Downloads the open museum's photos that are missing: the app may have been closed while its sync fetched them. */
export async function fetchPhotosOfOpenMuseum() {
  const paths = await SQLiteProvider.db.getMuseumPhotos()
  await fetchMuseumPhotos(paths.map(path => ({ path })))
}
