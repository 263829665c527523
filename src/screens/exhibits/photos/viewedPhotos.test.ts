/*
 * Checks the order of the photos and the pairing with captions.
 */
import { expect, test } from 'vitest'
import { viewedPhotos } from './viewedPhotos'

test('the tapped photo comes first, and each keeps its own caption', () => {
  const photos = ['a', 'b', 'twice', 'twice', 'e', 'f']
  // The sixth photo has no entry; that, blanks and the text 'null' all give null.
  const captions = ['of a', 'null', 'of twice', ' ', '']
  expect(viewedPhotos(photos, 2, captions)).toEqual([
    { name: 'twice', caption: 'of twice' },
    { name: 'a', caption: 'of a' },
    { name: 'b', caption: null },
    { name: 'twice', caption: null },
    { name: 'e', caption: null },
    { name: 'f', caption: null },
  ])
  // Index 7 matches no photo, so none moves forward and none is lost.
  const names = viewedPhotos(['a', 'b'], 7).map(({ name }) => name)
  expect(names).toEqual(['a', 'b'])
})
