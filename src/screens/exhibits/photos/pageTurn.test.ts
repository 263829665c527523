/*
 * Checks when a released finger turns the page; the columns are `aside`, `way`, `speed` and the
 * expected turn.
 */
import { expect, test } from 'vitest'
import { pageTurn } from './pageTurn'

test.each([
  ['a short quick swipe turns the page', 0.1, -40, -0.8, 1],
  ['a second one does while the page is still on its way', -0.4, -40, -0.8, 1],
  ['a slow one does beyond the middle', 0.6, -230, 0, 1],
  ['a slow one does not before it', -0.4, 160, 0.1, 0],
  ['nor does a finger that goes back in the end', 0.6, -230, 0.8, 0],
  ['nor one that only moves a zoomed photo', 1e-17, -200, -2, 0],
])('%s', (_, aside, way, speed, turn) => {
  // Second row: -40 times -0.8 is positive, so speed decides despite `aside`.
  expect(pageTurn(aside, way, speed)).toBe(turn)
})
