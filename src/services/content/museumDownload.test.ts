import { mkdtemp, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { reaction } from 'mobx'
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { startServer } from '../../../server/main'
import { testContent, testDrawing } from '../../../server/testContent'
import { DirectoryPicker } from '../../config'
import { clearSelection } from '../../storage/session'
import { testClock } from '../../testing/testClock'
import { freshDatabase, rowsOf } from '../../testing/testDatabase'

let server: Awaited<ReturnType<typeof startServer>>
let phone: Awaited<ReturnType<typeof freshDatabase>>
const loadApp = async () => ({ ...(await import('./museumDownload')), ...(await import('./updateMuseum')) })
let app: Awaited<ReturnType<typeof loadApp>>

beforeAll(async () => {
  const recordingsFolder = await mkdtemp(join(tmpdir(), 'recordings-'))
  for (const name of ['bell', 'walk']) await writeFile(join(recordingsFolder, `${name}.en.mp3`), name)
  const media = { draw: testDrawing, recordingsFolder }
  server = await startServer({ port: 0, content: testContent, media })
  vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
  app = await loadApp()
})
beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  server.state.reset()
  const { accounts } = server.state
  phone = await freshDatabase({
    token: accounts.openSession(accounts.find('guest')!),
    mobileAccess: 'Public',
    museum: '1',
    language: 'en',
    agecategoryid: '3',
  })
  DirectoryPicker.switchDirectoryPath('/media')
  expect(await app.downloadMuseumData()).toBe('ok')
  app.stopDownloads(1)
})
afterAll(() => server.close())

const marks = async () => {
  const tables = ['Ephotos', 'EAudios', 'TourAudios', 'Images']
  const rows = await Promise.all(tables.map(table => rowsOf(table, 'hasBeenSaved')))
  return rows.flat().map(({ hasBeenSaved }) => hasBeenSaved)
}

test('a museum is fetched kind after kind, also when the visitor leaves it meanwhile', async () => {
  const download = await app.downloadOfOpenMuseum()
  await download.count()
  expect(download.missing).toBe(4)
  const texts: string[] = []
  const stop = reaction(
    () => download.progress,
    progress => progress && texts.push(`${progress.saved}/${progress.total} ${progress.kind.amountText()}`),
  )
  const work = download.run()
  await vi.waitFor(() => expect(download.progress).toBeDefined())
  await clearSelection()
  await work
  stop()
  const kinds = ['φωτογραφίες εκθεμάτων', 'αρχεία ήχου εκθεμάτων', 'αρχεία ήχου περιηγήσεων', 'κατόψεις']
  expect(texts).toEqual(kinds.flatMap(kind => [0, 1].map(saved => `${saved}/1 ${kind} αποθηκεύτηκαν`)))
  expect(download).toMatchObject({ missing: 0, share: 1, isRunning: false, isIncomplete: false })
  expect(await marks()).toEqual(['yes', 'yes', 'yes', 'yes'])
  expect([...phone.files.contents.keys()]).toEqual(expect.arrayContaining(['/media/plan.png']))
})

test('what can not be had is missing, and asked for again the next time', async () => {
  server.state.faults.add({ path: 'images/walk*', status: 404, times: 1 })
  const download = await app.downloadOfOpenMuseum()
  await download.run()
  expect(download).toMatchObject({ missing: 1, isIncomplete: true })
  expect(await marks()).toEqual(['yes', 'yes', 'no', 'yes'])

  await download.run()
  expect(download).toMatchObject({ missing: 0, isIncomplete: false })
})

test('a server that is out of order is not asked for every file', async () => {
  const download = await app.downloadOfOpenMuseum()
  server.state.faults.add({ path: 'images/*', status: 500 })
  testClock.start()
  await testClock.untilEnded(download.run())
  vi.useRealTimers()
  expect(download.missing).toBe(4)
  const asked = server.state.requests.map(({ path }) => path)
  expect(asked).toContain('images/full/480p_bell.jpg')
  expect(asked).not.toContain('images/full/480p_plan.png')
})
