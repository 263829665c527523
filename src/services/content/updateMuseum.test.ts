/*
 * Runs updates of a museum against the test server and reads the result from the database, the
 * phone's files and the stored moment of the last update. Each test first calls open, because an
 * update takes its scope from the login and the selection made there. Several then bend a reply or
 * block a table. They guard the order of an update: content first, then beacons, the moment last,
 * so that a failure on the way leaves no moment behind.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import { contentChanges } from '../../../server/contentChanges'
import type { Fault } from '../../../server/Faults'
import { write } from '../../local_database/database'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { put, rowsOf } from '../../testing/testDatabase'
import { HttpRequests } from '../HttpRequests'
import { downloadMuseumData, downloadMuseumDataCheck, lastMuseumUpdate } from './updateMuseum'

let phone: Phone

beforeEach(async () => {
  phone = await freshApp()
})

async function open(museum: string, { email, password } = { email: 'guest', password: '12345' }) {
  await HttpRequests.login(email, password)
  await selection.set({ museum, museumName: 'Museum', language: 'en', ageCategory: '3' })
}

test('a museum comes whole once, and then with what has changed since it was last asked for', async () => {
  await open('1')
  // Only Date is faked: real timers keep running, so that requests and waits still end.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-01T10:00:00Z') })
  expect(await lastMuseumUpdate()).toBeNull()
  const download = downloadMuseumData()
  // The clock moves on five seconds while the download is under way. The moment stored must still
  // be 10:00:00, or the next update would miss an edit made in between.
  vi.setSystemTime('2024-05-01T10:00:05Z')
  expect(await download).toBe('ok')
  const since = '2024-05-01 10:00:00'
  expect(await lastMuseumUpdate()).toBe(since)
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: 1 }])
  expect(await downloadMuseumDataCheck(since)).toBe('ok')

  server.state.changeContent(library =>
    contentChanges.renameExhibit(library, { exhibit: 12, name: 'Old anchor' }),
  )
  vi.setSystemTime('2024-05-01T10:01:00Z')
  expect(await downloadMuseumDataCheck(since)).toBe('newData')
  // The check stores nothing, so the moment stays and the same changes can still be fetched from
  // it.
  expect(await lastMuseumUpdate()).toBe(since)
  expect(await downloadMuseumData(since)).toBe('ok')
  expect(await rowsOf('EDescriptions', 'name')).toEqual([{ name: 'Harbour bell' }, { name: 'Old anchor' }])
  expect(await lastMuseumUpdate()).toBe('2024-05-01 10:01:00')
  expect(await downloadMuseumDataCheck('2024-05-01 10:01:00')).toBe('ok')
})

test('its photos and thumbnails follow', async () => {
  await open('1')
  await downloadMuseumData()
  await vi.waitFor(() =>
    expect([...phone.files.contents.keys()].sort()).toEqual([
      '/media/bell.jpg',
      '/media/harbour.jpg',
      '/media/thumbnail_bell.jpg',
    ]),
  )
})

const lists = (changes: object) => {
  const names =
    'Exhibits,MuseumPhotos,EDescriptions,EPCaptions,EAudios,EPhotos,Tours,Rooms,RoomExhibits,TourExhibits'
  // A reply that lacks lists counts as an error, so each one is present, and empty unless changes
  // fills it.
  const empty = `${names},TDescriptions,TAudios,Images`.split(',').map(name => [name, []])
  return JSON.stringify({ ...Object.fromEntries(empty), ...changes })
}

const beacon = {
  id: 1,
  UUID: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e',
  major: 1,
  minor: 2,
  latitude: 0,
  longitude: 9.25,
  floor: 0,
  accuracy: 3,
  museumId: 1,
  txPower: -59,
  limitRssi: 0,
}

// The body tells the two 404 replies apart: with one the museum is private, with none it is an
// error.
test.each<[string, Fault, string]>([
  ['a server that is out of order', { path: 'checkDates/*', status: 500 }, 'error'],
  ['an empty reply', { path: 'checkDates/*', status: 404 }, 'error'],
  [
    'a museum that is closed to the visitor',
    { path: 'checkDates/*', status: 404, body: 'No' },
    'museumPrivate',
  ],
  ['a reply that lacks lists', { path: 'checkDates/*', body: '{"Exhibits":[{"id":1}]}' }, 'error'],
  ['missing beacons', { path: 'beacons/*', status: 500 }, 'error'],
  ['beacons that are no list', { path: 'beacons/*', body: JSON.stringify(beacon) }, 'error'],
])('%s: the next visit asks for everything again', async (_, fault, outcome) => {
  await open('1')
  // A beacon from before shows that nothing is replaced until both replies are usable.
  await put('Beacons', { id: 5, museumId: 1 })
  server.state.faults.add({ times: 1, ...fault })
  expect(await downloadMuseumData()).toBe(outcome)
  expect(await rowsOf('Exhibits')).toEqual([])
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: 5 }])
  expect(await lastMuseumUpdate()).toBeNull()
})

// A bad row is left out while its neighbour is stored, and the moment is registered all the same.
// Twenty nines are more than SQLite's largest integer, which has nineteen digits.
test.each([
  ['a bearing of 12.5', { id: 2, bearing: 12.5 }],
  ['a number for a name', { id: 2, name: 7 }],
  ['an id beyond all bounds', { id: '9'.repeat(20) }],
  ['nothing', null],
])('with %s in a row the museum is up to date all the same', async (_, row) => {
  await open('1')
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-01T10:00:00Z') })
  const body = lists({ Exhibits: [{ id: 1 }, row], EPhotos: [row], Rooms: [row] })
  server.state.faults.add({ path: 'checkDates/*', body })
  expect(await downloadMuseumData()).toBe('ok')
  expect(await rowsOf('Exhibits', 'id')).toEqual([{ id: 1 }])
  expect(await lastMuseumUpdate()).toBe('2024-05-01 10:00:00')
})

const refuseRowsOf = (table: string) =>
  write({
    sql: `CREATE TRIGGER full BEFORE INSERT ON ${table} BEGIN SELECT RAISE(ABORT, 'disk is full'); END`,
  })

test('rows that can not be written are a failure', async () => {
  await open('1')
  await refuseRowsOf('EDescriptions')
  expect(await downloadMuseumData()).toBe('error')
  expect(await lastMuseumUpdate()).toBeNull()
})

test('beacons stay when the new ones can not be written', async () => {
  await open('1')
  await put('Beacons', { id: 5, museumId: 1 })
  await refuseRowsOf('Beacons')
  // Unlike a failed write of the content, which ends as 'error', this one rejects, and the old
  // beacon has to survive it.
  await expect(downloadMuseumData()).rejects.toThrow('full')
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: 5 }])
})

test('half a surrogate pair in a file name keeps nobody out', async () => {
  await open('1')
  // JSON.stringify writes the lone half as an escape, so it survives the reply; encodeURIComponent
  // would throw on it.
  const photos = [{ id: 1, path: 'owl\ud83e.jpg' }]
  server.state.faults.add({ path: 'checkDates/*', body: lists({ EPhotos: photos, MuseumPhotos: photos }) })
  expect(await downloadMuseumData()).toBe('ok')
})

test('the colons of the moment go out as they are', async () => {
  await open('1')
  const requests = vi.spyOn(globalThis, 'fetch')
  await downloadMuseumData()
  // With no moment given, the update asks for everything. The space becomes %20, but the colons
  // must not become %3A.
  expect(requests.mock.calls.map(([address]) => String(address))).toContain(
    `${server.url}/api/checkDates/checkDates/0000-00-00%2000:00:00/1/en/3`,
  )
})

test('beacons that nobody has placed, with a number that is none or without a UUID stay out', async () => {
  await open('1')
  const body = JSON.stringify([
    beacon,
    { ...beacon, id: 2, longitude: 0 },
    { ...beacon, id: 3, floor: null },
    { ...beacon, id: 4, limitRssi: 'weak' },
    { ...beacon, id: 5, UUID: null },
  ])
  server.state.faults.add({ path: 'beacons/*', body })
  await downloadMuseumData()
  // Beacon 2 has both coordinates at zero and counts as not placed; beacon 1 has only its latitude
  // there and stays. The UUID is stored in capitals.
  expect(await rowsOf('Beacons', 'id, UUID')).toEqual([{ id: 1, UUID: beacon.UUID.toUpperCase() }])
})

test('private content is not registered, since it does not stay', async () => {
  await open('2', sampleAccounts[1])
  expect(await downloadMuseumData()).toBe('ok')
  expect(await rowsOf('PrivateMuseumphotos')).toHaveLength(2)
  // An entry would claim that the content is still on the device after the next start.
  expect(await rowsOf('SyncedMuseums')).toEqual([])
})
