import { DirectoryPicker } from '../config'
import { plainFileName } from '../models/plainFileName'
import { platform } from '../platform/platform'

/** Where the file of a media row's `path` is kept; null for a path that is no plain name, so has no file. */
export function mediaFile(path: unknown): string | null {
  const name = plainFileName(path)
  return name && `${DirectoryPicker.currentDirectoryPath}/${name}`
}

export function thumbnailFile(path: unknown): string | null {
  const name = plainFileName(path)
  return name && `${DirectoryPicker.currentDirectoryPath}/thumbnail_${name}`
}

/** Deletes the file of a path and its thumbnail, where they exist. */
export async function deleteMediaFiles(path: unknown) {
  for (const file of [mediaFile(path), thumbnailFile(path)]) if (file) await platform.files.delete(file)
}
