/*
 * Runs whole museum downloads on a test phone and server, through success, loss of connection,
 * full disk, deletion and lost files. Before each test the texts of museum 1 are synced, which
 * leaves four files to fetch, one of each media kind. A test then takes the shared download of the
 * open museum, runs it and checks its counts and the rows' marks. Tests about time switch to a
 * fake clock, which has to start after the sync has settled.
 */
import { reaction, when } from 'mobx'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { platform } from '../../platform/platform'
import { WriteFailure } from '../../platform/writeFile'
import { clearSelection, selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { testClock } from '../../testing/testClock'
import { rowsOf } from '../../testing/testDatabase'
import { isSaved } from '../../transfer/mediaFiles'
import { deleteAllMuseumData } from './deleteMuseumData'
import { downloadOfOpenMuseum } from './museumDownload'
import { downloadMuseumData } from './updateMuseum'

let phone: Phone

// The next test's setup waits in real time, so a fake clock must not outlive its test.
afterEach(() => void vi.useRealTimers())
beforeEach(async () => {
  const { accounts } = server.state
  phone = await freshApp({
    token: accounts.openSession(accounts.find('guest')!),
    mobileAccess: 'Public',
    museum: '1',
    language: 'en',
    agecategoryid: '3',
  })
  expect(await downloadMuseumData()).toBe('ok')
  // The sync fetches thumbnails in the background, which must not meet the tests' clock.
  await vi.waitFor(async () => expect(await isSaved('thumbnail_bell.jpg')).toBe(true), 10_000)
})

/**
 * The tables stand in the order of `mediaKinds`, with one row each at first, so the four marks
 * read: exhibit photo, exhibit recording, tour recording, floor plan.
 */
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
  // Progress appears once the plan of missing files is read. Clearing the selection after that
  // shows that the download works from its own scope, not from the open museum.
  await when(() => download.progress !== undefined)
  await clearSelection()
  await work
  stop()
  const kinds = ['φωτογραφίες εκθεμάτων', 'αρχεία ήχου εκθεμάτων', 'αρχεία ήχου περιηγήσεων', 'κατόψεις']
  // Each kind has one file and so gives two texts, 0/1 and 1/1, which makes eight in the order of
  // the kinds.
  expect(texts).toEqual(kinds.flatMap(kind => [0, 1].map(saved => `${saved}/1 ${kind} αποθηκεύτηκαν`)))
  expect(download).toMatchObject({ missing: 0, share: 1, isRunning: false, isIncomplete: false })
  expect(await marks()).toEqual(['yes', 'yes', 'yes', 'yes'])
  expect([...phone.files.contents.keys()]).toEqual(expect.arrayContaining(['/media/plan.png']))
})

test('a photo that the museum has got during the download is fetched too', async () => {
  const download = downloadOfOpenMuseum()
  const work = download.run()
  // The new row has to come after the first list of missing files was read, so that only the
  // second pass of `run` can find it.
  await when(() => download.progress !== undefined)
  await SQLiteProvider.db.applyChanges('Ephotos', [
    { id: 999, exhibitId: 11, museumId: 1, path: 'harbour.jpg' },
  ])
  await work
  await download.count()
  expect(download.missing).toBe(0)
})

test('what can not be had is missing, and asked for again the next time', async () => {
  // The fault is used up by one request, so the second run gets the recording.
  server.state.faults.add({ path: 'images/walk*', status: 404, times: 1 })
  const download = downloadOfOpenMuseum()
  await download.run()
  expect(download).toMatchObject({ missing: 1, isIncomplete: true })
  expect(await marks()).toEqual(['yes', 'yes', 'no', 'yes'])

  await download.run()
  expect(download).toMatchObject({ missing: 0, isIncomplete: false })
})

test('after 30 seconds in which nothing arrives the download ends, and goes on only when it is started again', async () => {
  const download = downloadOfOpenMuseum()
  phone.connect('none')
  testClock.start()
  const work = download.run()
  await when(() => download.progress !== undefined)
  // One second short of the 30 that `stallMs` allows; the next step reaches the limit and stops
  // the download.
  await vi.advanceTimersByTimeAsync(29_000)
  expect(download.isRunning).toBe(true)
  await vi.advanceTimersByTimeAsync(1_000)
  await work
  expect(download).toMatchObject({ missing: 4, isIncomplete: true })

  phone.connect('mobile')
  // A minute with a connection again must bring no request, since a stopped download waits for a
  // new `run`.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(testClock.requests).not.toHaveBeenCalled()
  await download.run()
  expect(download.missing).toBe(0)
})

