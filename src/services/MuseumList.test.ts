/*
 * Runs `MuseumList` against a fresh app and test database, and reads the outcome through `order`.
 * The phone's position, settings and timers decide when `fetchMuseums` fills the list and how it
 * is sorted. Since the reading goes on in the background, the tests wait for the order or move
 * fake time forward.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { closeDatabase, write } from '../local_database/database'
import { type Position, platform } from '../platform/platform'
import { freshApp, type Phone, storeValues } from '../testing/freshApp'
import { put } from '../testing/testDatabase'
import { MuseumList } from './MuseumList'
import { toasts } from './ToastMsg'

const here = { latitude: 40, longitude: 20 } as Position

let phone: Phone
let list: MuseumList
/**
 * The ids in the order shown, such as '43125'. It is undefined while the museums are being read,
 * but '' for a list that is empty.
 */
const order = () => list.museums?.map(({ id }) => id).join('')

async function store(prefix: string, ...museums: { id: number }[]) {
  await put(`${prefix}Museums`, ...museums)
  const described = museums.map(({ id }) => ({ museumId: id, name: 'Museum', language: 'en' }))
  await put(`${prefix}MuseumDescriptions`, ...described)
}

beforeEach(async () => {
  phone = await freshApp({ mobileAccess: 'Public' })
  phone.position = here
  list = new MuseumList()
  // Museum 2 lies exactly where the visitor is but has no floor, so it counts as having no place
  // and comes after 1, the farthest. Museum 5 has neither. Hence 4, 3, 1, then 2 and 5 as stored.
  const far = { id: 1, latitude: 1, longitude: 1, floor: 0 }
  const near = { id: 3, latitude: 40, longitude: 21, floor: 0 }
  const nearest = { id: 4, latitude: 40, longitude: 20.5, floor: 1 }
  await store('', far, { id: 2, ...here }, near, nearest, { id: 5 })
})

test.each([
  ['the nearest first, and behind them those without a place or floor', {}, '43125'],
  ['without a position', { position: undefined }, '12345'],
  ['with the location switched off', { isLocationOn: false }, '12345'],
  ['without the permission', { locationPermission: 'deniedForever' as const }, '12345'],
])('the order: %s', async (_, settings, expected) => {
  Object.assign(phone, settings)
  list.fetchMuseums()
  await vi.waitFor(() => expect(order()).toBe(expected))
})

test('a late position is not waited for, and puts the museums in order when it comes', async () => {
  platform.location.position = () => new Promise(resolve => setTimeout(() => resolve(here), 3000))
  vi.useFakeTimers()
  list.fetchMuseums()
  // The list waits 1000 ms for a position: at 900 it is still absent, at 1000 it opens in stored
  // order, and at 3000 the position arrives and sorts it without another reading.
  await vi.advanceTimersByTimeAsync(900)
  expect(order()).toBeUndefined()
  await vi.advanceTimersByTimeAsync(100)
  expect(order()).toBe('12345')
  await vi.advanceTimersByTimeAsync(2000)
  expect(order()).toBe('43125')
})

test('the museums are read once, and again after a reset', async () => {
  list.fetchMuseums()
  await vi.waitFor(() => expect(order()).toBe('43125'))
  await write({ sql: 'DELETE FROM Museums WHERE id = 3' })
  list.fetchMuseums()
  // Checked without waiting: a second reading would have dropped the list at once, and the order
  // would be undefined here.
  expect(order()).toBe('43125')
  list.resetCounter()
  list.fetchMuseums()
  await vi.waitFor(() => expect(order()).toBe('4125'))
})

test("what an earlier account's reading still brings is not shown to the next account", async () => {
  await store('Private', { id: 9 })
  vi.useFakeTimers()
  platform.location.position = () => new Promise(() => {})
  list.fetchMuseums()
  // The first reading is now halfway through its wait. With the location off, the second finishes
  // at once, and the first ends 500 ms later, when its number is no longer the latest and its
  // museums are dropped.
  await vi.advanceTimersByTimeAsync(500)
  await storeValues(phone, { mobileAccess: 'Private' })
  list.resetCounter()
  phone.isLocationOn = false
  list.fetchMuseums()
  await vi.advanceTimersByTimeAsync(0)
  expect(order()).toBe('9')
  await vi.advanceTimersByTimeAsync(1000)
  expect(order()).toBe('9')
})

test('after a failed reading the list opens empty, and the next one may succeed', async () => {
  await closeDatabase()
  const { databases } = platform
  platform.databases = { open: () => Promise.reject(new Error('no room')) }
  list.fetchMuseums()
  await vi.waitFor(() => expect(order()).toBe(''))
  expect(toasts.current).not.toBeNull()

  platform.databases = databases
  // No `resetCounter` is needed here, because a failed reading calls it itself.
  list.fetchMuseums()
  await vi.waitFor(() => expect(order()).toBe('43125'))
})
