/*
 * Walks a simulated visitor through a sample museum and checks, stop by stop, where the app
 * believes them to be and what it announces. The database is filled first, then positioning
 * starts, and from there on a fake clock drives everything. Sightings and GPS fixes go in through
 * the simulated phone; positions come out of `getUserPos` and announcements out of the gate.
 * Nothing is reset between stops.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { type Floor, placeIn } from '../../../server/content/building'
import { beacons } from '../../../server/content/seaRoads/beacons'
import { groundFloor, seaRoadsBuilding, upperFloor } from '../../../server/content/seaRoads/building'
import { seaRoads } from '../../../server/content/seaRoads/index'
import { contentRows } from '../../../server/contentRows'
import { distance2Points } from '../../geometry/distance'
import { fixAt, sightingsAt } from '../../platform/browser/signals'
import { freshApp } from '../../testing/freshApp'
import { put } from '../../testing/testDatabase'
import { visit } from '../visit'
import { exhibitGate } from './exhibitGate'
import { getUserPos, visitorPosition } from './visitorPosition'

/** A point in metres on the building's plan; outdoors without a floor. */
type Point = [x: number, y: number, floor?: Floor]

interface Stop {
  name: string
  stand: Point
  seconds: number
  /** Where the app has the visitor at the end, and by what. */
  found: Point
  by: 'beacons' | 'GPS'
  /** The exhibits of each announcement. */
  announced: string[]
}

const ground = groundFloor
const upper = upperFloor

/**
 * The order and the durations matter: each stop inherits the position, the stays and the running
 * expiry times of those before it. A string in `announced` is one announcement with its ids in the
 * order of showing, so a repeated string means that the same list came twice.
 */
const stops: Stop[] = [
  { name: 'on the quay', stand: [20, 80], seconds: 5, found: [20, 80], by: 'GPS', announced: [] },
  {
    name: 'the first beacon announces its own exhibits',
    stand: [20, 41, ground],
    seconds: 15,
    found: [20, 39, ground],
    by: 'beacons',
    announced: ['101 102'],
  },
  {
    name: 'in the next room; when the hall has expired, the position finds the nearest first',
    stand: [5, 43, ground],
    seconds: 15,
    found: [5, 42, ground],
    by: 'beacons',
    announced: ['201 202', '201 202'],
  },
  {
    name: 'a beacon without exhibits of its own',
    stand: [11, 14, ground],
    seconds: 15,
    found: [11, 12, ground],
    by: 'beacons',
    announced: ['302 305 301 303 304', '302 305 301 303 304'],
  },
  {
    name: 'where no beacon is heard the position stays',
    stand: [20, 29, upper],
    seconds: 25,
    found: [11, 12, ground],
    by: 'beacons',
    announced: [],
  },
  {
    name: 'upstairs',
    stand: [30, 16, upper],
    seconds: 5,
    found: [30, 15, upper],
    by: 'beacons',
    announced: ['701 702 703 704'],
  },
  {
    name: 'down again: the new floor counts at once',
    stand: [20, 41, ground],
    seconds: 5,
    found: [20, 39, ground],
    by: 'beacons',
    announced: [],
  },
  {
    name: 'its exhibits follow when the stronger beacon upstairs has fallen silent',
    stand: [20, 41, ground],
    seconds: 5,
    found: [20, 39, ground],
    by: 'beacons',
    announced: ['101 102'],
  },
  {
    name: 'out of the door GPS announces nothing while the position by beacons lasts',
    stand: [10, 57],
    seconds: 25,
    found: [20, 39, ground],
    by: 'beacons',
    announced: [],
  },
  {
    name: 'then GPS takes over',
    stand: [10, 57],
    seconds: 10,
    found: [10, 57],
    by: 'GPS',
    announced: ['951'],
  },
  { name: 'across the garden', stand: [31, 58], seconds: 5, found: [31, 58], by: 'GPS', announced: ['952'] },
]

// Runs after a failed walk too. Positioning is stopped while the fake clock is still in place, as
// its timers were set there.
afterEach(() => {
  visit.stopPositioning()
  vi.useRealTimers()
})

test('a walk through the large sample museum, over both floors and out of the door', async () => {
  const phone = await freshApp({ mobileAccess: 'Public', museum: String(seaRoads.id) })
  for (const { table, values } of contentRows({ museums: [seaRoads], cityTours: [] })) {
    // Positioning reads the beacons and the exhibits when it starts, so these rows must be stored
    // before that.
    if (table === 'Beacons' || table === 'Exhibits') await put(table, values)
  }

  // Fakes `Date` as well as the timers, so that stays and expiries measured with `Date.now()`
  // follow the simulated seconds.
  vi.useFakeTimers()
  await visit.startPositioning()
  const announced: string[] = []
  // Ends its work at once, so the gate soon opens again for the next announcement.
  exhibitGate.listen(async ids => announced.push(ids.join(' ')))

  const noNoise = () => 0
  const placeOf = ([x, y, on]: Point) => ({ ...placeIn(seaRoadsBuilding, x, y), floor: on?.floor })
  for (const { name, stand, seconds, found, by, announced: expected } of stops) {
    for (let second = 1; second <= seconds; second++) {
      // Signals arrive in the middle of each simulated second. The asynchronous variant also lets
      // promises run between the timers, which the code started by a signal needs.
      await vi.advanceTimersByTimeAsync(500)
      for (const sighting of sightingsAt(placeOf(stand), beacons, noNoise)) phone.hear(sighting)
      // A fix comes every fifth second, so a stop of 5 seconds gets just one, half a second before
      // the check.
      if (second % 5 === 0) phone.move(fixAt(placeOf(stand), noNoise))
      await vi.advanceTimersByTimeAsync(500)
    }
    const position = getUserPos()
    // The name stands on both sides only so that a failure shows its stop. `splice(0)` empties the
    // list, which leaves the next stop with its own announcements. The distance must be within
    // 0.05 metres, and a missing position fails because null is not a number close to 0.
    expect({
      name,
      metresOff: position && distance2Points(position, placeOf(found)),
      floor: position?.floor,
      by: visitorPosition.isInside ? 'beacons' : 'GPS',
      announced: announced.splice(0),
    }).toEqual({
      name,
      metresOff: expect.closeTo(0, 1),
      floor: found[2]?.floor ?? 0,
      by,
      announced: expected,
    })
  }
})
