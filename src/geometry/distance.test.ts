/*
 * Checks the two distance formulas and the two bearings against hand-made places. The formulas
 * assume slightly different lengths of a degree, so their expected metres differ.
 */
import { expect, test } from 'vitest'
import { calculateBearing, calculateDistance, distance2Points, getRhumbLineBearing } from './distance'

const at = (latitude: number, longitude: number) => ({ latitude, longitude })

test.each([
  ['a degree along a meridian', [37, 23, 38, 23], 111_189.58],
  ['a degree along the equator', [0, 23, 0, 24], 111_189.58],
  ['a step', [37.97, 23.72, 37.97001, 23.72], 1.1],
])('%s', (_name, [lat1, lng1, lat2, lng2], metres) => {
  expect(calculateDistance(at(lat1, lng1), at(lat2, lng2))).toBeCloseTo(metres, 1)
  expect(calculateDistance(at(lat2, lng2), at(lat1, lng1))).toBeCloseTo(metres, 1)
})

// Near a cosine of 1 the arccosine turns the smallest rounding error into about 0.1 m, hence the
// tolerance. A cosine above 1 would give NaN, which fails here too.
test('a point is nowhere far from itself', () => {
  for (let latitude = -90; latitude <= 90; latitude += 0.37) {
    expect(calculateDistance(at(latitude, 23.7), at(latitude, 23.7))).toBeLessThan(0.2)
  }
})

// At 60° north a degree of longitude is half as long, so 0.002° west weighs as much as 0.001°
// north: 45°.
test.each([
  [[0, 1, 0, 0], 0],
  [[0, 0, 1, 0], 90],
  [[0, 0, 0, 1], 180],
  [[1, 0, 0, 0], 270],
  [[0, 0, 1, -1], 45],
  [[60, 0, 60.001, -0.002], 45],
] as const)(
  'a plan whose bottom edge runs from and to %j points to %d degrees',
  ([lat1, lng1, lat2, lng2], bearing) => {
    expect(calculateBearing(at(lat1, lng1), at(lat2, lng2))).toBeCloseTo(bearing)
  },
)

test.each([
  [at(40, 22), at(40, 22), 0],
  [at(0, 0), at(0, 1), 111_194.927],
  [at(60, 0), at(60, 0.00001), 0.556],
])('from %o to %o it is %d metres', (from, to, metres) => {
  expect(distance2Points(from, to)).toBe(metres)
})

// From 179 to −179 the difference is −358°, which becomes 2° east across the date line.
test.each([
  [at(0, 0), at(1, 0), 0],
  [at(0, 0), at(0, 1), 90],
  [at(0, 0), at(0, -1), 270],
  [at(0, 179), at(0, -179), 90],
  [at(60, 0), at(60.001, 0.002), 45],
])('from %o to %o the course is %d', (from, to, course) => {
  expect(getRhumbLineBearing(from, to)).toBeCloseTo(course, 2)
})
