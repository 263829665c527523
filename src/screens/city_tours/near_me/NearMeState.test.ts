/*
 * Tests the map of near exhibits from the distances in its list to the replies that arrive too
 * late. `openNearMe` builds the state without drawing a page: a stub stands in for the map, and
 * the geocoder knows three towns. The tests then play the visitor by calling `dragTo`, `search`
 * and `loadPins` in the order in which the page would. Replies come from the test server, or from
 * promises that a test settles by hand when their timing matters.
 */
import { expect, test, vi } from 'vitest'
import { LangPicker } from '../../../config'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { type Area, platform } from '../../../platform/platform'
import { cityTourRequests } from '../../../services/cityTourRequests'
import { HttpRequests } from '../../../services/HttpRequests'
import { toasts } from '../../../services/ToastMsg'
import type { Camera } from '../../../shared/maps/tiles/MapController'
import { freshApp } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { server } from '../../../testing/server'
import { entryToNearMePage } from './entryToNearMePage'
import { NearMeState } from './NearMeState'
import { calculateDistances } from './nearbyExhibits'

const path = 'exhibit/getAllExhibitsByUserLoacation/*'

/** The test content stands in Port. */
const home = { name: 'Home', latitude: 40, longitude: 22 }
const port = { name: 'Port', latitude: 47.5, longitude: 9.25 }
const moor = { name: 'Moor', latitude: 50, longitude: 9 }
const towns = [home, port, moor]

/**
 * A reply's row for one exhibit. The latitude is `unknown` so that tests can pass text or an empty
 * string as well as a number.
 */
const row = (name: string, latitude: unknown) => ({
  Exhibits: [{ id: name, latitude, longitude: home.longitude }],
  EDescriptions: [{ name }],
  EPhotos: [],
  EAudios: [],
  tourId: [],
  museumId: [{ id: 1 }],
})
/**
 * The latitude that lies so many metres north of home. For 100 metres it adds about 0.0009 degrees
 * to 40.
 */
const metresNorth = (metres: number) => home.latitude + metres / 111_189.577

async function signIn() {
  server.state.reset()
  const phone = await freshApp({ staticAgecategoryid: '3' })
  LangPicker.switchLanguage('en')
  await HttpRequests.login('guest', '12345')
  stack.reset('home')
  return phone
}

/** The page at home, with a map that goes where it is told. */
async function openNearMe() {
  await signIn()
  // Matches the exact latitude, so a drag must end on one of the towns. The search below compares
  // with lower-case names, so tests type 'port', not 'Port'.
  platform.geocoder.areaAt = async latitude => towns.find(town => town.latitude === latitude) ?? null
  platform.geocoder.search = async text => towns.find(({ name }) => name.toLowerCase() === text) ?? null
  const state = new NearMeState(stack.top!, { position: home, exhibitRows: [row('Oak', metresNorth(100))] })
  const moveMap = (camera: Camera) => {
    state.mapController.camera = camera
  }
  // Moves of the controller end up in its camera, where the state reads the middle and the zoom.
  state.mapController.attach({ jumpTo: moveMap, turnTo: () => {} })
  moveMap({ center: home, zoom: state.zoom })
  await state.initState()
  return {
    state,
    names: () => state.exhibitRows.map(({ name }) => name).join(),
    // Only the release of the finger. The movement that loads the exhibits is a separate
    // `loadPins`.
    dragTo(center: Place, zoom = 14) {
      moveMap({ center, zoom })
      return state.updateAddress()
    },
    search(text: string) {
      state.typeAddress(text)
      return state.updateAddressFromTextField()
    },
  }
}

// The input is out of order on purpose. 250.4 metres become 250m and 1234.5 become 1.2km, and the
// numbers run on without a gap for the broken row.
test('exhibits are numbered by distance; one without a position goes last, and a broken row is left out', async () => {
  await freshApp()
  const rows = [
    row('Lost', ''),
    row('Far', metresNorth(1234.5)),
    { Exhibits: [] },
    row('Here', home.latitude),
    row('Near', String(metresNorth(250.4))),
  ]
  expect(
    calculateDistances(rows, home).map(({ number, name, distance }) => [number, name, distance]),
  ).toEqual([
    [1, 'Here', `<5m ${S.awayFromYou}`],
    [2, 'Near', `250m ${S.awayFromYou}`],
    [3, 'Far', `1.2km ${S.awayFromYou}`],
    [4, 'Lost', undefined],
  ])
})

