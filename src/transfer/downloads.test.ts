/*
 * Runs the download queue against the test content server, with a phone whose files are in memory
 * and a clock that the tests move. Faults in the server's state make replies fail, stall or carry
 * a wrong body, while `requests` counts what goes out. The last tests break off single file
 * operations instead. Before each test the phone is set up with an open session, and only then are
 * the clock and `fetch` taken over.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { Fault } from '../../server/Faults'
import { freshApp, type Phone } from '../testing/freshApp'
import { server } from '../testing/server'
import { testClock } from '../testing/testClock'
import { downloads, resetDownloads } from './downloads'
import { isSaved, openMediaDirectory } from './mediaFiles'
import type { Download, Outcome } from './saveFile'

let phone: Phone
const { requests, untilEnded } = testClock

beforeEach(async () => {
  const { accounts } = server.state
  phone = await freshApp({ token: accounts.openSession(accounts.find('guest')!) })
  testClock.start()
})

const bell: Download = { name: 'bell.jpg', from: 'images/full/480p_bell.jpg', isPicture: true }
const walk: Download = { name: 'walk.mp3', from: 'images/walk.mp3', isPicture: false }
const files = () => [...phone.files.contents.keys()]

// While online, a file gets four tries at most: the first, and one after each pause of 2, 5 and 10
// seconds. A lasting 500 therefore costs 4 requests, and two failures cost 3. A refusal is final
// at the first reply, and a name that yields no path ends the job before it takes a worker, hence
// 0.
test.each<[string, Outcome, number, Download, Fault?]>([
  ['a file', 'saved', 1, bell],
  ['one that fails twice', 'saved', 3, bell, { path: '*', status: 500, times: 2 }],
  ['one whose connection breaks', 'saved', 2, bell, { path: '*', drop: true, times: 1 }],
  ['one of a busy server', 'saved', 2, bell, { path: '*', status: 429, times: 1 }],
  ['one of a server that is out of order', 'failed', 4, bell, { path: '*', status: 500 }],
  ['one that the server does not have', 'refused', 1, { ...bell, from: 'images/full/480p_x.jpg' }],
  ['a page in the place of a picture', 'refused', 1, bell, { path: '*', body: '<h1>Log in</h1>' }],
  ['a page in the place of a recording', 'refused', 1, walk, { path: '*', body: '<h1>Log in</h1>' }],
  ['a name that leads elsewhere', 'refused', 0, { ...bell, name: '../bell.jpg' }],
])('%s is %s, with %i requests', async (_, outcome, tries, download, fault) => {
  if (fault) server.state.faults.add(fault)
  expect(await untilEnded(downloads.outcomeOf(download))).toBe(outcome)
  expect(files()).toEqual(outcome === 'saved' ? ['/media/bell.jpg'] : [])
  expect(requests).toHaveBeenCalledTimes(tries)
})

test('a reply that stalls is given up, and the file asked for again', async () => {
  server.state.faults.add({ path: '*', waitMs: 600_000, times: 1 })
  const work = downloads.fetch(bell)
  // `untilEnded` holds the clock still while a `fetch` is pending, so the 10 seconds of silence
  // must be advanced by hand, and only once the request is out.
  await vi.waitFor(() => expect(testClock.isRequestOnItsWay()).toBe(true))
  vi.advanceTimersByTime(10_000)
  expect(await untilEnded(work)).toBe(true)
})

test('a file is asked for once at a time, and a damaged one anew', async () => {
  await phone.files.write('/media/bell.jpg', new Uint8Array(3))
  // The second call finds the first one's job under the same name and shares its outcome.
  expect(await untilEnded(Promise.all([downloads.fetch(bell), downloads.fetch(bell)]))).toEqual([true, true])
  expect(await downloads.fetch(bell)).toBe(true)
  expect(requests).toHaveBeenCalledTimes(1)
})

test('without a connection a download waits, however long, and goes on when there is one', async () => {
  phone.connect('none')
  const work = downloads.fetch(bell)
  // This wait has no timer, so an hour changes nothing: only a new connection ends it.
  await vi.advanceTimersByTimeAsync(3_600_000)
  expect(requests).not.toHaveBeenCalled()
  phone.connect('mobile')
  expect(await work).toBe(true)
})

test('of a cancelled download nothing comes, whether it runs or waits for its turn, and others still come', async () => {
  server.state.faults.add({ path: bell.from, waitMs: 600_000 })
  const names = [...'0123456789'].map(name => `${name}.jpg`)
  const work = names.map(name => downloads.outcomeOf({ ...bell, name }))
  await vi.waitFor(() => expect(requests).toHaveBeenCalledTimes(5))
  // The waiting ones first: they must end while all workers are still busy.
  for (const name of [...names].reverse()) await downloads.cancel(name)
  expect(await Promise.all(work)).toEqual(names.map(() => 'failed'))
  // A sixth request would mean that a freed worker had picked up a waiting job.
  expect(requests).toHaveBeenCalledTimes(5)
  expect(files()).toEqual([])
  expect(await downloads.fetch({ ...bell, from: 'images/full/480p_harbour.jpg' })).toBe(true)
})

test('a worker that becomes free takes the newest download', async () => {
  server.state.faults.add({ path: '*', waitMs: 600_000 })
  // Names 1 to 5 take the workers, then 6 and the recording wait. A freed worker pops the end of
  // that list, so the sixth call, at index 5, is for the recording.
  for (const name of '123456') void downloads.fetch({ ...bell, name, from: `images/${name}` })
  void downloads.fetch(walk)
  await vi.waitFor(() => expect(requests).toHaveBeenCalledTimes(5))
  await downloads.cancel('1')
  await vi.waitFor(() => expect(requests.mock.calls[5]?.[0]).toContain('walk.mp3'))
})

/** Has the file operation of this number fail, or never end. Of a write, the first half reaches the disk before. */
function interruptFiles(step: number, how: 'killed' | 'failing') {
  const { files } = phone
  // Counts the calls of all five operations together, from 0. Only the matching call is broken, so
  // the operations of a second try work again.
  let steps = 0
  return new Promise<'interrupted'>(resolve => {
    for (const operation of ['exists', 'write', 'read', 'rename', 'delete'] as const) {
      const perform = files[operation].bind(files) as (...values: unknown[]) => Promise<unknown>
      Reflect.set(files, operation, async (path: string, bytes: Uint8Array<ArrayBuffer>) => {
        if (steps++ !== step) return perform(path, bytes)
        if (operation === 'write') await perform(path, bytes.slice(0, bytes.length / 2))
        resolve('interrupted')
        // A promise that never settles acts like a killed app: no code that awaits this operation
        // goes on, not even a clean-up.
        if (how === 'killed') await new Promise(() => {})
        throw new Error('The disk is full')
      })
    }
  })
}

