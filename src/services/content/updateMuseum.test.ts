import { beforeEach, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import { contentChanges } from '../../../server/contentChanges'
import type { Fault } from '../../../server/Faults'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { put, rowsOf } from '../../testing/testDatabase'
import { HttpRequests } from '../HttpRequests'
import { downloadMuseumData, downloadMuseumDataCheck, lastMuseumUpdate } from './updateMuseum'

let phone: Phone

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  phone = await freshApp()
})

async function open(museum: string, { email, password } = { email: 'guest', password: '12345' }) {
  await HttpRequests.login(email, password)
  await selection.set({ museum, museumName: 'Museum', language: 'en', ageCategory: '3' })
}

test('a museum comes whole once, and then with what has changed since it was last asked for', async () => {
  await open('1')
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-05-01T10:00:00Z') })
  expect(await lastMuseumUpdate()).toBeNull()
  const download = downloadMuseumData()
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

test.each<[string, Fault, string, number]>([
  ['a server that is out of order', { path: 'checkDates/*', status: 500 }, 'error', 0],
  ['an empty reply', { path: 'checkDates/*', status: 404 }, 'error', 0],
  [
    'a museum that is closed to the visitor',
    { path: 'checkDates/*', status: 404, body: 'No' },
    'museumPrivate',
    0,
  ],
  ['a reply that lacks lists', { path: 'checkDates/*', body: '{"Exhibits":[{"id":1}]}' }, 'error', 0],
  ['missing beacons', { path: 'beacons/*', status: 500 }, 'error', 0],
  [
    'a beacon that can not be read',
    { path: 'beacons/*', body: JSON.stringify([{ ...beacon, UUID: null }]) },
    'error',
    0,
  ],
  [
    'a row that can not be stored',
    { path: 'checkDates/*', body: lists({ Exhibits: [{ id: 1 }, { id: 'x' }] }) },
    'ok',
    1,
  ],
])('%s: the next visit asks for everything again', async (_, fault, outcome, exhibits) => {
  await open('1')
  await put('Beacons', { id: 5, museumId: 1 })
  server.state.faults.add({ times: 1, ...fault })
  expect(await downloadMuseumData()).toBe(outcome)
  expect(await rowsOf('Exhibits')).toHaveLength(exhibits)
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: outcome === 'ok' ? 1 : 5 }])
  expect(await lastMuseumUpdate()).toBeNull()
})

test('beacons that nobody has placed, or with a number that is none, stay out', async () => {
  await open('1')
  const body = JSON.stringify([
    beacon,
    { ...beacon, id: 2, longitude: 0 },
    { ...beacon, id: 3, floor: null },
    { ...beacon, id: 4, limitRssi: 'weak' },
  ])
  server.state.faults.add({ path: 'beacons/*', body })
  await downloadMuseumData()
  expect(await rowsOf('Beacons', 'id, UUID')).toEqual([{ id: 1, UUID: beacon.UUID.toUpperCase() }])
})

test('private content is not registered, since it does not stay', async () => {
  await open('2', sampleAccounts[1])
  expect(await downloadMuseumData()).toBe('ok')
  expect(await rowsOf('PrivateMuseumphotos')).toHaveLength(2)
  expect(await rowsOf('SyncedMuseums')).toEqual([])
})
