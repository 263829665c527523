/*
 * Starts a server of its own, logs in and checks that fetching the catalogue puts a museum photo
 * on the device.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../server/Accounts'
import { startServer } from '../../server/main'
import { testContent, testDrawing } from '../../server/testContent'
import { DirectoryPicker } from '../config'
import { freshDatabase } from '../local_database/testDatabase'

let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  const media = { draw: testDrawing, recordingsFolder: '' }
  // Port 0 has the system choose a free port, so the address can be stubbed only after the start.
  server = await startServer({ port: 0, content: testContent, media })
  vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
})
afterAll(() => server.close())

test('the catalogue brings the first photo of each museum to the device', async () => {
  // Imported only now, so that even a read of the address at load time finds the stubbed one.
  const { HttpRequests } = await import('./HttpRequests')
  const { files } = await freshDatabase()
  DirectoryPicker.switchDirectoryPath('/media')
  const [{ email, password }] = sampleAccounts
  await HttpRequests.login(email, password)
  expect(await HttpRequests.getFirstPhotoOfMuseums()).toBe('ok')
  // 'ok' can come before the file does, hence the wait.
  await vi.waitFor(() => expect([...files.contents.keys()][0]).toMatch(/\.jpg$/))
})
