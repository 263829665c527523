/*
 * Downloads a city tour and a museum into a fresh app, deletes the tour, and counts the files and
 * rows that are left. The second case adds a museum with the tour's own id, whose content must
 * survive.
 */
import { expect, test } from 'vitest'
import { freshApp, type Phone } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { deleteAllCityTourData } from './deleteCityTourData'

const tables = ['Exhibits', 'EDescriptions', 'Ephotos', 'EAudios', 'TDescriptions', 'TourAudios']

/** A museum, or a city tour with one stop, whose rows and files have this id. */
async function download(id: number, isCityTour: 'cityTour' | null) {
  // Reads the shared `phone`, so `freshApp` has to run before the first download.
  const { files } = phone
  await put('SyncedMuseums', { museumId: id, isCityTour })
  await put('Exhibits', { id, museumId: id })
  await put('EDescriptions', { id, exhibitId: id, museumId: id })
  await put('Ephotos', { id, exhibitId: id, museumId: id, path: `${id}.jpg` })
  await put('EAudios', { id, exhibitId: id, exhibitDescriptionId: id, museumId: id, path: `stop${id}.mp3` })
  await put('TDescriptions', { id, tourId: id, museumId: id })
  await put('TourAudios', { id, tourId: id, path: `tour${id}.mp3` })
  for (const name of [`${id}.jpg`, `thumbnail_${id}.jpg`, `stop${id}.mp3`, `tour${id}.mp3`]) {
    await files.write(`/media/${name}`, new Uint8Array())
  }
}

let phone: Phone

// Each download writes four files and one row per table. Without a namesake only museum 2 is left:
// 4 files, 4 / 4 = 1 row. With one, both downloads stay: 8 files, 2 rows.
test.each([
  ['with its files and rows', null, 4],
  ['but not the museum with the same id', 1, 8],
])('a city tour goes, %s', async (_, sameMuseum, files) => {
  phone = await freshApp({ mobileAccess: 'Public' })
  await download(1, 'cityTour')
  await download(2, null)
  if (sameMuseum) await put('SyncedMuseums', { museumId: sameMuseum, isCityTour: null })

  await deleteAllCityTourData(1)
  expect(phone.files.contents.size).toBe(files)
  for (const table of tables) expect(await rowsOf(table, 'id')).toHaveLength(files / 4)
  expect(await rowsOf('SyncedMuseums', 'isCityTour')).not.toContainEqual({ isCityTour: 'cityTour' })
})
