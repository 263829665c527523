/*
 * Keeps files as a map from full path to bytes, so directories exist only as beginnings of paths.
 * Reading, measuring, renaming or linking a missing file rejects; deleting one does nothing.
 */
import type { Files } from '../platform'

export class MemoryFiles implements Files {
  readonly contents = new Map<string, Uint8Array<ArrayBuffer>>()

  async mediaDirectory() {
    return '/media'
  }
  async exists(path: string) {
    // An empty file counts as absent here, although `read` still returns it.
    return (this.contents.get(path)?.length ?? 0) > 0
  }
  async length(path: string) {
    return this.existing(path).length
  }
  async read(path: string) {
    return this.existing(path)
  }
  async write(path: string, bytes: Uint8Array<ArrayBuffer>) {
    this.contents.set(path, bytes)
  }
  async rename(from: string, to: string) {
    this.contents.set(to, this.existing(from))
    this.contents.delete(from)
  }
  async delete(path: string) {
    this.contents.delete(path)
  }
  async deleteDirectory(path: string) {
    // The slash keeps `/media/ab` when `/media/a` is deleted.
    for (const file of this.contents.keys()) if (file.startsWith(`${path}/`)) this.contents.delete(file)
  }
  async url(path: string) {
    this.existing(path)
    return `memory:${path}`
  }

  private existing(path: string) {
    const bytes = this.contents.get(path)
    if (!bytes) throw new Error(`There is no file ${path}`)
    return bytes
  }
}
