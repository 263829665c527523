/*
 * Checks the desk's routes against the app's real positioning, with a `Walker` in place of the
 * phone's sensors. The first test walks through a museum and a city tour and notes what the app
 * knows at each stop. The second checks that the walker repeats itself exactly, and that its steps
 * fit the distance. Both run on a fake clock, so minutes of walking pass quickly.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { sampleContent } from '../server/content/index'
import { cityTourMuseumId, contentRows } from '../server/contentRows'
import { exhibitGate } from '../src/indoor/positioning/exhibitGate'
import { getUserPos } from '../src/indoor/positioning/visitorPosition'
import { visit } from '../src/indoor/visit'
import { way } from '../src/platform/browser/signals'
import { type Standpoint, Walker } from '../src/platform/browser/Walker'
import { freshApp } from '../src/testing/freshApp'
import { put } from '../src/testing/testDatabase'
import { routeThrough, type Site, sitesOf } from './sites'

const sites = sitesOf(sampleContent)
const museum = sites.find(site => site.beacons.length > 0)!
const cityTour = sites.find(site => site.isCityTour)!

// Positioning stops while the clock it was started under is still in place.
afterEach(() => {
  visit.stopPositioning()
  vi.useRealTimers()
})

/** Starts the app's positioning at a site, on a phone whose sensors the walker feeds. */
async function startPositioning(site: Site, walker: Walker) {
  // The rows of a city tour are stored under a museum id of their own, not under the id of the
  // tour.
  const museumId = site.isCityTour ? cityTourMuseumId(site.id) : site.id
  const phone = await freshApp({ mobileAccess: 'Public', museum: String(museumId) })
  for (const row of contentRows(sampleContent)) {
    if (row.museumId === museumId && ['Beacons', 'Exhibits'].includes(row.table))
      await put(row.table, row.values)
  }
  walker.beacons = site.beacons
  walker.sightings.add(phone.hear)
  walker.steps.add(phone.step)
  walker.headings.add(phone.turn)
  walker.fixes.add(phone.move)
  // Comes after the database is filled, which may need real time, and before positioning starts,
  // so that its timers obey the test.
  vi.useFakeTimers()
  await visit.startPositioning()
}

test.each([
  { site: museum, pace: 1, metres: 10 },
  { site: cityTour, pace: 4, metres: 2 },
])(
  'on the walk through "$site.name" the app finds and announces each stop',
  async ({ site, pace, metres }) => {
    // The cast stops TypeScript from narrowing the variable to null, as it is assigned only in the
    // callback.
    let visitor = null as Standpoint | null
    const walker = new Walker(place => (visitor = place))
    await startPositioning(site, walker)
    const announced = new Set<number>()
    exhibitGate.listen(async ids => {
      for (const id of ids) announced.add(Number(id))
    })

    // The last look at each stop counts: what the app knows when the visitor leaves it.
    const atStops = new Map<string, object>()
    // A stop lasts six seconds or more, so steps of half a second look at it about a dozen times.
    // A later look replaces the earlier one.
    walker.walk(routeThrough(site), pace)
    while (walker.isWalking) {
      await vi.advanceTimersByTimeAsync(500)
      // Zero is meant exactly: the visitor counts as being at a stop only on its very spot, not
      // while passing near.
      const stop = site.stops.find(({ place }) => way(place, visitor!).metres === 0)
      const found = getUserPos()
      if (!stop || !found) continue
      atStops.set(stop.name, {
        floor: found.floor,
        isNear: way(found, stop.place).metres < metres,
        isAnnounced: announced.has(stop.exhibitId),
      })
    }

    // A `Map` keeps the place of a key that is set again, so this also checks the order of the
    // stops. One that was missed leaves the list too short.
    expect([...atStops]).toEqual(
      site.stops.map(({ name, place }) => [
        name,
        { floor: place.floor ?? 0, isNear: true, isAnnounced: true },
      ]),
    )
  },
)

test('the same walk gives the same noisy signals, and a step for every 75 centimetres', () => {
  vi.useFakeTimers()
  const route = routeThrough(museum).slice(0, 6)
  const walker = new Walker()
  walker.beacons = museum.beacons
  const signals: number[] = []
  let steps = 0
  walker.sightings.add(({ rssi }) => signals.push(rssi))
  walker.headings.add(heading => signals.push(heading))
  walker.fixes.add(({ latitude }) => signals.push(latitude))
  walker.steps.add(() => steps++)
  // `splice(0)` hands the signals over and empties the array, so the next walk with the same
  // walker starts from nothing.
  const walk = () => {
    steps = 0
    walker.walk(route)
    vi.advanceTimersByTime(120_000)
    return signals.splice(0)
  }

  const first = walk()
  expect(walk()).toEqual(first)
  // Equal lists would prove little if the signals were constant, so the last hundred must hold
  // more than fifty different values.
  expect(new Set(first.slice(-100)).size).toBeGreaterThan(50)
  // `slice(1)` shifts the index by one, so `route[index]` is the place before `place`.
  const metres = route.slice(1).reduce((sum, place, index) => sum + way(route[index], place).metres, 0)
  // Allows one step of error for each place on the route: 4.5 metres for six places.
  expect(Math.abs(metres - steps * 0.75)).toBeLessThan(0.75 * route.length)
})
