/*
 * Plays visits to a museum in simulated time and checks which exhibit pages open by themselves,
 * and how often. Before each test a Walker is wired to the phone, so that its beacon sightings and
 * position fixes reach the app, while listenForExhibits watches from the walk's stack entry. Some
 * tests move the walker, others feed the phone with signals from a row of five beacons. Most then
 * run the clock through pagesWithin, which notes each page it finds and closes it, so that a page
 * which opens again is counted again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { routeThrough, sitesOf } from '../../../desk/sites'
import { placeIn } from '../../../server/content/building'
import { seaRoadsBuilding } from '../../../server/content/seaRoads/building'
import { seaRoads } from '../../../server/content/seaRoads/index'
import { contentRows } from '../../../server/contentRows'
import { visit } from '../../indoor/visit'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { stack } from '../../navigation/stack'
import { moved, type Place, seededNoise, sightingsAt } from '../../platform/browser/signals'
import { Walker } from '../../platform/browser/Walker'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { propsOf } from '../../testing/propsOf'
import { put } from '../../testing/testDatabase'
import { ExhibitShowState } from '../exhibits/page/ExhibitShowState'
import { openExhibit } from '../exhibits/page/openExhibit'
import { listenForExhibits } from './listenForExhibits'

const library = { museums: [seaRoads], cityTours: [] }
const [site] = sitesOf(library)
/**
 * The floor is overridden with 1 for places upstairs; the ones outdoors keep what placeIn answers.
 */
const upstairs = (x: number, y: number) => ({ ...placeIn(seaRoadsBuilding, x, y), floor: 1 })
const outdoors = (x: number, y: number) => placeIn(seaRoadsBuilding, x, y)

let phone: Phone
let walker: Walker
let stopListening: () => void

beforeEach(async () => {
  phone = await freshApp({
    mobileAccess: 'Public',
    museum: String(seaRoads.id),
    tour: '0',
    language: 'en',
    agecategoryid: '3',
  })
  // The rows of other tables are left out: three tables are enough for these tests.
  for (const { table, values } of contentRows(library)) {
    if (['Beacons', 'Exhibits', 'EDescriptions'].includes(table)) await put(table, values)
  }
  // The clock is faked only after the database is filled, but before the walker and positioning
  // start, so that the timers they set obey the tests.
  vi.useFakeTimers()
  walker = new Walker()
  walker.beacons = site.beacons
  walker.sightings.add(phone.hear)
  walker.fixes.add(phone.move)
  await visit.startPositioning()
  stopListening = listenForExhibits(stack.reset('walk'), { isFromBeaconTour: false, onReturn: () => {} })
})
afterEach(() => {
  stopListening()
  visit.stopPositioning()
})

/** Lets the time pass for a visitor who goes back from every page at once. Answers the exhibits of each page. */
async function pagesWithin(seconds: number) {
  const pages: string[] = []
  for (let second = 0; second < seconds; second++) {
    await vi.advanceTimersByTimeAsync(1000)
    // The walk itself is the first open page, so a second one is a page that has opened over it.
    const [, page] = openPages()
    if (!page) continue
    const listed = await SQLiteProvider.db.getAllBeaconExhibitFromEDesc()
    // An exhibit's page shows the selected one, while a list takes its exhibits from the database.
    // Sorted and joined, a list becomes one string such as '601 602 603', whatever the order of
    // its rows.
    const ids = page === '/exhibit' ? [selection.exhibitId] : listed.map(({ exhibitId }) => exhibitId)
    pages.push(ids.sort().join(' '))
    // Closed within the same second, or the next round would find this page again and count it
    // twice.
    stack.top!.close()
  }
  return pages
}

test("the desk's route offers every exhibit once", async () => {
  walker.walk(routeThrough(site))
  const offered = (await pagesWithin(900)).flatMap(page => page.split(' '))
  // Shows that 900 seconds were enough for the whole route, so an exhibit that is lacking below
  // wasn't merely out of time.
  expect(walker.isWalking).toBe(false)
  // Duplicates stay in the sorted list, so an exhibit that is offered twice fails the test as
  // surely as one that is left out.
  expect(offered.sort()).toEqual(site.stops.map(({ exhibitId }) => String(exhibitId)).sort())
})

/** Five metres apart, each with its beacon. */
const row = [1001, 1002, 1003, 1004, 1005].map((id, index) => {
  // All five share uuid and major, so only the minor, which equals the id, tells them apart. With
  // 5 * index they lie 0, 5, 10, 15 and 20 metres from the starting point.
  const radio = { uuid: '5f3b7c1e', major: 1, minor: id, txPower: -59, limitRssi: -80, accuracy: 8 }
  return { id, ...radio, ...moved({ latitude: 40, longitude: 22 }, 5 * index, 90), floor: 0 }
})

async function startInRow() {
  const museumId = 99
  for (const { uuid, ...beacon } of row) {
    const { id, latitude, longitude } = beacon
    await put('Beacons', { ...beacon, museumId, UUID: uuid })
    await put('Exhibits', { id, museumId, latitude, longitude, beaconId: id })
    // Language and age category match those that beforeEach has selected.
    await put('EDescriptions', { id, exhibitId: id, museumId, language: 'en', visitorAgeCategoriesId: 3 })
  }
  // The museum is chosen after its rows are stored and before positioning starts anew, so that the
  // start can find the beacons of the row.
  await selection.set({ museum: String(museumId) })
  await visit.startPositioning()
}

