import { openPickers } from '../../src/config'
import { startPlatform } from '../../src/platform/start'
import { downloads } from '../../src/transfer/downloads'
import { isSaved, openMediaDirectory } from '../../src/transfer/mediaFiles'
import { recordingDownload } from '../../src/transfer/recordingDownload'

/** The operations of the browser's file system that change something. */
const changes: [object, string][] = [
  [FileSystemDirectoryHandle.prototype, 'getFileHandle'],
  [FileSystemDirectoryHandle.prototype, 'removeEntry'],
  [FileSystemFileHandle.prototype, 'createWritable'],
  [FileSystemFileHandle.prototype, 'move'],
  [FileSystemWritableFileStream.prototype, 'write'],
  [FileSystemWritableFileStream.prototype, 'close'],
]

/** The app's downloads in a page of their own, as `files`, for tests that interrupt them. Part of test builds only. */
const filesPage = {
  isSaved,
  download: (name: string) => downloads.fetch(recordingDownload(name)),
  cancel: (name: string) => downloads.cancel(name),

  /** Downloads a file, but stands still for good before the given operation. Answers whether it came so far. */
  downloadUntilStep: (name: string, step: number) =>
    new Promise<boolean>(resolve => {
      let steps = 0
      for (const [prototype, operation] of changes) {
        const perform = Reflect.get(prototype, operation)
        Reflect.set(prototype, operation, function (this: unknown, ...values: unknown[]) {
          if (steps++ < step) return perform.apply(this, values)
          resolve(true)
          return new Promise(() => {})
        })
      }
      void filesPage.download(name).then(() => resolve(false))
    }),

  /** The sizes of all files that are stored, by their paths. */
  async sizes() {
    const sizes: Record<string, number> = {}
    for await (const [folder, directory] of await navigator.storage.getDirectory()) {
      // The app's start may be deleting this folder.
      try {
        for await (const [name, file] of directory as FileSystemDirectoryHandle) {
          sizes[`${folder}/${name}`] = (await (file as FileSystemFileHandle).getFile()).size
        }
      } catch {
        sizes[folder] = Number.NaN
      }
    }
    return sizes
  },
}

export type FilesPage = typeof filesPage

await startPlatform()
await openPickers()
await openMediaDirectory()
Object.assign(globalThis, { files: filesPage })
