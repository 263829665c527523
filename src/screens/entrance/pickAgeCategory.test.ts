/*
 * Checks that the visitor's own category decides the order of preference: category 1 offered [3,
 * 2] gets 2, not the first offered.
 */
import { expect, test } from 'vitest'
import { pickAgeCategory } from './pickAgeCategory'

test.each<[number, number[], number | null]>([
  [1, [3, 2], 2],
  [1, [3], 3],
  [2, [1, 3], 3],
  [2, [1], 1],
  [3, [1, 2], 2],
  [3, [1], 1],
  [3, [], null],
  [Number.NaN, [1, 2, 3], null],
])('a visitor of the category %d gets, of %j, %s', (own, offered, picked) => {
  expect(pickAgeCategory(own, offered)).toBe(picked)
})
