import { Capacitor } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'
import type { Files } from '../platform'

function base64Of(bytes: Uint8Array<ArrayBuffer>): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(new Blob([bytes]))
  })
}

/** Files in the app's own directory, by their whole address ("file:///..."). */
export const phoneFiles: Files = {
  async documentsDirectory() {
    const { uri } = await Filesystem.getUri({ directory: Directory.Data, path: '' })
    return uri.replace(/\/$/, '')
  },
  exists: async path =>
    Filesystem.stat({ path }).then(
      () => true,
      () => false,
    ),
  length: async path => (await Filesystem.stat({ path })).size,
  async read(path) {
    const reply = await fetch(Capacitor.convertFileSrc(path))
    if (!reply.ok) throw new Error('There is no such file')
    return new Uint8Array(await reply.arrayBuffer())
  },
  async write(path, bytes) {
    await Filesystem.writeFile({ path, data: await base64Of(bytes), recursive: true })
  },
  async rename(from, to) {
    // Neither system replaces a file by itself.
    await phoneFiles.delete(to)
    await Filesystem.rename({ from, to })
  },
  async delete(path) {
    if (await phoneFiles.exists(path)) await Filesystem.deleteFile({ path })
  },
  async url(path) {
    await Filesystem.stat({ path })
    return Capacitor.convertFileSrc(path)
  },
}
