import { expect, test, vi } from 'vitest'
import { WriteFailure } from '../writeFile'
import { phoneFiles } from './files'
import { phoneHttp } from './http'

const lost = new Error('The operation failed with an error')

vi.mock('./device', () => ({ phoneDevice: { profile: async () => ({ system: 'Android', sdk: 36 }) } }))
vi.mock('./files', () => ({ fileAddress: async (path: string) => path, phoneFiles: { write: vi.fn() } }))
vi.mock('@capacitor/file-transfer', () => {
  let tell = (_: object) => {}
  return {
    FileTransfer: {
      async addListener(_: string, listener: typeof tell) {
        tell = listener
        return { remove: async () => {} }
      },
      async downloadFile({ url }: { url: string }) {
        tell({ url })
        throw lost
      },
    },
  }
})

test.each([
  ['the connection', 1_000_000, lost],
  ['room on the disk', 999_999, expect.any(WriteFailure)],
])('a transfer that ends half-way for want of %s says so', async (_, room, failure) => {
  vi.mocked(phoneFiles.write).mockImplementation(async (_, { length }) => {
    if (length > room) throw new Error('No space left on device')
  })
  const { downloadPicture } = await phoneHttp()
  const { signal } = new AbortController()
  const work = downloadPicture!({ url: '/bell.jpg', headers: {}, path: 'bell.jpg', signal, onProgress() {} })
  await expect(work).rejects.toEqual(failure)
})
