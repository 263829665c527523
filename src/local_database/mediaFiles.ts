import { platform, type SqlValue } from '../platform/platform'
import { mediaPath } from '../services/mediaFiles'

/** Deletes the file that a media row names, and its thumbnail, where they exist. */
export async function deleteMediaFiles(path: SqlValue) {
  if (typeof path !== 'string') return
  for (const file of [mediaPath(path), mediaPath(`thumbnail_${path}`)]) {
    if (file) await platform.files.delete(file)
  }
}
