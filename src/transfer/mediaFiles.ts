import { DirectoryPicker } from '../config'
import { plainFileName } from '../models/plainFileName'
import { platform } from '../platform/platform'

/** Where a downloaded file is kept; null for a name that is not a plain one. */
export function mediaPath(name: string | null): string | null {
  const plain = plainFileName(name)
  return plain && `${DirectoryPicker.currentDirectoryPath}/${plain}`
}

/** An address that a picture or a player can show, when the file is on the device. */
export async function savedUrl(name: string | null): Promise<string | null> {
  const path = mediaPath(name)
  return path && (await platform.files.exists(path)) ? platform.files.url(path) : null
}
