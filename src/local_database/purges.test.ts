/*
 * Tests which rows and files a purge may take when other content shares them. A city tour's public
 * rows depend on the register, a private photo's file on whether another table names it, and the
 * private purges together must empty every private twin without touching public rows.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../testing/freshApp'
import { put, rowsOf } from '../testing/testDatabase'
import { privatePurges } from './operations/device/privatePurges'
import { SQLiteProvider } from './SQLiteProvider'
import { allTables } from './schema/upgrade'

// Each entry of the list becomes a register row with that `isCityTour` value; null stands for the
// museum itself and protects the public exhibit.
test.each([
  ['goes when the register has only the city tour', ['cityTour'], 0],
  ['stays when it is a downloaded museum too, but for the private twins', ['cityTour', null], 1],
])("a city tour's content %s", async (_, register, kept) => {
  await freshApp()
  await put('SyncedMuseums', ...register.map(isCityTour => ({ museumId: 7, isCityTour })))
  await put('Exhibits', { id: 1, museumId: 7 })
  await put('PrivateExhibits', { id: 1, museumId: 7 })
  await SQLiteProvider.db.deleteCityTourRows(7)
  expect(await rowsOf('Exhibits')).toHaveLength(kept)
  expect(await rowsOf('PrivateExhibits')).toEqual([])
})

test('private photos go with their files, but for files that other content names', async () => {
  const { files } = await freshApp()
  const bytes = new Uint8Array()
  for (const name of [
    'own.jpg',
    'thumbnail_own.jpg',
    'shared.jpg',
    'thumbnail_shared.jpg',
    'plan.png',
    'museum.jpg',
  ]) {
    await files.write(`/media/${name}`, bytes)
  }
  await files.write('/secret', bytes)
  // The last three must do no harm: a path that leads out of the media folder, one without a file,
  // and none at all.
  const paths = ['own.jpg', 'shared.jpg', 'plan.png', 'museum.jpg', '../secret', 'missing.jpg', null]
  await put('PrivateEphotos', ...paths.map(path => ({ path })))
  // One other table each names `shared.jpg`, `plan.png` and `museum.jpg`, so of the media files
  // only `own.jpg` and its thumbnail may go.
  await put('Ephotos', { path: 'shared.jpg', hasBeenSaved: 'no' })
  await put('Images', { path: 'plan.png' })
  await put('PrivateMuseumphotos', { path: 'museum.jpg' })

  await SQLiteProvider.db.deleteAllPrivateEphotos()
  expect([...files.contents.keys()].sort()).toEqual([
    '/media/museum.jpg',
    '/media/plan.png',
    '/media/shared.jpg',
    '/media/thumbnail_shared.jpg',
    '/secret',
  ])
  expect(await rowsOf('PrivateEphotos')).toEqual([])
})

test('private content goes without a trace, and public content stays', async () => {
  await freshApp()
  const twins = allTables.filter(({ isPrivate }) => isPrivate)
  for (const { name } of twins) await put(name, { id: 1 })
  await put('Exhibits', { id: 1 })
  // A twin that no purge covers would keep its row and fail the check below.
  for (const purge of Object.values(privatePurges)) expect(await purge()).toBe(1)
  for (const { name } of twins) expect(await rowsOf(name), name).toEqual([])
  expect(await rowsOf('Exhibits')).toHaveLength(1)
})
