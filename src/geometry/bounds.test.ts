/*
 * Checks that a box comes out the same for either order of its corners, and that its longer side
 * alone sets the zoom.
 */
import { expect, test } from 'vitest'
import { getBounds, getZoom } from './bounds'

const at = (latitude: number, longitude: number) => ({ latitude, longitude })

test('bounds run from south-west to north-east, whichever place comes first', () => {
  const [a, b] = [at(37.98, 23.72), at(37.97, 23.73)]
  const bounds = [at(37.97, 23.72), at(37.98, 23.73)]
  expect([getBounds(a, b), getBounds(b, a)]).toEqual([bounds, bounds])
})

// A span of 0.0005° gives log2(675,000) − 1 = 18.3645; a span of 0 gives infinity, which is cut to
// 18.49.
test.each([
  [0, 0, 18.49],
  [0, 0.0001, 18.49],
  [0, 0.0005, 18.3645],
  [0.001, 0, 17.3645],
  [0.002, 0.001, 16.3645],
  [0.001, -0.01, 14.0426],
  [0, 0.1, 10.7207],
  [-1, 0, 7.3987],
  [10, 10, 4.0768],
  [0, 84.375, 1],
  [0, 90, 1],
])('a box %d° high and %d° wide has the zoom %d', (height, width, zoom) => {
  expect(getZoom([at(38, 23), at(38 + height, 23 + width)])).toBeCloseTo(zoom, 4)
})
