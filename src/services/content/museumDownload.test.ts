import { reaction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { clearSelection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { testClock } from '../../testing/testClock'
import { rowsOf } from '../../testing/testDatabase'
import { downloadOfOpenMuseum } from './museumDownload'
import { downloadMuseumData } from './updateMuseum'

let phone: Phone

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { accounts } = server.state
  phone = await freshApp({
    token: accounts.openSession(accounts.find('guest')!),
    mobileAccess: 'Public',
    museum: '1',
    language: 'en',
    agecategoryid: '3',
  })
  expect(await downloadMuseumData()).toBe('ok')
})

const marks = async () => {
  const tables = ['Ephotos', 'EAudios', 'TourAudios', 'Images']
  const rows = await Promise.all(tables.map(table => rowsOf(table, 'hasBeenSaved')))
  return rows.flat().map(({ hasBeenSaved }) => hasBeenSaved)
}

test('a museum is fetched kind after kind, also when the visitor leaves it meanwhile', async () => {
  const download = downloadOfOpenMuseum()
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
  const download = downloadOfOpenMuseum()
  await download.run()
  expect(download).toMatchObject({ missing: 1, isIncomplete: true })
  expect(await marks()).toEqual(['yes', 'yes', 'no', 'yes'])

  await download.run()
  expect(download).toMatchObject({ missing: 0, isIncomplete: false })
})

test('a server that is out of order is not asked for every file', async () => {
  const download = downloadOfOpenMuseum()
  server.state.faults.add({ path: 'images/*', status: 500 })
  testClock.start()
  await testClock.untilEnded(download.run())
  vi.useRealTimers()
  expect(download.missing).toBe(4)
  const asked = server.state.requests.map(({ path }) => path)
  expect(asked).toContain('images/full/480p_bell.jpg')
  expect(asked).not.toContain('images/full/480p_plan.png')
})
