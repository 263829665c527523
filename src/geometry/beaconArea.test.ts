/*
 * Runs circles on the equator through the whole beacon calculation, so that every expected centre
 * can be worked out along one line in metres.
 */
import { expect, test } from 'vitest'
import { calculatePositionByBeacons } from './beaconArea'
import type { LocationClass } from './position'

/**
 * The length of a degree for the earth diameter that `distance2Points` uses, so the metres given
 * here come back as its distances.
 */
const metresPerDegree = 111_194.9266

/** On the equator, so many metres east of 0, 0. */
const circle = (east: number, accuracy: number, timestamp: number, floor = 0): LocationClass => ({
  latitude: 0,
  longitude: east / metresPerDegree,
  floor,
  accuracy,
  timestamp,
})

// In the overlapping case the newest circle's share is 6 / (6 + 4) = 0.6, which puts the centre at
// 0.6 × 8 = 4.8 m; half the chord is √(6² − 4.8²) = 3.6 m.
test.each([
  ['one circle', [circle(3, 5, 1)], circle(3, 5, 1)],
  ['two floors: the newer one', [circle(0, 2, 1), circle(1, 5, 2, 1)], circle(1, 5, 2, 1)],
  ['one centre: the smaller radius', [circle(0, 2, 1), circle(0, 5, 2)], circle(0, 2, 2)],
  ['apart: the newer one', [circle(10, 3, 1), circle(0, 4, 2)], circle(0, 4, 2)],
  ['touching is apart', [circle(10, 5, 1), circle(0, 5, 2)], circle(0, 5, 2)],
  ['one inside the other: the inner one', [circle(1, 2, 1), circle(0, 5, 2)], circle(1, 2, 1)],
  ['overlapping', [circle(8, 4, 1), circle(0, 6, 2)], circle(4.8, 3.6, 2)],
  ['heard at once: the first decides', [circle(0, 6, 2), circle(8, 4, 2)], circle(4.8, 3.6, 2)],
  ['the newest has no radius', [circle(0, 5, 1), circle(1, 0, 2)], circle(0, 5, 1)],
  // The newest makes circles of 4 m, at 3 m east and west, with the others; those overlap around 0.
  ['three overlapping', [circle(-6, 5, 1), circle(6, 5, 2), circle(0, 5, 3)], circle(0, Math.sqrt(7), 3)],
  // Here it makes circles of 1.4 m that lie 9.6 m apart.
  ['three in a long row', [circle(-9.6, 5, 1), circle(9.6, 5, 2), circle(0, 5, 3)], circle(4.8, 1.4, 3)],
])('%s', (_, circles, expected) => {
  expect(calculatePositionByBeacons(circles)).toEqual({
    ...expected,
    longitude: expect.closeTo(expected.longitude, 8),
    accuracy: expect.closeTo(expected.accuracy, 2),
  })
})

// A radius of 0 fails even the overlap with itself, since 0 < 0 is false, so nothing is left to
// combine.
test('a newest circle without a radius that lies in no other gives no position', () => {
  expect(calculatePositionByBeacons([circle(0, 5, 1), circle(9, 0, 2)])).toBeNull()
})
