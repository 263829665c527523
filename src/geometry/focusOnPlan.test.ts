/*
 * Checks that the point, enlarged 2.5 times, lands in the middle of the box: 400 / 2 − 100 × 2.5 =
 * −50 across, and 320 / 2 − 200 × 2.5 = −340 down.
 */
import { expect, test } from 'vitest'
import { focusOnPlan } from './focusOnPlan'

test.each([
  { point: { x: 100, y: 200 }, height: 320, shift: { x: -50, y: -340 } },
  { point: { x: 100, y: 200 }, height: 500, shift: { x: -50, y: -250 } },
  { point: { x: 0, y: 0 }, height: 500, shift: { x: 200, y: 250 } },
])(
  'the plan is enlarged, with $point in the middle of a box $height pixels high',
  ({ point, height, shift }) => {
    expect(focusOnPlan(point, { width: 400, height })).toEqual({ ...shift, zoom: 2.5 })
  },
)