test('a file that takes minutes but keeps arriving does not end the download', async () => {
  const download = downloadOfOpenMuseum()
  testClock.start()
  // Each file takes 30 pieces of 5 seconds, 150 seconds in all. That is five times the allowed
  // silence, yet no single gap comes near it.
  platform.http.downloadPicture = platform.http.downloadRecording = async ({ path, onProgress }) => {
    for (let piece = 0; piece < 30; piece++) {
      await new Promise(resolve => setTimeout(resolve, 5_000))
      onProgress()
    }
    await phone.files.write(path, new Uint8Array([0xff, 0xd8, 0xff, 0]))
    return 200
  }
  const work = download.run()
  await when(() => download.progress !== undefined)
  // An hour is ample: four files one after another need 600 seconds.
  await vi.advanceTimersByTimeAsync(3_600_000)
  await work
  expect(download.missing).toBe(0)
})

test.each([
  ['the app writes', false],
  ['the system writes', true],
])('on a full disk the download ends after 30 seconds, where %s the files', async (_, isNative) => {
  const photos = Array.from({ length: 48 }, (_, id) => ({
    id: 1000 + id,
    exhibitId: 11,
    museumId: 1,
    path: `${id}.jpg`,
  }))
  await SQLiteProvider.db.applyChanges('Ephotos', photos)
  server.state.faults.add({ path: 'images/*', body: 'picture' })
  // A file that is found on the device says nothing about the disk.
  await phone.files.write('/media/10.jpg', new Uint8Array([0xff, 0xd8, 0xff, 0]))
  const fullDisk = new Error('No space left on device')
  // Covers the files that the app writes itself. In the native case the replaced picture download
  // fails on its own, after reporting that bytes have arrived.
  vi.spyOn(phone.files, 'write').mockRejectedValue(fullDisk)
  if (isNative) {
    platform.http.downloadPicture = async ({ onProgress }) => {
      onProgress()
      throw new WriteFailure()
    }
  }
  const download = downloadOfOpenMuseum()
  testClock.start()
  const tooLate = vi.fn()
  // Runs on the fake clock, 5 seconds past the limit, and so tells whether arriving bytes have
  // wrongly kept the download alive.
  setTimeout(tooLate, 35_000)
  await testClock.untilEnded(download.run())
  expect(download.isIncomplete).toBe(true)
  expect(tooLate).not.toHaveBeenCalled()
})

test.each([{ language: 'de' }, { ageCategory: '1' }])(
  "a museum's content for %j has a download of its own",
  async choice => {
    await downloadOfOpenMuseum().run()
    // Language and age category are part of the key in `downloadOfOpenMuseum`, so the finished
    // download isn't handed out again.
    await selection.set(choice)
    await downloadMuseumData()
    const other = downloadOfOpenMuseum()
    await other.count()
    expect(other.missing).toBeGreaterThan(0)
  },
)

test('a deletion ends the running download', async () => {
  phone.connect('none')
  const download = downloadOfOpenMuseum()
  const work = download.run()
  await when(() => download.progress !== undefined)
  await deleteAllMuseumData(1)
  // With the connection back, files still in the queue would arrive now, unless the deletion has
  // cancelled them.
  phone.connect('wifi')
  await work
  expect(await isSaved('plan.png')).toBe(false)
})

test('one file that the server fails on does not keep the others from coming', async () => {
  const download = downloadOfOpenMuseum()
  // This path matches the exhibit's recording but not its photo, which is requested under
  // images/full. Without `times` the fault stays for repeated requests.
  server.state.faults.add({ path: 'images/bell*', status: 500 })
  testClock.start()
  await testClock.untilEnded(download.run())
  expect(await marks()).toEqual(['yes', 'no', 'yes', 'yes'])
})

test('a file that is marked as saved but is gone or empty counts as missing, and is fetched again', async () => {
  const download = downloadOfOpenMuseum()
  await download.run()
  const fileOf = async (table: string) => `/media/${(await rowsOf(table, 'path'))[0].path}`
  for (const table of ['Ephotos', 'Images']) await phone.files.delete(await fileOf(table))
  for (const table of ['EAudios', 'TourAudios']) {
    await phone.files.write(await fileOf(table), new Uint8Array())
  }
  // `count` checks the files and takes the mark from rows that have lost theirs, here two deleted
  // and two empty. `run` reads only the marks, so it would find nothing to fetch without this
  // call.
  await download.count()
  expect(download.missing).toBe(4)
  await download.run()
  await download.count()
  expect(download.missing).toBe(0)
})