test("the movement after a drag into another town loads that town's exhibits, once and only zoomed in", async () => {
  const { state, names, dragTo } = await openNearMe()
  const requests = vi.spyOn(cityTourRequests, 'nearbyExhibits')
  // Asks for nothing, as the exhibits of Home are already shown.
  await state.loadPins()
  // Just below the limit of 12: the town is named, but its exhibits are not requested.
  await dragTo(port, 11.9)
  await state.loadPins()
  expect([state.searchText, state.isZoomedOut, names()]).toEqual(['Port', true, 'Oak'])

  await dragTo(port, 12)
  // The first call marks the drag as answered before it waits, so the second returns at once.
  await Promise.all([state.loadPins(), state.loadPins()])
  expect(requests).toHaveBeenCalledOnce()
  expect([names(), state.listHeading, state.isLoading]).toEqual([
    'Well,Gate',
    `${S.exhibitsNear} Port`,
    false,
  ])

  // Brings back the first rows without a request.
  state.moveMapToNearest()
  expect([names(), state.listHeading, state.searchText]).toEqual(['Oak', S.exhibitsNearme, 'Home'])
  expect(state.mapController.camera?.center).toEqual(home)
})

// The failure leaves Home as the loaded town, so Port still counts as another one and is asked for
// again after the drag.
test('a failed request keeps the exhibits, and a later movement tries again', async () => {
  const { state, names, dragTo, search } = await openNearMe()
  server.state.faults.add({ path, status: 404, times: 1 })
  await search('port')
  expect([names(), toasts.current?.text, state.isLoading]).toEqual(['Oak', S.provideWifi, false])
  await dragTo(port)
  await state.loadPins()
  expect(names()).toBe('Well,Gate')
})

type Page = Awaited<ReturnType<typeof openNearMe>>

// The last column holds the names shown at the end. Moor has no exhibits on the test server, hence
// the empty text.
test.each<[string, (page: Page) => unknown, string]>([
  ['a search for another town', page => page.search('moor'), ''],
  ['a search for the shown town', page => page.search('home'), 'Oak'],
  ['a drag back into the shown town', page => page.dragTo(home), 'Oak'],
  ['the way back to the visitor', page => page.state.moveMapToNearest(), 'Oak'],
])('a late reply does not undo %s', async (_, goOn, shown) => {
  const page = await openNearMe()
  let reply = (_rows: ReturnType<typeof row>[]) => {}
  vi.spyOn(cityTourRequests, 'nearbyExhibits').mockReturnValueOnce(new Promise(resolve => (reply = resolve)))
  const slow = page.search('port')
  // The request must be under way before the visitor goes on. Otherwise the search would be
  // dropped at its lookup, and no late reply would be tested.
  await vi.waitFor(() => expect(page.state.isLoading).toBe(true))
  await goOn(page)
  reply([row('Late', port.latitude)])
  await slow
  expect([page.names(), page.state.isLoading]).toEqual([shown, false])
})

// The lookup for Port is held back until the one for Moor has ended, and its answer is then
// ignored.
test('of two address lookups the later one wins, whichever ends first', async () => {
  const { state, dragTo } = await openNearMe()
  let answer = (_area: Area) => {}
  vi.spyOn(platform.geocoder, 'areaAt').mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  const slow = dragTo(port)
  await dragTo(moor)
  answer(port)
  await slow
  expect(state.searchText).toBe('Moor')
})

// The messages are functions, so they are read after `signIn` has chosen the language and not
// while the table is built.
test.each<[string, Place | null, () => unknown, () => string]>([
  [
    'no position',
    null,
    () => (platform.location.position = () => Promise.reject(new Error('No fix'))),
    () => S.provideGPS,
  ],
  ['a refused request', port, () => server.state.faults.add({ path, status: 500 }), () => S.provideWifi],
  ['a reply that is no list', port, () => server.state.faults.add({ path, body: '{}' }), () => S.provideWifi],
])('with %s the page does not open, and the visitor is told', async (_, position, arrange, message) => {
  // Must come before `arrange`, because it resets the server and would remove the fault.
  await signIn()
  arrange()
  await entryToNearMePage(position)
  expect([openPages(), toasts.current?.text]).toEqual([['home'], message()])
})
