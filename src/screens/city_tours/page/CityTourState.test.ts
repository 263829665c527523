/*
 * Runs the state of a city tour page against a fresh app, a test database and the page stack, with
 * the positioning and link calls replaced by spies. Each test starts with open, which stores the
 * selection, fills the tables, stacks the pages and waits for initState. The test then drives the
 * page, often by going back and answering the question. Results are read from the stack, the
 * tables, the stored keys and the told list, which keeps the order of the replaced calls.
 */
import { expect, test, vi } from 'vitest'
import { IsCityTourPicker } from '../../../config'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { stack } from '../../../navigation/stack'
import type { SqlRow } from '../../../platform/platform'
import { selection } from '../../../storage/selection'
import { answerYes } from '../../../testing/answerYes'
import { freshApp, type Stored } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { putExhibits } from '../../../testing/putExhibits'
import { put, rowsOf } from '../../../testing/testDatabase'
import { CityTourState } from './CityTourState'

/**
 * The extra columns are spread last, so a test can overwrite a default, as accuracy: null does, or
 * add one such as linkedMuseumId.
 */
const at = (latitude: number | null, more: SqlRow = {}) => ({
  latitude,
  longitude: 23,
  accuracy: 10,
  floorId: 0,
  ...more,
})

/** Opens tour 7, whose content is stored under the id 1, above the page that it was entered from. */
async function open(stops: Record<string, SqlRow> = { Quay: at(40) }, stored: Stored = {}) {
  const phone = await freshApp({
    token: 'a',
    username: 'guest',
    mobileAccess: 'Public',
    museum: '1',
    museumName: 'CityTour-Walk',
    tour: '7',
    author: 'A. Walker',
    language: 'en',
    agecategoryid: '3',
    ...stored,
  })
  IsCityTourPicker.switchCityTour(true)
  await put('SyncedMuseums', { museumId: 1, isCityTour: 'cityTour' })
  // The names go in first. The records and the TourExhibits rows below count from 1 in the same
  // key order, so the second stop named is exhibit 2 and second in the tour.
  await putExhibits(Object.fromEntries(Object.keys(stops).map(name => [name, {}])))
  // The places take the loader's way into the database.
  const records = Object.values(stops).map((stop, index) => ({ id: index + 1, museumId: 1, ...stop }))
  expect(await SQLiteProvider.db.applyChanges('Exhibits', records)).toEqual([])
  for (let id = 1; id <= Object.keys(stops).length; id++)
    await put('TourExhibits', { id, toursId: 7, exhibitsId: id, language: 'en', rowindex: id })

  const told: string[] = []
  // Starting is silenced but not recorded, so told begins with 'Open tour' although initState
  // starts positioning before that. The spies have to be in place before initState runs.
  vi.spyOn(visit, 'startPositioning').mockResolvedValue()
  vi.spyOn(visit, 'stopPositioning').mockImplementation(() => void told.push('positioning stops'))
  vi.spyOn(visit, 'openCityTour').mockImplementation(() => void told.push('Open tour'))
  vi.spyOn(visit, 'closeTour').mockImplementation(async ({ tour }) => void told.push(`Close tour ${tour}`))
  vi.spyOn(visit, 'closeLink').mockImplementation(() => void told.push('link closes'))

  // Favourites lies between home and the tour, so a test can tell closing the tour from going all
  // the way home.
  stack.reset('home')
  stack.push('favourites')
  const page = new CityTourState(stack.push('tour'), {
    tourId: '7',
    museumId: '1',
    name: 'Walk',
    description: 'Past the old quay',
    path: null,
    exhibitsAmount: null,
    estimatedtime: null,
    rating: 0,
    countOfRatings: 0,
    contributors: null,
    position: { latitude: 40.001, longitude: 23 },
  })
  await page.initState()
  return { page, phone, told }
}