/** Signals waver by about 4 dB, as they do in real halls. */
const noise = seededNoise(1)
/**
 * The noise is one seeded sequence for the whole file: what a test hears depends on how many
 * values were drawn before it.
 */
function hearRowFrom(place: Place) {
  for (const sighting of sightingsAt(place, row, () => 3 * noise())) phone.hear(sighting)
}

test('each exhibit of a row opens when the visitor comes to it, and again on the way back', async () => {
  await startInRow()
  const silent: number[] = []
  // Goes from 1001 to 1005 and back from 1004 to 1001, nine stops in all. The far end isn't
  // repeated, since the visitor hasn't left it.
  for (const exhibit of [...row, ...row.slice(0, -1).reverse()]) {
    const pages: string[] = []
    for (let second = 0; second < 40; second++) {
      hearRowFrom(exhibit)
      pages.push(...(await pagesWithin(1)))
    }
    // Collected rather than asserted at once, so a failure names all the exhibits that stayed
    // silent.
    if (!pages.includes(String(exhibit.id))) silent.push(exhibit.id)
  }
  expect(silent).toEqual([])
})

test('where a walk begins, only the exhibit there opens, though others are heard first', async () => {
  await startInRow()
  // Reversed, the beacons are heard from 1005 down to 1001, so two neighbours come before the
  // visitor's own, 1003. The 100 ms after each sighting give the app time to open a neighbour too
  // early.
  const sightings = sightingsAt(row[2], row, () => 0).reverse()
  const pages: string[] = []
  for (let second = 0; second < 10; second++) {
    for (const sighting of sightings) {
      phone.hear(sighting)
      await vi.advanceTimersByTimeAsync(100)
    }
    pages.push(...(await pagesWithin(1)))
  }
  expect(pages).toEqual(['1003'])
})

test.each([
  ['when it is closed', row[0]],
  ['for a visitor who comes to it at once', row[4]],
])('an exhibit that was opened by hand does not open once more %s', async (_, place) => {
  await startInRow()
  const page = (await openExhibit([{ exhibitId: '1001' }]))!
  // Row[0] has the opened exhibit's own beacon, row[4] lies 20 metres away. Either way the signals
  // after leaving come from row[0], and the page must not return.
  hearRowFrom(place)
  await vi.advanceTimersByTimeAsync(1000)
  await new ExhibitShowState(page, propsOf(page)).leave()
  hearRowFrom(row[0])
  expect(await pagesWithin(1)).toEqual([])
})

test.each([
  ['between two beacons', upstairs(11, 16.5)],
  ['where both are seldom strong enough', upstairs(11.6, 14.4)],
])('a visitor who stands %s gets the exhibits of each once', async (_, place) => {
  walker.stand(place)
  // Sorted, because either of the two lists may open first.
  expect((await pagesWithin(600)).sort()).toEqual(['601 602 603', '604 605 606'])
})

test('a visitor whose GPS wavers between two exhibits gets each once', async () => {
  const pages: string[] = []
  // Five stays of 10 seconds jump to and fro, yet only the first visit to each place may open a
  // page.
  for (const x of [16, 25, 16, 25, 16]) {
    walker.stand(outdoors(x, 57.5))
    pages.push(...(await pagesWithin(10)))
  }
  expect(pages).toEqual(['951', '952'])
})

test.each([
  ['beacons', upstairs(6, 15), upstairs(16, 18)],
  ['GPS', outdoors(10, 57), outdoors(31, 58)],
  ['GPS, after a look inside', outdoors(10, 57), upstairs(16, 18)],
])('a visitor who has gone on and comes back gets the page again, by %s', async (_, first, second) => {
  const pages: string[] = []
  for (const place of [first, second, first]) {
    phone.become('paused')
    phone.become('resumed')
    walker.stand(place)
    pages.push(...(await pagesWithin(45)))
  }
  expect(pages).toHaveLength(3)
  // The third stay is at the first place again, so its page has to be the same, not just any page.
  expect(pages[2]).toBe(pages[0])
})

test('a visitor who locks the phone and stays does not get the page again', async () => {
  walker.stand(upstairs(6, 15))
  expect(await pagesWithin(20)).toHaveLength(1)
  phone.become('paused')
  await vi.advanceTimersByTimeAsync(1000)
  // For the locked minute the walker has no place at all. Coming back to the same spot must not
  // count as a new arrival, unlike in the test above, where another place lies between.
  walker.stand(null)
  await vi.advanceTimersByTimeAsync(60_000)
  walker.stand(upstairs(6, 15))
  phone.become('resumed')
  expect(await pagesWithin(20)).toEqual([])
})

test('a list that the visitor closes where it has opened does not open once more', async () => {
  for (const [place, seconds] of [
    [upstairs(6, 15), 5],
    [upstairs(16, 18), 60],
    [upstairs(6, 15), 5],
  ] as const) {
    walker.stand(place)
    await vi.advanceTimersByTimeAsync(seconds * 1000)
  }
  // Nothing was closed during the three stays, and still just one list lies over the walk. The
  // visitor is back at the first place when it is closed, and that place must then stay quiet for
  // 20 seconds.
  expect(openPages()).toEqual(['walk', '/beaconExhibits'])
  stack.top!.close()
  expect(await pagesWithin(20)).toEqual([])
})
