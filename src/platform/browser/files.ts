import type { Files } from '../platform'

const documents = '/documents'

/** Files on the browser's private file system. */
export class BrowserFiles implements Files {
  private urls = new Map<string, string>()

  async documentsDirectory() {
    return documents
  }

  async exists(path: string) {
    return (await this.find(path)) !== undefined
  }

  async length(path: string) {
    return (await this.file(path)).size
  }

  async read(path: string) {
    return new Uint8Array(await (await this.file(path)).arrayBuffer())
  }

  async write(path: string, bytes: Uint8Array<ArrayBuffer>) {
    const { directory, name } = await this.place(path)
    const handle = await directory.getFileHandle(name, { create: true })
    const writer = await handle.createWritable()
    await writer.write(bytes)
    await writer.close()
    this.forget(path)
  }

  async rename(from: string, to: string) {
    // Few browsers can rename a file in place, so it is written anew; the old name goes last.
    await this.write(to, await this.read(from))
    await this.delete(from)
  }

  async delete(path: string) {
    if (!(await this.exists(path))) return
    const { directory, name } = await this.place(path)
    await directory.removeEntry(name)
    this.forget(path)
  }

  async url(path: string) {
    const known = this.urls.get(path)
    if (known) return known
    const url = URL.createObjectURL(await this.file(path))
    this.urls.set(path, url)
    return url
  }

  private forget(path: string) {
    const url = this.urls.get(path)
    if (url) URL.revokeObjectURL(url)
    this.urls.delete(path)
  }

  private async place(path: string) {
    const [name, ...folders] = path.split('/').filter(Boolean).reverse()
    if (!name) throw new Error('A file needs a name')
    let directory = await navigator.storage.getDirectory()
    for (const folder of folders.reverse()) {
      directory = await directory.getDirectoryHandle(folder, { create: true })
    }
    return { directory, name }
  }

  private async find(path: string): Promise<FileSystemFileHandle | undefined> {
    const { directory, name } = await this.place(path)
    try {
      return await directory.getFileHandle(name)
    } catch (failure) {
      if (failure instanceof DOMException && failure.name === 'NotFoundError') return undefined
      throw failure
    }
  }

  private async file(path: string): Promise<File> {
    const handle = await this.find(path)
    if (!handle) throw new Error('There is no such file')
    return handle.getFile()
  }
}
