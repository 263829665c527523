/*
 * Checks how a floor plan is chosen for a place: its corners must be readable and distinct, its
 * floor must match, and the place must lie inside. The zone test is also tried alone on simple
 * shapes.
 */
import { expect, test } from 'vitest'
import { eastAtTheTop, testPlan } from '../testing/testPlan'
import { chooseAppropriateMap, cornersOf, isLatLngInZone, planBearing } from './floorPlan'

const at = (latitude: number, longitude: number) => ({ latitude, longitude })
const square = { topRight: at(1, 1), topLeft: at(1, 0), bottomLeft: at(0, 0), bottomRight: at(0, 1) }
/**
 * A square standing on its corner: its southern and northern corners share longitude 1, which a
 * ray north from 1, 1 runs straight through.
 */
const diamond = { topRight: at(1, 2), topLeft: at(2, 1), bottomLeft: at(1, 0), bottomRight: at(0, 1) }

// Southern and western edges count as inside, northern and eastern ones as outside, so squares
// side by side never both hold a place on their common edge. At 0.4, 0.4 the ray crosses the
// diamond at latitudes 0.6 and 1.4: an even number, so outside.
test.each([
  ['the middle', square, at(0.5, 0.5), true],
  ['north of the plan', square, at(1.5, 0.5), false],
  ['south of the plan', square, at(-0.5, 0.5), false],
  ['east of the plan', square, at(0.5, 1.5), false],
  ['the southern edge', square, at(0, 0.5), true],
  ['the western edge', square, at(0.5, 0), true],
  ['the northern edge', square, at(1, 0.5), false],
  ['the eastern edge', square, at(0.5, 1), false],
  ['a place in line with two corners of a turned plan', diamond, at(1, 1), true],
  ['a place beside the slanting edge of a turned plan', diamond, at(0.4, 0.4), false],
])('the zone test of %s', (_, corners, place, isInside) => {
  expect(isLatLngInZone(corners, place)).toBe(isInside)
})

// A floor that can't be read parses to NaN, which equals no floor, not even a null one.
test.each([
  ['the first of two that hold it', [{}, {}], 0, '1'],
  ['the one of its floor', [{}, { floor: '1.0' }], 1, '2'],
  ['a basement', [{}, { floor: -1 }], -1, '2'],
  ['the next when the first lies elsewhere', [{ TLlon: 10.0015, BLlon: 10.0015 }, {}], 0, '2'],
  ['the next when a floor is unreadable', [{ floor: null }, { floor: '' }, {}], 0, '3'],
  ['the next when a corner is unreadable', [{ BRlat: null }, { BRlat: '' }, {}], 0, '3'],
  ['the next when two corners coincide', [{ TRlon: 10 }, {}], 0, '2'],
  ['none of another floor', [{}], 2, undefined],
  ['none without a floor', [{}, { floor: null }], null, undefined],
])('the plan of an exhibit is %s', (_, fields, floor, id) => {
  const plans = fields.map((each, index) => testPlan({ id: index + 1, ...each }))
  expect(chooseAppropriateMap(plans, { ...at(0.0002, 10.0005), floor })?.id).toBe(id)
})

test('a plan has the bearing of its own top', () => {
  expect(planBearing(cornersOf(testPlan())!)).toBe(0)
  expect(planBearing(cornersOf(testPlan(eastAtTheTop))!)).toBe(90)
})
