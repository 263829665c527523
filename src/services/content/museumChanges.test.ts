/*
 * Feeds change records to `applyMuseumChanges` and reads back what became of the rows, the
 * favourites and the files. Each test opens an offline visit, puts rows into the tables, applies
 * its changes and compares. Being offline keeps files that arrive in the background out of the
 * results.
 */
import { expect, test, vi } from 'vitest'
import { freshApp } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { applyMuseumChanges, type MuseumChanges } from './museumChanges'

/** Each list of the server with its table, and a text that its rows have. */
const lists = [
  ['Exhibits', 'Exhibits', 'code'],
  ['MuseumPhotos', 'Museumphotos', 'name'],
  ['EDescriptions', 'EDescriptions', 'name'],
  ['EPCaptions', 'EPCaptions', 'caption'],
  ['EAudios', 'EAudios', 'name'],
  ['EPhotos', 'Ephotos', 'name'],
  ['Tours', 'Tours', 'code'],
  ['Rooms', 'Rooms', 'name'],
  ['RoomExhibits', 'RoomExhibits', 'language'],
  ['TourExhibits', 'TourExhibits', 'language'],
  ['TDescriptions', 'TDescriptions', 'name'],
  ['TAudios', 'TourAudios', 'name'],
  ['Images', 'Images', 'name'],
] as const

/**
 * Fills the lists that a test doesn't name with empty ones, which are skipped when the changes are
 * applied. The given lists are spread last, so they win.
 */
const changesOf = (changes: Partial<MuseumChanges>) =>
  ({ ...Object.fromEntries(lists.map(([list]) => [list, []])), ...changes }) as MuseumChanges

/** A visitor of museum 7, offline, so that the background downloads don't start. */
async function startVisit() {
  const phone = await freshApp({ mobileAccess: 'Public', museum: '7', language: 'en' })
  phone.connect('none')
  return phone
}

test('each of the thirteen lists creates, changes and deletes rows of its table', async () => {
  await startVisit()
  for (const [, table, column] of lists) {
    // Row 3 occurs in no change and must come through untouched.
    await put(table, { id: 1, [column]: 'to go' }, { id: 2, [column]: 'old' }, { id: 3, [column]: 'kept' })
  }
  // A `deletedAt` of null means that the record is alive, so 4 is created. The deletion of 5,
  // which was never stored, must neither fail nor leave a row.
  const changes = lists.map(([list, , column]) => [
    list,
    [
      { id: 4, [column]: 'created', deletedAt: null },
      { id: 2, [column]: 'changed' },
      { id: 1, [column]: 'to go', deletedAt: '2024-05-01T10:00:00.000Z' },
      { id: 5, [column]: 'never here', deletedAt: '2024-05-01T10:00:00.000Z' },
    ],
  ])
  expect(await applyMuseumChanges(Object.fromEntries(changes))).toBe(true)
  for (const [, table, column] of lists) {
    expect(await rowsOf(table, `id, ${column} AS text`), table).toEqual([
      { id: 2, text: 'changed' },
      { id: 3, text: 'kept' },
      { id: 4, text: 'created' },
    ])
  }
})

test('what is deleted leaves the favourites too', async () => {
  await startVisit()
  await put('FavoritesExhibits', { exhibitId: 1 }, { exhibitId: 2 })
  await put('FavoritesTours', { tourId: 1 }, { tourId: 2 })
  // Both records reach each list, but only 1 is deleted: a mere change, as of 2, must not cost the
  // visitor a favourite.
  const changes = [{ id: 1, deletedAt: '2024-05-01' }, { id: 2 }]
  await applyMuseumChanges(changesOf({ Exhibits: changes, Tours: changes }))
  expect(await rowsOf('FavoritesExhibits', 'exhibitId')).toEqual([{ exhibitId: 2 }])
  expect(await rowsOf('FavoritesTours', 'tourId')).toEqual([{ tourId: 2 }])
})

test('a file goes with the last row that names it', async () => {
  const { files } = await startVisit()
  const names = ['gone.jpg', 'thumbnail_gone.jpg', 'replaced.jpg', 'shared.jpg', 'private.jpg', 'kept.jpg']
  for (const name of names) await files.write(`/media/${name}`, new Uint8Array(1))
  const paths = ['gone.jpg', 'replaced.jpg', 'shared.jpg', 'private.jpg', 'kept.jpg']
  await put(
    'Ephotos',
    ...paths.map((path, place) => ({ id: place + 1, museumId: 7, path, hasBeenSaved: 'yes' })),
  )
  // These two rows in other tables still name a file whose `Ephotos` row is about to go, so the
  // file must stay.
  await put('Museumphotos', { id: 1, path: 'shared.jpg' })
  await put('PrivateEphotos', { id: 1, path: 'private.jpg' })

  const deletedAt = '2024-05-01'
  // Record 2 swaps replaced.jpg for new.jpg, which leaves the old file without a row. Record 5
  // repeats its path, so its file is looked at but is still in use.
  const EPhotos = [
    { id: 1, path: 'gone.jpg', deletedAt },
    { id: 2, path: 'new.jpg' },
    { id: 3, path: 'shared.jpg', deletedAt },
    { id: 4, path: 'private.jpg', deletedAt },
    { id: 5, path: 'kept.jpg' },
  ]
  await applyMuseumChanges(changesOf({ EPhotos }))
  expect([...files.contents.keys()]).toEqual(['/media/shared.jpg', '/media/private.jpg', '/media/kept.jpg'])
  // A new path resets the mark to "no", because its file has yet to come; an unchanged path keeps
  // its "yes".
  expect(await rowsOf('Ephotos', 'path, hasBeenSaved')).toEqual([
    { path: 'new.jpg', hasBeenSaved: 'no' },
    { path: 'kept.jpg', hasBeenSaved: 'yes' },
  ])
})

test('a change that can not be read is told, and keeps none of the others', async () => {
  await startVisit()
  const report = vi.spyOn(console, 'error').mockReturnValue()
  const changes = changesOf({ Exhibits: [{ id: 1 }, { id: 'first' }], Rooms: [{ id: 1 }] })
  // Still true: an unreadable record is left out, and only a list that the database refuses makes
  // the answer false.
  expect(await applyMuseumChanges(changes)).toBe(true)
  // Unreadable records are gathered over all lists and reported together after the last one.
  expect(report).toHaveBeenCalledOnce()
  expect(await rowsOf('Exhibits', 'id')).toEqual([{ id: 1 }])
  expect(await rowsOf('Rooms', 'id')).toEqual([{ id: 1 }])
})
