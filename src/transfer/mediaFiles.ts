import { DirectoryPicker } from '../config'
import { plainFileName } from '../models/plainFileName'
import { platform } from '../platform/platform'
import { inBackground } from '../platform/reportFailure'

/** Where a downloaded file is kept; null for a name that is not a plain one. */
export function mediaPath(name: string | null): string | null {
  const plain = plainFileName(name)
  return plain && `${DirectoryPicker.currentDirectoryPath}/${plain}`
}

/** Whether the file of this name is on the device. */
export async function isSaved(name: string | null): Promise<boolean> {
  const path = mediaPath(name)
  return path !== null && platform.files.exists(path)
}

/** An address that a picture or a player can show, when the file is on the device. */
export async function savedUrl(name: string | null): Promise<string | null> {
  const path = mediaPath(name)
  return path && (await platform.files.exists(path)) ? platform.files.url(path) : null
}

/** Beside the media directory and not in it, so that no name from the server can meet a temporary one. */
const temporaryDirectory = () => `${DirectoryPicker.currentDirectoryPath}-unfinished`

/** A new path for each attempt: a phone's transfer that was given up may still write to its own. */
export const temporaryPath = () => `${temporaryDirectory()}/${crypto.randomUUID()}.part`

/** Sets the directory of the media at start. What a killed download has left behind is deleted in the background. */
export async function openMediaDirectory() {
  DirectoryPicker.switchDirectoryPath(await platform.files.mediaDirectory())
  inBackground('Deleting unfinished downloads', platform.files.deleteDirectory(temporaryDirectory()))
}
