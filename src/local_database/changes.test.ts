/*
 * Checks what a change list from the server leaves in the tables. Each test starts the app afresh
 * with a selection, puts rows straight into a table, applies a list and reads the rows back. The
 * cases in `updates` follow a single row through an update; the later tests cover a mixed list and
 * one that may only create.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../testing/freshApp'
import { put, rowsOf } from '../testing/testDatabase'
import { applyChanges } from './changes'

const open = { mobileAccess: 'Public', museum: '7' }

/** What each table keeps of a stored row when the server sends it anew. */
const updates = [
  [
    'Exhibits',
    { hasBeenSeen: 1, name: 'Old' },
    { name: 'New', hasBeenSeen: 0 },
    { hasBeenSeen: 1, name: 'New' },
  ],
  ['Exhibits', { floorId: 2 }, {}, { floorId: null }],
  [
    'EAudios',
    { path: 'a.mp3', hasBeenSaved: 'yes' },
    { path: 'a.mp3', museumId: 9 },
    { hasBeenSaved: 'yes', museumId: 7 },
  ],
  [
    'Ephotos',
    { path: 'a.jpg', hasBeenSaved: 'yes' },
    { path: 'b.jpg' },
    { path: 'b.jpg', hasBeenSaved: 'no' },
  ],
  [
    'Images',
    { path: 'a.png', hasBeenSaved: 'yes' },
    { path: 'a.png', hasBeenSaved: 'no' },
    { hasBeenSaved: 'yes' },
  ],
  [
    'TourAudios',
    { path: 'a.mp3', hasBeenSaved: 'no' },
    { path: 'a.mp3', hasBeenSaved: 'yes' },
    { hasBeenSaved: 'no' },
  ],
  ['TDescriptions', { museumId: 7, name: 'Old' }, { name: 'New' }, { museumId: 7, name: 'New' }],
] as const

// Both sides have id 5, so the update is what runs. Only the columns named in `expected` are
// compared.
test.each(updates)('%s: %j, sent as %j, becomes %j', async (name, stored, sent, expected) => {
  await freshApp(open)
  await put(name, { id: 5, ...stored })
  await applyChanges(name, [{ id: 5, ...sent }])
  expect(await rowsOf(name)).toMatchObject([{ id: 5, ...expected }])
})

test('a change list is applied whole: deletions first, a bad record left out', async () => {
  await freshApp(open)
  await put(
    'EAudios',
    { id: 1, museumId: 7, path: 'a.mp3' },
    { id: 2, museumId: 7, path: 'b.mp3' },
    { id: 6, museumId: 7, path: 'c.mp3' },
  )
  // Row 1 is deleted first, though it comes last, which frees `a.mp3` for record 3. Record 4 is
  // steered to the id of row 2, where the update's condition `id = 4` fails, so nothing changes.
  // Record 6 finds its own row before any path is looked up, so it may take `b.mp3`.
  const failures = await applyChanges('EAudios', [
    { id: 3, path: 'a.mp3', hasBeenSaved: 'yes' },
    { id: 4, path: 'b.mp3', name: 'Again' },
    { id: 5, path: 12 },
    { path: 'without an id.mp3' },
    { id: 6, path: 'b.mp3', name: 'Changed' },
    { id: 1, path: 'a.mp3', deletedAt: '2024-05-01' },
  ])
  // The numeric path and the missing id. Record 4 is no failure: it was readable.
  expect(failures).toHaveLength(2)
  // The fourth record is left out: another row of the museum has its path.
  expect(await rowsOf('EAudios', 'id, path, name, hasBeenSaved')).toEqual([
    { id: 2, path: 'b.mp3', name: null, hasBeenSaved: null },
    { id: 3, path: 'a.mp3', name: null, hasBeenSaved: 'no' },
    { id: 6, path: 'b.mp3', name: 'Changed', hasBeenSaved: 'no' },
  ])
})

test('without updates a change list leaves stored rows as they are', async () => {
  await freshApp({ museum: '7', mobileAccess: 'Private' })
  // In private mode `TourExhibits` stands for this table, so the stored row goes in under the
  // private name.
  await put('PrivateTourExhibits', { id: 1, rowindex: 1 })
  await applyChanges(
    'TourExhibits',
    [
      { id: 1, rowindex: 5 },
      { id: 2, rowindex: 2 },
    ],
    { createsOnly: true },
  )
  expect(await rowsOf('PrivateTourExhibits', 'id, rowindex')).toEqual([
    { id: 1, rowindex: 1 },
    { id: 2, rowindex: 2 },
  ])
})
