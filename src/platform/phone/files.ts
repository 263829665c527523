import { Capacitor } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'
import type { Files } from '../platform'
import { reportFailure } from '../reportFailure'

/**
 * Paths are relative to this directory, and the plugin takes them as plain text. It must not be Documents, where the
 * database plugin on iOS looks for a database to take over.
 */
const directory = Directory.Library
/** AppDelegate.swift keeps this folder out of the iCloud backup. */
const media = 'media'

/** The "file:" address of a path, with blanks, "#", "%" and letters beyond ASCII encoded. */
export async function fileAddress(path: string) {
  const { uri } = await Filesystem.getUri({ directory, path: '' })
  return `${uri.replace(/\/$/, '')}/${path.split('/').map(encodeURIComponent).join('/')}`
}

/** Null when there is nothing at the path. */
const stat = (path: string) => Filesystem.stat({ directory, path }).catch(() => null)

/** Files in the app's own storage. */
export const phoneFiles: Files = {
  async mediaDirectory() {
    await moveEarlierMedia().catch(failure => reportFailure('Moving the media to their folder', failure))
    return media
  },
  exists: async path => ((await stat(path))?.size ?? 0) > 0,
  length: async path => (await Filesystem.stat({ directory, path })).size,
  async read(path) {
    const reply = await fetch(Capacitor.convertFileSrc(await fileAddress(path)))
    if (!reply.ok) throw new Error('There is no such file')
    return new Uint8Array(await reply.arrayBuffer())
  },
  async write(path, bytes) {
    await Filesystem.writeFile({ directory, path, data: await base64Of(bytes), recursive: true })
  },
  async rename(from, to) {
    // Neither system replaces a file by itself.
    await phoneFiles.delete(to)
    await Filesystem.rename({ directory, from, toDirectory: directory, to })
  },
  async delete(path) {
    if (await stat(path)) await Filesystem.deleteFile({ directory, path })
  },
  async deleteDirectory(path) {
    if (await stat(path)) await Filesystem.rmdir({ directory, path, recursive: true })
  },
  async url(path) {
    await Filesystem.stat({ directory, path })
    return Capacitor.convertFileSrc(await fileAddress(path))
  },
}

const mediaEnding = /\.(jpe?g|png|gif|webp|bmp|mp3|m4a|aac|wav|ogg|flac)$/i

/**
 * Makes the media folder, and moves into it what earlier versions of the app kept among its other files. A file that is
 * left behind counts as missing and is downloaded again.
 */
async function moveEarlierMedia() {
  if (!(await stat(media))) await Filesystem.mkdir({ directory, path: media })
  const earlier = Directory.Data
  const { files } = await Filesystem.readdir({ directory: earlier, path: '' })
  for (const { name, type } of files) {
    if (type !== 'file') continue
    const to = `${media}/${name}`
    if (mediaEnding.test(name) && !(await stat(to))) {
      await Filesystem.rename({ directory: earlier, from: name, toDirectory: directory, to })
    } else if (mediaEnding.test(name) || name.endsWith('.part')) {
      await Filesystem.deleteFile({ directory: earlier, path: name })
    }
  }
}

function base64Of(bytes: Uint8Array<ArrayBuffer>): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([bytes]))
  })
}
