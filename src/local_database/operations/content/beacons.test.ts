/*
 * Checks the two operations that delete stored beacons: replacing those of the open museum, and
 * clearing those of museums outside the public catalogue. Both must leave other museums' beacons
 * alone.
 */
import { expect, test } from 'vitest'
import { StoredBeaconClass } from '../../../models/museums/StoredBeaconClass'
import { freshApp } from '../../../testing/freshApp'
import { put, rowsOf } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

function beacon(id: number, museumId: number) {
  const place = { accuracy: 2, latitude: 40.5, longitude: 22.9, floor: 0 }
  return StoredBeaconClass.fromJson({ id, museumId, UUID: 'A1', txPower: -59, limitRssi: -80, ...place })
}

test('the open museum’s beacons are replaced, and a stored one of another museum stays', async () => {
  await freshApp({ museum: '7' })
  await db.replaceMuseumBeacons([beacon(1, 7), beacon(2, 8)])
  // Beacon 1 is deleted with the open museum's old ones and 3 is added. The sent beacon 2 meets an
  // id that museum 8 already holds, and the stored row wins.
  await db.replaceMuseumBeacons([beacon(3, 7), beacon(2, 7)])
  expect(await rowsOf('Beacons', 'id, museumId, UUID, txPower')).toEqual([
    { id: 2, museumId: 8, UUID: 'A1', txPower: -59 },
    { id: 3, museumId: 7, UUID: 'A1', txPower: -59 },
  ])
})

// With an empty catalogue, NOT IN would be true for every beacon; the EXISTS condition keeps them
// from all being deleted.
test.each([
  ['go when the public catalogue lacks it', [{ id: 7 }], [{ museumId: 7 }]],
  ['stay while there is no catalogue', [], [{ museumId: 7 }, { museumId: 8 }]],
])('beacons of a museum %s', async (_, museums, expected) => {
  await freshApp()
  await put('Museums', ...museums)
  await put('Beacons', { museumId: 7 }, { museumId: 8 })
  await db.deleteBeaconsFromPrivateMuseums()
  expect(await rowsOf('Beacons', 'museumId')).toEqual(expected)
})
