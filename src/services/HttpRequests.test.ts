import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { startServer } from '../../server/main'
import { testContent, testDrawing } from '../../server/testContent'
import { freshDatabase, put, rowsOf } from '../testing/testDatabase'

let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  const media = { draw: testDrawing, recordingsFolder: '' }
  server = await startServer({ port: 0, content: testContent, media })
  vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
})
afterAll(() => server.close())

test.each([
  ['a refusal', { status: 500 }],
  ['a web page', { body: '<html>' }],
  ['one item in place of a list', { body: '{}' }],
  ['a list of something else', { body: '[1]' }],
  ['a list of other items', { body: '[{ "title": "No language" }]' }],
])('%s leaves the stored catalogue as it was', async (_, fault) => {
  const { HttpRequests } = await import('./HttpRequests')
  const report = vi.spyOn(console, 'error').mockReturnValue()
  await freshDatabase()
  await put('Languages', { id: 1, name: 'en' })
  server.state.faults.add({ path: 'language/getAll', times: 1, ...fault })
  expect(await HttpRequests.getAllLanguages()).toBe('error')
  expect(await rowsOf('Languages', 'name')).toEqual([{ name: 'en' }])
  report.mockRestore()
})
