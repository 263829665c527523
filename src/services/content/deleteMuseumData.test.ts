/*
 * Fills the tables of both kinds of account with museums, deletes museum 1, and compares the files
 * and rows that remain. Museum 2 shows that nothing of a neighbour is lost, and a file system that
 * refuses to delete shows what state an interrupted deletion leaves.
 */
import { expect, test } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { SqlRow } from '../../platform/platform'
import { freshApp } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { deleteAllMuseumData } from './deleteMuseumData'

const content = [
  'Exhibits',
  'EDescriptions',
  'Ephotos',
  'EAudios',
  'Images',
  'Tours',
  'TDescriptions',
  'Rooms',
  'EPCaptions',
  'HashTags',
  'HashTagsExhibits',
]

/** A museum whose rows and files have this id, in the tables of one kind of account. */
async function store(id: number, prefix: '' | 'Private', files: string[]) {
  // The prefix and id keep the names apart: museum 1 has '1photo.jpg' for one kind of account and
  // 'Private1photo.jpg' for the other.
  const names = ['photo.jpg', 'plan.png', 'exhibit.mp3', 'tour.mp3'].map(name => `${prefix}${id}${name}`)
  const [photo, plan, exhibit, tour] = names
  const own: SqlRow = { id, museumId: id }
  const saved = { ...own, hasBeenSaved: 'yes' }
  const rows: Record<string, SqlRow> = {
    Exhibits: own,
    Tours: own,
    Rooms: own,
    EPCaptions: own,
    HashTags: own,
    HashTagsExhibits: own,
    RoomExhibits: { id, roomId: id },
    EDescriptions: { ...own, exhibitId: id },
    TDescriptions: { ...own, tourId: id },
    TourExhibits: { id, toursId: id },
    Ephotos: { ...saved, exhibitId: id, path: photo },
    Images: { ...saved, path: plan },
    EAudios: { ...saved, exhibitDescriptionId: id, path: exhibit },
    TourAudios: { id, tourId: id, path: tour, hasBeenSaved: 'yes' },
  }
  for (const [table, row] of Object.entries(rows)) await put(`${prefix}${table}`, row)
  // Only collects the names, with the photo's thumbnail, for the caller to write the files or to
  // compare them later.
  files.push(...names, `thumbnail_${photo}`)
}

test('a museum goes with all that only it has, for every account', async () => {
  const { files } = await freshApp({ mobileAccess: 'Public' })
  const names: string[] = ['shared.jpg', 'first.jpg', 'second.jpg', 'no text.jpg']
  await store(1, '', names)
  await store(1, 'Private', names)
  const others: string[] = []
  await store(2, '', others)
  for (const name of [...names, ...others]) await files.write(`/media/${name}`, new Uint8Array(1))
  // Photos that are special cases: 'shared.jpg' is also named by museum 2, 'first.jpg' is also the
  // museum's first catalogue photo, and 'no text.jpg' belongs to exhibit 9, which has no
  // description.
  await put(
    'Ephotos',
    { id: 11, museumId: 1, path: 'shared.jpg' },
    { id: 12, museumId: 1, exhibitId: 9, path: 'no text.jpg' },
    { id: 13, museumId: 1, path: 'first.jpg' },
    { id: 14, museumId: 2, path: 'shared.jpg' },
  )
  await put(
    'Museumphotos',
    { id: 1, museumId: 1, path: 'first.jpg' },
    { id: 2, museumId: 1, path: 'second.jpg' },
  )
  for (const museumId of [1, 2]) {
    await put('SyncedMuseums', { museumId, language: 'en' }, { museumId, language: 'de' })
    await put('Beacons', { museumId })
    await put('FavoritesExhibits', { museumId, exhibitId: museumId })
    await put('FavoritesTours', { museumId, tourId: museumId })
  }
  expect(await SQLiteProvider.db.getFilesOfMuseum(1)).toHaveLength(7)

  await deleteAllMuseumData(1)
  // The two extra files stay because a remaining row still names each: 'shared.jpg' in museum 2's
  // photos, 'first.jpg' in `Museumphotos`.
  expect([...files.contents.keys()].sort()).toEqual(
    ['first.jpg', 'shared.jpg', ...others].map(name => `/media/${name}`).sort(),
  )
  const left = { museumId: 2 }
  for (const table of content) {
    // A set, since a table can hold several rows of museum 2: `Ephotos` has its own photo and the
    // shared one.
    expect(new Set((await rowsOf(table, 'museumId')).map(row => row.museumId)), table).toEqual(new Set([2]))
    expect(await rowsOf(`Private${table}`), table).toEqual([])
  }
  for (const table of ['Beacons', 'FavoritesExhibits', 'FavoritesTours']) {
    expect(await rowsOf(table, 'museumId')).toEqual([left])
  }
  // These rows were stored without a `museumId`, so they are told apart by their own id.
  for (const table of ['RoomExhibits', 'TourExhibits', 'TourAudios'])
    expect(await rowsOf(table, 'id')).toEqual([{ id: 2 }])
  expect(await rowsOf('SyncedMuseums', 'museumId')).toEqual([left, left])
  expect(await rowsOf('Museumphotos', 'path')).toEqual([{ path: 'first.jpg' }])
})

test('after a deletion that fails, no file seems to be there that is gone', async () => {
  const { files } = await freshApp({ mobileAccess: 'Public' })
  const names: string[] = []
  await store(1, '', names)
  await put('SyncedMuseums', { museumId: 1 })
  // Makes every file deletion fail, so the step that deletes the rows is never reached.
  files.delete = async () => {
    throw new Error('The phone refuses')
  }
  await expect(deleteAllMuseumData(1)).rejects.toThrow('refuses')
  // The photo's row is still there but already counts as not saved, so it can be fetched again.
  // The museum stays in the register.
  expect(await rowsOf('Ephotos', 'hasBeenSaved')).toEqual([{ hasBeenSaved: 'no' }])
  expect(await rowsOf('SyncedMuseums', 'museumId')).toEqual([{ museumId: 1 }])
})