const steps = [0, 1, 2, 3, 4]
/**
 * An interrupted write leaves 50 of these 100 bytes, so the sizes tell half a file from a whole
 * one.
 */
const recording = { path: '*', body: '\0'.repeat(100) }
const sizes = () => [...phone.files.contents].map(([path, bytes]) => `${path} ${bytes.length}`)

test.each(steps)('a download that is killed at step %i leaves the whole file or none', async step => {
  server.state.faults.add(recording)
  const interrupted = interruptFiles(step, 'killed')
  // If saving took too few operations to reach this step, the download would win the race with
  // true and fail the test.
  expect(await Promise.race([interrupted, downloads.fetch(walk)])).toBe('interrupted')
  // The old queue still holds the stuck job under this name, and another fetch would join it. A
  // new queue and a reopened directory act as the app's next start.
  resetDownloads()
  await openMediaDirectory()
  expect(sizes()).toEqual((await isSaved(walk.name)) ? ['/media/walk.mp3 100'] : [])
  await downloads.fetch(walk)
  expect(sizes()).toEqual(['/media/walk.mp3 100'])
})

test.each(steps)('a download whose step %i fails is tried again and leaves no temporary file', async step => {
  server.state.faults.add(recording)
  const interrupted = interruptFiles(step, 'failing')
  expect(await untilEnded(downloads.fetch(walk))).toBe(true)
  await interrupted
  expect(sizes()).toEqual(['/media/walk.mp3 100'])
})
