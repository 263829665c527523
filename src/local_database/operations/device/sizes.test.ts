/*
 * Checks the byte estimate against rows put into a fresh database, then the shortening in
 * `rowText` on its own.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { rowText, sizes } from './sizes'

test('a museum without rows takes two bytes, one with a tour the bytes of its values', async () => {
  await freshApp()
  expect(await sizes.getSizeOfTours(3)).toBe(2)
  await put('Tours', {
    id: 7,
    code: 'T1',
    museumId: 3,
    rating: 4.5,
    countOfRatings: 2,
    estimatedtime: '60',
    createdAt: 1,
    updatedAt: 1,
  })
  expect(await sizes.getSizeOfTours('3')).toBe('[(7, T1, 3, 4.5, 2, 60, 1, 1, null, null)]'.length)
  await put('Exhibits', { id: 1, accuracy: 4, name: 'Αγγείο', museumId: 3 })
  // Accuracy 4 counts as 4.0, and the Greek name takes more bytes than characters, hence the
  // encoder.
  const row = `(1, 4.0, null, Αγγείο, ${Array(6).fill('null').join(', ')}, ..., null, null)`
  expect(await sizes.getSizeOfExhibits(3)).toBe(new TextEncoder().encode(`[${row}]`).length)
})

/**
 * At 90 characters this value alone passes the limit of 80, yet the first three and last two
 * values stay, so of six only the fourth gives way.
 */
const long = 'x'.repeat(90)
test.each([
  [['1', long, 'c', 'd'], `(1, ${long}, c, d)`],
  [['1', long, 'c', 'd', 'e'], `(1, ${long}, c, d, e)`],
  [['1', 'name', long, 'd', 'e', 'f'], `(1, name, ${long}, ..., e, f)`],
  [['1', '2', '3', '4', '5', long], `(1, 2, 3, ..., 5, ${long})`],
])('a long row keeps its ends: %j', (values, text) => expect(rowText(values)).toBe(text))
