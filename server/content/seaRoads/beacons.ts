/*
 * Builds the list of beacons in the Sea Roads building from positions on its floor plans. The
 * helper passes each position to standsOn, adds the identifiers and shared radio settings, and
 * returns a finished record. Positions use the plan coordinates of building.ts, so moving a room
 * there means checking the beacons in it here. Exhibits point to a beacon by its id, which
 * therefore has to stay the same.
 */
import { type Floor, standsOn } from '../building.ts'
import type { SampleBeacon } from '../types.ts'
import { groundFloor, upperFloor } from './building.ts'

/**
 * Shared by the whole set, so two beacons differ only in their pair of major and minor. Beacon 1
 * sends 9/9 and beacon 9 sends 2/9: the same minor, but no clash.
 */
const UUID = '5f3b7c1e-8a42-4d19-b6e0-2c94d7a1f835'

/**
 * major follows from the floor, which counts from 0: 0 + 1 = 1 on the ground floor, 1 + 1 = 2
 * upstairs. The options are merged one by one, so { accuracy: 7 } still leaves major to its
 * default. They come after minor, which is why some calls repeat the id as minor just to reach
 * them.
 */
function beacon(
  id: number,
  on: Floor,
  [x, y]: [number, number],
  area: string,
  minor = id,
  { major = on.floor + 1, accuracy = 5 } = {},
): SampleBeacon {
  // place is spread into the record, so its fields lie flat beside id and uuid; exhibits spread
  // the whole result and keep place as an object.
  const { place, floor } = standsOn(on, x, y)
  return {
    id,
    uuid: UUID,
    major,
    minor,
    ...place,
    floor,
    area,
    description: `${area}, beacon ${id}`,
    accuracy,
    txPower: -59,
    limitRssi: -88,
  }
}

/**
 * Each pair must lie inside the room that area names: [20, 39] is in room 1, which spans 14 to 26
 * across and 34 to 48 down. Nothing checks this.
 */
export const beacons: SampleBeacon[] = [
  // Major 9, minor 9 tells the app that the visitor is inside; it gives no position.
  beacon(1, groundFloor, [20, 46], 'Entrance', 9, { major: 9, accuracy: 20 }),
  beacon(2, groundFloor, [20, 39], 'Arrivals Hall'),
  beacon(3, groundFloor, [5, 42], 'The Clay Harbour'),
  beacon(4, groundFloor, [5, 29], 'The Clay Harbour'),
  beacon(5, groundFloor, [11, 12], 'The Shipyard', 5, { accuracy: 10 }),
  beacon(6, groundFloor, [31, 6], 'The Melissa Wreck'),
  beacon(7, groundFloor, [31, 18], 'The Melissa Wreck'),
  beacon(8, groundFloor, [33, 36], 'The Weighing House', 8, { accuracy: 7 }),
  beacon(9, upperFloor, [6, 15], 'Stars and Charts'),
  beacon(10, upperFloor, [16, 18], 'Stars and Charts'),
  beacon(11, upperFloor, [30, 15], 'Masks and Music', 11, { accuracy: 6 }),
  beacon(12, upperFloor, [7, 36], 'Threads and Dyes', 12, { accuracy: 7 }),
  beacon(13, upperFloor, [33, 36], 'Jewels for a Journey', 13, { accuracy: 7 }),
]
