import type { Files } from '../platform'
import { inBackground } from '../reportFailure'

/** Every browser with a private file system can move its files; the DOM's types lack the method. */
interface MovableFile extends FileSystemFileHandle {
  move(directory: FileSystemDirectoryHandle, name: string): Promise<void>
}

/** Files on the browser's private file system. */
export class BrowserFiles implements Files {
  #urls = new Map<string, string>()
  #hasAskedToPersist = false

  async mediaDirectory() {
    return '/documents'
  }

  async exists(path: string) {
    const file = await (await this.find(path))?.getFile().catch(unlessMissing)
    return file !== undefined && file.size > 0
  }

  async length(path: string) {
    return (await this.file(path)).size
  }

  async read(path: string) {
    return new Uint8Array(await (await this.file(path)).arrayBuffer())
  }

  async write(path: string, bytes: Uint8Array<ArrayBuffer>) {
    this.askToPersist()
    const { directory, name } = await this.place(path)
    const handle = await directory.getFileHandle(name, { create: true })
    const writer = await handle.createWritable()
    // A write that fails closes the stream by itself, and the file keeps what it had.
    await writer.write(bytes)
    await writer.close()
    this.forget(path)
  }

  async rename(from: string, to: string) {
    const handle = await this.handle(from)
    const { directory, name } = await this.place(to)
    await (handle as MovableFile).move(directory, name)
    this.forget(from)
    this.forget(to)
  }

  async delete(path: string) {
    const { directory, name } = await this.place(path)
    await directory.removeEntry(name).catch(unlessMissing)
    this.forget(path)
  }

  async deleteDirectory(path: string) {
    const { directory, name } = await this.place(path)
    await directory.removeEntry(name, { recursive: true }).catch(unlessMissing)
  }

  async url(path: string) {
    const known = this.#urls.get(path)
    if (known) return known
    const url = URL.createObjectURL(await this.file(path))
    this.#urls.set(path, url)
    return url
  }

  /** Otherwise a browser that is short of space may delete the museums. Some prompt the visitor, so not at start. */
  private askToPersist() {
    if (this.#hasAskedToPersist) return
    this.#hasAskedToPersist = true
    inBackground('Asking for persistent storage', navigator.storage.persist())
  }

  private forget(path: string) {
    const url = this.#urls.get(path)
    if (url) URL.revokeObjectURL(url)
    this.#urls.delete(path)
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
    return directory.getFileHandle(name).catch(unlessMissing)
  }

  private async handle(path: string) {
    const handle = await this.find(path)
    if (!handle) throw new Error('There is no such file')
    return handle
  }

  private async file(path: string): Promise<File> {
    return (await this.handle(path)).getFile()
  }
}

/** Throws the failure again, unless it says that there is no such file. */
function unlessMissing(failure: unknown): undefined {
  if (!(failure instanceof DOMException && failure.name === 'NotFoundError')) throw failure
}
