import { beforeEach, expect, test, vi } from 'vitest'
import type { Fault } from '../../server/Faults'
import { freshApp, type Phone } from '../testing/freshApp'
import { server } from '../testing/server'
import { testClock } from '../testing/testClock'
import { type Download, DownloadQueue, type Outcome } from './downloads'

let phone: Phone
let downloads: DownloadQueue
const { requests, untilEnded } = testClock

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { accounts } = server.state
  phone = await freshApp({ token: accounts.openSession(accounts.find('guest')!) })
  downloads = new DownloadQueue()
  testClock.start()
})

const bell: Download = { name: 'bell.jpg', from: 'images/full/480p_bell.jpg', isPicture: true }
const walk: Download = { name: 'walk.mp3', from: 'images/walk.mp3', isPicture: false }
const files = () => [...phone.files.contents.keys()]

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
  await vi.waitFor(() => expect(testClock.isRequestOnItsWay()).toBe(true))
  vi.advanceTimersByTime(15_000)
  expect(await untilEnded(work)).toBe(true)
})

test('a file is asked for once at a time, and a damaged one anew', async () => {
  await phone.files.write('/media/bell.jpg', new Uint8Array(3))
  expect(await untilEnded(Promise.all([downloads.fetch(bell), downloads.fetch(bell)]))).toEqual([true, true])
  expect(await downloads.fetch(bell)).toBe(true)
  expect(requests).toHaveBeenCalledTimes(1)
})

test('without a connection a download waits, however long, and goes on when there is one', async () => {
  phone.connect('none')
  const work = downloads.fetch(bell)
  await vi.advanceTimersByTimeAsync(3_600_000)
  expect(requests).not.toHaveBeenCalled()
  phone.connect('mobile')
  expect(await work).toBe(true)
})

test('of a cancelled download nothing comes, whether it runs or waits for its turn', async () => {
  server.state.faults.add({ path: '*', waitMs: 600_000 })
  const names = ['1', '2', '3', '4', '5', '6', '7', '8'].map(name => `${name}.jpg`)
  const work = names.map(name => downloads.outcomeOf({ ...bell, name }))
  await vi.waitFor(() => expect(testClock.isRequestOnItsWay()).toBe(true))
  await Promise.all(names.map(name => downloads.cancel(name)))
  expect(await Promise.all(work)).toEqual(names.map(() => 'refused'))
  expect(files()).toEqual([])
})
