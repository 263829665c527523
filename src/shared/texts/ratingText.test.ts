/*
 * Checks that ratings get one decimal, a count of "null" is dropped, and zero or missing ratings
 * give no text.
 */
import { expect, test } from 'vitest'
import { ratingText } from './ratingText'

test.each([
  ['3.66', '3', '3.7 (3)'],
  [4, 12, '4.0 (12)'],
  ['4.0', 'null', '4.0'],
  ['0', '0', ''],
  ['0.0', '0', ''],
  ['null', 'null', ''],
  [null, null, ''],
])('a rating of %s by %s reads "%s"', (rating, count, text) => {
  expect(ratingText(rating, count)).toBe(text)
})
