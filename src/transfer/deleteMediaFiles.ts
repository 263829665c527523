import { platform, type SqlValue } from '../platform/platform'
import { downloads } from './downloads'
import { mediaPath } from './mediaFiles'

/** Deletes the file that a media row names, and its thumbnail, where they exist or are on their way. */
export async function deleteMediaFiles(path: SqlValue) {
  if (typeof path !== 'string') return
  for (const name of [path, `thumbnail_${path}`]) {
    await downloads.cancel(name)
    const file = mediaPath(name)
    if (file) await platform.files.delete(file)
  }
}
