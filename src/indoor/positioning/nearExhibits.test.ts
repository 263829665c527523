/*
 * Runs rows of exhibits through placing and searching, and compares the ids found, in their order.
 * Each case lists only what differs from an exhibit right where the visitor stands; ids count from
 * 1 in the order of the rows.
 */
import { expect, test } from 'vitest'
import { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import type { JsonObject } from '../../models/readings'
import { intersectPosition2Exhibits, type PositionSource, placeExhibits } from './nearExhibits'

/** So many metres east and north of the visitor. */
const at = (east: number, north = 0) => ({ latitude: north / 111_194.9266, longitude: east / 111_194.9266 })
/**
 * With the exhibits' radius of 5 the reach is 10 + 5 = 15 metres. The comparison is strict, so 15
 * is out and 14.999 is in.
 */
const visitor = { ...at(0), floor: 0, accuracy: 10, timestamp: 1 }

// For the last case the middle is the visitor's own place, with the exhibits at bearings of about
// 11 and 191 degrees. From 350 these differ by about 339 and 159, so the second comes first.
test.each<[string, JsonObject[], number[], { source?: PositionSource; heading?: number }?]>([
  ['the nearest first', [at(3.2), at(-1.5)], [2, 1]],
  ['the two radii together, and no further', [at(15), at(14.999)], [2]],
  ['on the same floor', [{ floorId: 1 }, { floorId: null }, {}], [3]],
  ['beacons find none outdoors', [{ map: 'external' }, { map: '4' }, { map: null }], [2, 3]],
  ['GPS finds only those', [{ map: 'external' }, { map: '4' }], [1], { source: 'gps' }],
  [
    'those with a number that is none are skipped',
    [{ accuracy: 'wide' }, { accuracy: null }, { accuracy: '' }, { latitude: null }, {}],
    [5],
  ],
  ['the compass points east, seen from their middle', [at(-1), at(-9)], [1, 2], { heading: 90 }],
  ['the compass points west', [at(-1), at(-9)], [2, 1], { heading: 270 }],
  ['350 is nearer to 190 than to 10', [at(1, 5), at(-1, -5)], [2, 1], { heading: 350 }],
])('%s', (_, rows, expected, { source = 'beacons', heading = null } = {}) => {
  const exhibits = rows.map((row, index) =>
    StoredExhibitClass.fromJson({ id: index + 1, ...at(0), floorId: 0, accuracy: 5, ...row }),
  )
  const found = intersectPosition2Exhibits(placeExhibits(exhibits), visitor, source, heading)
  expect(found.map(Number)).toEqual(expected)
})
