/*
 * Runs the purges of a museum's content against a fresh database that holds rows of museums 7 and
 * 8, once with public and once with private access. Each purge must delete museum 7's one row from
 * the table that the access calls for, and leave museum 8's row and the other twin as they were. A
 * second test covers the deletion of a single photo.
 */
import { expect, test } from 'vitest'
import type { SqlRow } from '../../platform/platform'
import { freshApp } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { SQLiteProvider } from '../SQLiteProvider'

const { db } = SQLiteProvider

/** In the order in which a museum is deleted: some rows are found through others, which go later. */
const purges = [
  ['TourAudios', db.deleteAllFromTourAudios],
  ['TourExhibits', db.deleteAllFromTourExhibits],
  ['Tours', db.deleteAllFromTours],
  ['EPCaptions', db.deleteAllFromEPCaption],
  ['HashTags', db.deleteAllFromHashTags],
  ['HashTagsExhibits', db.deleteAllFromHashTagsExhibits],
  ['Ephotos', db.deleteAllFromEPhotos],
  ['EAudios', db.deleteAllFromEAudios],
  ['Beacons', db.deleteAllFromBeacons],
  ['Images', db.deleteAllFromImages],
  ['Exhibits', db.deleteAllFromExhibits],
  ['EDescriptions', db.deleteAllFromEDescriptions],
  ['TDescriptions', db.deleteAllFromTDescriptions],
  ['RoomExhibits', db.deleteAllFromRoomExhibits],
  ['Rooms', db.deleteAllFromRooms],
] as const
/**
 * These purges are bound to `publicTable`, so with private access it is still the public row that
 * goes.
 */
const alwaysPublic: readonly string[] = ['Beacons', 'RoomExhibits', 'Rooms']

test.each(['Public', 'Private'])('%s access: of two museums, one goes', async mobileAccess => {
  await freshApp({ mobileAccess })
  const columns = (table: string, museum: number): SqlRow => {
    // The room's id equals the museum's, so that `roomId` 7 in `RoomExhibits` leads through
    // `Rooms` to museum 7.
    if (table === 'Rooms') return { id: museum, museumId: museum }
    if (table === 'RoomExhibits') return { roomId: museum }
    if (table === 'TourAudios') return { tourId: museum }
    if (table === 'TourExhibits') return { toursId: museum }
    if (table === 'TDescriptions') return { tourId: museum, museumId: museum }
    return { museumId: museum }
  }
  // Every table is filled before the first purge, because a linked row is found only while the row
  // it is found through exists.
  for (const [table] of purges) {
    for (const name of table === 'Beacons' ? [table] : [table, `Private${table}`]) {
      await put(name, columns(table, 7), columns(table, 8))
    }
  }
  for (const [table, purge] of purges) {
    const own = mobileAccess === 'Public' || alwaysPublic.includes(table) ? table : `Private${table}`
    expect(await purge('7'), table).toBe(1)
    expect(await rowsOf(own), table).toMatchObject([columns(table, 8)])
    if (table !== 'Beacons') {
      // The twin that is not in use keeps the rows of both museums.
      expect(await rowsOf(own === table ? `Private${table}` : table), table).toHaveLength(2)
    }
  }
})

test('one photo of a museum is deleted', async () => {
  await freshApp()
  await put('Museumphotos', { id: 1, museumId: 7 }, { id: 2, museumId: 7 })
  // Photo 1 belongs to museum 7, so asking for it under museum 8 deletes nothing.
  expect(await db.deleteMuseumPhotosExceptOne(8, 1)).toBe(0)
  expect(await db.deleteMuseumPhotosExceptOne(7, 1)).toBe(1)
  expect(await rowsOf('Museumphotos', 'id')).toEqual([{ id: 2 }])
})
