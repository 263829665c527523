import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import { startServer } from '../../../server/main'
import { testContent, testDrawing } from '../../../server/testContent'
import { DirectoryPicker } from '../../config'
import { freshDatabase } from '../../testing/testDatabase'

let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  const media = { draw: testDrawing, recordingsFolder: '' }
  server = await startServer({ port: 0, content: testContent, media })
  vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
})
afterAll(() => server.close())

test.each([
  ['when it comes', true],
  ['at the latest when a session opens', false],
])('the first photo of each museum in the catalogue is fetched %s', async (_, hasSession) => {
  const { HttpRequests } = await import('../HttpRequests')
  const { files } = await freshDatabase()
  DirectoryPicker.switchDirectoryPath('/media')
  const [{ email, password }] = sampleAccounts
  const logIn = () => HttpRequests.login(email, password)
  if (hasSession) await logIn()
  expect(await HttpRequests.getFirstPhotoOfMuseums()).toBe('ok')
  if (!hasSession) await logIn()
  await vi.waitFor(() => expect([...files.contents.keys()][0]).toMatch(/\.jpg$/), 10_000)
  expect(server.state.requests).not.toContainEqual(expect.objectContaining({ status: 401 }))
})
