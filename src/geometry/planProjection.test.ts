/*
 * Follows a place from latitude and longitude to pixels: the picture is fitted into its box first,
 * and the area it covers then scales the projection. Visitors off the plan get no point, while
 * other places are projected beyond the picture.
 */
import { expect, test } from 'vitest'
import { eastAtTheTop, testPlan } from '../testing/testPlan'
import { cornersOf } from './floorPlan'
import {
  calculateUsersXYonImage,
  calculateXYonImage,
  fitPicture,
  getIntersectedExhibits,
} from './planProjection'

/**
 * Allows each number to be off by less than 0.05, as the expected pixels are rounded.
 */
const near = (values: Record<string, number>) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, expect.closeTo(value, 1)]))

const box = { width: 360, height: 640 / 1.5 }
const wide = { width: 2000, height: 1000 }
const tall = { width: 1000, height: 2000 }
const upright = cornersOf(testPlan())!
const turned = cornersOf(testPlan(eastAtTheTop))!

// The tighter side sets the scale: 360 / 2000 = 0.18 makes the wide picture 180 high, which leaves
// (426.67 − 180) / 2 = 123.33 above it.
test.each([
  [wide, box, { x: 0, y: 123.33, width: 360, height: 180 }],
  [tall, box, { x: 73.33, y: 0, width: 213.33, height: 426.67 }],
  [wide, { width: 360, height: 256 }, { x: 0, y: 38, width: 360, height: 180 }],
  [wide, { width: 360, height: 180 }, { x: 0, y: 0, width: 360, height: 180 }],
])('a picture of %o is fitted into %o', (picture, box, area) => {
  expect(fitPicture(picture, box)).toEqual(near(area))
})

// On the turned plan north is on the left and east at the top. A place a quarter of the way from
// the north and from the west is thus 0.25 across and 0.75 down.
test.each([
  ['the top left corner', upright, wide, 0.001, 10, { x: 0, y: 123.33 }],
  ['the top right corner', upright, wide, 0.001, 10.002, { x: 360, y: 123.33 }],
  ['the bottom left corner', upright, wide, 0, 10, { x: 0, y: 303.33 }],
  ['the middle', upright, wide, 0.0005, 10.001, { x: 180, y: 213.33 }],
  ['a place left of the plan', upright, wide, 0.001, 9.999, { x: -180, y: 123.33 }],
  ['the north-west of a turned plan', turned, tall, 0.00075, 10.0005, { x: 126.67, y: 320 }],
])('%s is projected', (_, corners, picture, latitude, longitude, point) => {
  expect(calculateXYonImage(corners, { latitude, longitude }, fitPicture(picture, box))).toEqual(near(point))
})

test.each([
  ['on the plan', { latitude: 0.0005, longitude: 10.001 }, near({ x: 180, y: 213.33 })],
  ['just off the plan', { latitude: 0.00101, longitude: 10.001 }, null],
  ['without a position', null, null],
])('the point of a visitor %s', (_, visitor, point) => {
  expect(calculateUsersXYonImage(upright, visitor, fitPicture(wide, box))).toEqual(point)
})

// B and C are exactly 7 apart and still overlap; C and D, at 7.01, don't. A and C both overlap B
// but not each other, so heaps aren't chained together.
test('markers overlap up to 7 pixels, each with its own neighbours only, in drawing order', () => {
  const markers = [0, 5, 12, 19.01].map((x, index) => ({ name: 'ABCD'[index], x, y: 3 }))
  const groups = markers.map(marker => getIntersectedExhibits(marker, markers).map(({ name }) => name))
  expect(groups.map(names => names.join(''))).toEqual(['AB', 'ABC', 'BC', 'D'])
})
