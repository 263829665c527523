/*
 * Checks that the arrow turns by the heading minus the bearing, and stays unturned when the
 * heading is null.
 */
import { expect, test } from 'vitest'
import { arrowTurn } from './arrowTurn'

test.each([
  ['on a map', 45, 0, 45],
  ['on a plan whose top points 38° from north', 45, 38, 7],
  ['without a compass', null, 38, 0],
])("the visitor's arrow %s", (_, heading, bearing, turn) => {
  expect(arrowTurn(heading, bearing)).toBe(turn)
})
