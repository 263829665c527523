/*
 * Starts a background download for each museum photo that has a usable name and no file on the
 * device yet.
 */
import type { JsonObject } from '../models/readings'
import { platform } from '../platform/platform'
import { inBackground } from '../platform/reportFailure'
import { downloads } from './downloads'
import { mediaPath } from './mediaFiles'
import { pictureAddresses } from './pictures'

/** Has the photos of museums fetched to the device, those whose files are missing. */
export async function fetchMuseumPhotos(photos: readonly JsonObject[]) {
  for (const { path: name } of photos) {
    const file = typeof name === 'string' && mediaPath(name)
    if (!file || (await platform.files.exists(file))) continue
    const from = pictureAddresses.normal + encodeURIComponent(name)
    // Not awaited: when the function resolves, downloads may still be running, and a failed one
    // doesn't stop the loop.
    inBackground('Fetching a museum photo', downloads.fetch({ name, from, isPicture: true }))
  }
}