// Five stops become three. Nowhere and No radius lack a value that listedStops requires, while a
// missing floor does not matter. Garbled, at latitude 140, has no place and moves to the end, so
// it is row 3 while the pins end at 2.
test('a stop without a position is left out, and one that is not on the earth goes last without a pin', async () => {
  const { page } = await open({
    Nowhere: at(null),
    Garbled: at(140),
    Quay: at(40),
    'No radius': at(41, { accuracy: null }),
    'No floor': at(42, { floorId: null }),
  })
  const stops = page.stops.exhibits!
  expect(stops.map(({ name }) => name)).toEqual(['Quay', 'No floor', 'Garbled'])
  expect(page.markers.map(({ number, name }) => `${number} ${name}`)).toEqual(['1 Quay', '2 No floor'])
  expect(page.routePoints.map(({ latitude }) => latitude)).toEqual([40, 42])
  // Without a place there is nothing to measure, and a lone blank stands for the distance.
  expect(page.stops.distanceText(stops[2], page.userPos)).toBe(' ')
})

// The loader's latitude 40.001 is a thousandth of a degree from the stop at 40, which is about 111
// m. Once locationNow is set on the stop itself, it takes precedence and the distance falls under
// 5 m.
test('distances count from where the loader found the visitor, until positioning finds them', async () => {
  const { page } = await open()
  const distance = () => page.stops.distanceText(page.stops.exhibits![0], page.userPos)
  expect(distance()).toBe(' 111m')
  visitorPosition.locationNow = { latitude: 40, longitude: 23, floor: 0, accuracy: 5, timestamp: 0 }
  expect(distance()).toBe(' <5m')
})

// The key is the stop's exhibit id and the value the museum's id, both as text although they were
// stored as numbers. In private access the query is skipped and the map stays empty.
test.each([
  ['Public', [['2', '9']]],
  ['Private', []],
])('in %s access the stops link to these museums: %j', async (mobileAccess, links) => {
  const { page } = await open({ Quay: at(40), Warehouse: at(41, { linkedMuseumId: 9 }) }, { mobileAccess })
  expect([...page.linkedMuseums]).toEqual(links)
})

test('a favourite keeps the author and the description', async () => {
  const { page } = await open()
  await page.createOrDeleteFavoriteCityTour()
  expect(await rowsOf('FavoritesTours', 'author, description')).toEqual([
    { author: 'A. Walker', description: 'Past the old quay' },
  ])
})

test('leaving runs once, tells before the link closes, and returns to the page that the tour was entered from', async () => {
  const { phone, told } = await open()
  // Filled here so that the check at the end sees the key being cleared, not one that was never
  // set.
  await selection.set({ exhibitId: '1' })
  stack.back()
  const leaving = answerYes()
  stack.back()
  stack.back()
  await leaving
  expect(openPages()).toEqual(['home', 'favourites'])
  expect(told).toEqual(['Open tour', 'positioning stops', 'Close tour 7', 'link closes'])
  for (const key of ['museum', 'museumName', 'tour', 'author', 'exhibitId'])
    expect(phone.store.get(key), key).toBe('')
  for (const table of ['Exhibits', 'SyncedMuseums']) expect(await rowsOf(table, 'id')).toEqual([])
})

// The rejected closeTour comes before the deletion, so the empty table shows that the later steps
// still ran. One failed step makes one report.
test('a step that fails holds nobody in the tour, and the rest are still taken', async () => {
  await open()
  const report = vi.spyOn(console, 'error').mockReturnValue()
  vi.spyOn(visit, 'closeTour').mockRejectedValue(new Error('no link'))
  stack.back()
  await answerYes()
  expect(openPages()).toEqual(['home', 'favourites'])
  expect(await rowsOf('Exhibits', 'id')).toEqual([])
  expect(report).toHaveBeenCalledOnce()
})

// Number('') is 0 and parseInt('1abc') is 1, so a lenient reading of the id would delete row 50 or
// the tour's own stop. Both rows have to remain.
test.each(['', '1abc'])('nothing is deleted under the unreadable id "%s"', async museum => {
  await open()
  await put('Exhibits', { id: 50, museumId: 0 })
  await selection.set({ museum })
  stack.back()
  await answerYes()
  expect(openPages()).toEqual(['home', 'favourites'])
  expect(await rowsOf('Exhibits', 'id')).toHaveLength(2)
})

test('a guest who goes to the login to rate ends the tour first', async () => {
  const { page, told } = await open()
  // Not awaited, because the call goes on only after the question has been answered.
  void page.rating.rate()
  await answerYes()
  expect(openPages()).toEqual(['/login'])
  expect(told.slice(0, 4)).toEqual(['Open tour', 'positioning stops', 'Close tour 7', 'link closes'])
  expect(await rowsOf('Exhibits', 'id')).toEqual([])
})
