import { expect, test } from 'vitest'
import { arrowTurn } from './arrowTurn'

test.each([
  ['upright', 45, 0, false, 45],
  ['turned, just below east', 89, 0, true, 179],
  ['turned, just above east', 91, 0, true, 181],
  ['on a plan whose top points 38° from north', 45, 38, false, 7],
  ['turned, on that plan', 45, 38, true, 97],
  ['without a compass', null, 38, true, 0],
])("the visitor's arrow %s", (_, heading, bearing, isLandscape, turn) => {
  expect(arrowTurn(heading, bearing, isLandscape)).toBe(turn)
})
