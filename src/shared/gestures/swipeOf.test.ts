/*
 * Checks the limits of `swipeOf` from both sides: 50 pixels in 250 ms are exactly 200 per second
 * and pass, while 251 ms are too slow.
 */
import { expect, test } from 'vitest'
import { swipeOf } from './swipeOf'

// Each drag begins at 0, 0; its further points are [x, y, ms].
test.for([
  { drag: 'to the left', points: [[-50, 50, 250]], swipe: 'left' },
  { drag: 'to the right', points: [[120, -10, 80]], swipe: 'right' },
  { drag: 'too short', points: [[49, 0, 50]], swipe: null },
  { drag: 'too steep', points: [[200, 51, 100]], swipe: null },
  { drag: 'too slow', points: [[50, 0, 251]], swipe: null },
  {
    drag: 'that hesitates and ends fast',
    points: [
      [5, 0, 2000],
      [90, 0, 2100],
    ],
    swipe: 'right',
  },
  {
    drag: 'that rests before it ends',
    points: [
      [200, 0, 100],
      [200, 0, 400],
    ],
    swipe: null,
  },
  {
    drag: 'that is taken back',
    points: [
      [200, 0, 100],
      [100, 0, 200],
    ],
    swipe: null,
  },
])('a drag $drag: $swipe', ({ points, swipe }) => {
  // The hesitant drag counts as 85 pixels in its last 100 ms, so its slow start does not matter.
  expect(swipeOf([[0, 0, 0], ...points].map(([x, y, ms]) => ({ x, y, ms })))).toBe(swipe)
})
