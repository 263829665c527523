/*
 * Checks that empty paragraphs, spaces and breaks count as blank, but letters and pictures don't.
 */
import { expect, test } from 'vitest'
import { isBlankHtml } from './isBlankHtml'

test.each([
  [null, true],
  ['<p> </p>', true],
  ['<p>&nbsp;<br></p>\n', true],
  ['<p>a</p>', false],
  ['<p><img src="plan.png"></p>', false],
])('%j is blank: %s', (html, isBlank) => {
  expect(isBlankHtml(html)).toBe(isBlank)
})
