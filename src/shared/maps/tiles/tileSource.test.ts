/*
 * Checks the address and attribution for each style, with and without a token.
 */
import { expect, test } from 'vitest'
import { tileSource } from './tileSource'

const settings = {
  street: 'https://{s}.streets.example/{z}/{x}/{y}.png',
  streetAttribution: 'Streets',
  satellite: 'https://styles.example/satellite/{z}/{x}/{y}',
  dark: 'https://styles.example/{z}/{x}/{y}?style=dark',
  styledAttribution: 'Styles',
}
/**
 * What `{s}` turns into, expected also where a styled map falls back to the streets.
 */
const streets = 'https://{a-c}.streets.example/{z}/{x}/{y}.png'

// The satellite address has no query yet, so its token follows a `?`; the dark one has, so it
// takes an `&`.
test.each([
  ['satellite', 'a&b', 'https://styles.example/satellite/{z}/{x}/{y}?access_token=a%26b', 'Styles'],
  ['dark', 'key', 'https://styles.example/{z}/{x}/{y}?style=dark&access_token=key', 'Styles'],
  ['street', 'key', streets, 'Streets'],
  ['satellite', '', streets, 'Streets'],
  ['dark', '', streets, 'Streets'],
] as const)('the %s style with the token "%s"', (style, styledToken, url, attribution) => {
  expect(tileSource(style, { ...settings, styledToken })).toEqual({ url, attribution })
})
