/*
 * Checks that `phoneHttp` tells a full disk from a lost connection, though the transfer plugin
 * throws the same error for both. The mocked files and the mocked transfer share one disk with
 * limited room, so the half file takes room from the trial write that follows it.
 */
import { expect, test, vi } from 'vitest'
import { WriteFailure } from '../writeFile'
import { phoneHttp } from './http'

const lost = new Error('The operation failed with an error')
const half = 600_000

/** The phone's room, and the sizes of its files by their paths. */
const disk = vi.hoisted(() => ({ room: 0, sizes: new Map<string, number>() }))

vi.mock('./device', () => ({ phoneDevice: { profile: async () => ({ system: 'Android', sdk: 36 }) } }))
vi.mock('./files', () => ({
  fileAddress: async (path: string) => path,
  phoneFiles: {
    async write(path: string, { length }: Uint8Array) {
      disk.sizes.delete(path)
      const room = [...disk.sizes.values()].reduce((left, size) => left - size, disk.room)
      // A write that doesn't fit leaves a cut-off file behind before it fails.
      disk.sizes.set(path, Math.min(length, room))
      if (length > room) throw new Error('No space left on device')
    },
    delete: async (path: string) => void disk.sizes.delete(path),
  },
}))
vi.mock('@capacitor/file-transfer', () => {
  let tell = (_: object) => {}
  return {
    FileTransfer: {
      async addListener(_: string, listener: typeof tell) {
        tell = listener
        return { remove: async () => {} }
      },
      async downloadFile({ url, path }: { url: string; path: string }) {
        tell({ url })
        disk.sizes.set(path, half)
        throw lost
      },
    },
  }
})

// The trial write takes 1,000,000 bytes: it just fits in the first case and lacks one byte in the
// second.
test.each([
  ['the connection', 1_000_000, lost],
  ['room on the disk', 999_999, expect.any(WriteFailure)],
])('a transfer that ends half-way for want of %s says so', async (_, left, failure) => {
  disk.room = half + left
  const { downloadPicture } = await phoneHttp()
  const { signal } = new AbortController()
  const work = downloadPicture!({ url: '/bell.jpg', headers: {}, path: 'bell.jpg', signal, onProgress() {} })
  await expect(work).rejects.toEqual(failure)
  // The trial file is gone again, and the half file has kept its size.
  expect([...disk.sizes]).toEqual([['bell.jpg', half]])
})
