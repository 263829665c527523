/*
 * Tests the database as its callers meet it: opening it, choosing between public and private
 * tables, building statements, and operations that depend on the selection. Most tests start a
 * fresh app, since the connection and the selection are shared by the whole program. The last one
 * compares the operation files with `SQLiteProvider.db`, and needs no database.
 */
import { expect, test } from 'vitest'
import { platform } from '../platform/platform'
import { selection } from '../storage/selection'
import { freshApp, storeValues } from '../testing/freshApp'
import { put, rowsOf } from '../testing/testDatabase'
import { databaseTab } from './databaseTab'
import { SQLiteProvider } from './SQLiteProvider'
import { currentScope } from './scope'
import { sql } from './sql'

test('the first operations share one opening, and a failed one is tried again by the next', async () => {
  await freshApp()
  const { databases } = platform
  let openings = 0
  platform.databases = {
    // Stands in for the platform's opening: it reports a wait, fails the first time, and hands
    // over to the real one after that. A wrong state would reject with another message than "no
    // room", and so fail the test below.
    async open(fileName, wait) {
      wait?.()
      expect(databaseTab.state).toBe('waiting')
      if (++openings === 1) throw new Error('no room')
      return databases.open(fileName)
    },
  }
  await expect(rowsOf('Museums')).rejects.toThrow('no room')
  expect(databaseTab.state).toBe('open')
  // Two operations at once add one opening, not two: the count goes from 1 to 2.
  expect(await Promise.all([rowsOf('Museums'), rowsOf('Tours')])).toEqual([[], []])
  expect([openings, databaseTab.state]).toEqual([2, 'open'])
})

// Only the exact word `Public`, or no mode at all, leads to the public exhibits; a small first
// letter already counts as private. The beacons have one table for every mode.
test.each([
  ['Public', 'Exhibits', 'Beacons'],
  ['public', 'PrivateExhibits', 'Beacons'],
  ['Private', 'PrivateExhibits', 'Beacons'],
  [undefined, 'Exhibits', 'Beacons'],
])('for the access mode %s the exhibits are in %s', async (mobileAccess, exhibits, beacons) => {
  await freshApp(mobileAccess === undefined ? {} : { mobileAccess })
  const { table } = currentScope()
  expect([table('Exhibits').name, table('Beacons').name]).toEqual([exhibits, beacons])
})

test('a value never becomes part of a statement', () => {
  // A piece put into another statement brings its values along, in the order of their question
  // marks.
  const condition = sql`AND name = ${"'; DROP TABLE Museums"}`
  expect(sql`SELECT * FROM t WHERE id = ${7} ${condition} LIMIT ${1}`).toEqual({
    sql: 'SELECT * FROM t WHERE id = ? AND name = ? LIMIT ?',
    values: [7, "'; DROP TABLE Museums", 1],
  })
})

test('the exhibit list follows the museum, the language and the account at once', async () => {
  const phone = await freshApp({
    mobileAccess: 'Public',
    museum: '7',
    language: 'en',
    agecategoryid: '2',
    tour: '3',
  })
  // The row indexes run against the ids, so a list in id order would fail.
  await put(
    'Exhibits',
    { id: 1, rowindex: 2, latitude: 40, museumId: 7 },
    { id: 2, rowindex: 1, museumId: 7 },
  )
  const described = { museumId: 7, visitorAgeCategoriesId: 2 }
  await put(
    'EDescriptions',
    { id: 11, exhibitId: 1, language: 'en', name: 'Vase', ...described },
    { id: 12, exhibitId: 1, language: 'gr', name: 'Αγγείο', ...described },
    { id: 21, exhibitId: 2, language: 'en', name: 'Coin', ...described },
  )
  await put(
    'TourExhibits',
    { toursId: 3, exhibitsId: 1, language: 'en' },
    { toursId: 3, exhibitsId: 1, language: 'gr' },
  )

  const names = async () => (await SQLiteProvider.db.getExhibitsFromEdesc()).map(({ name }) => name)
  expect(await names()).toEqual(['Coin', 'Vase'])
  // The tour names the exhibit once for each language, and only the row in the selected one
  // counts. The number 40 is read as the text `40.0`.
  expect(await SQLiteProvider.db.getListOfTourExhibitsIds()).toMatchObject([
    { exhibitId: '1', latitude: '40.0', floorId: null },
  ])
  // The coin has no Greek description, so it drops out of the list.
  await selection.set({ language: 'gr' })
  expect(await names()).toEqual(['Αγγείο'])
  // The private tables are empty here, and the public rows must not show through.
  await storeValues(phone, { mobileAccess: 'Private' })
  expect(await names()).toEqual([])
})

test('two taps on the heart at once make one favourite', async () => {
  await freshApp()
  const { db } = SQLiteProvider
  // The language differs, but the exhibit is the same, so the second call adds no row and answers
  // null.
  const ids = await Promise.all([db.createFavExhibit('en', '7', '1'), db.createFavExhibit('gr', '7', '1')])
  expect(ids).toEqual([1, null])
  expect([await db.isFavorite('1'), await db.isFavorite(2)]).toEqual([true, false])
})

test('every operation has a name of its own', async () => {
  // Finds the operation files by pattern, so a new one is checked without being listed here.
  const groups = import.meta.glob<Record<string, object>>(
    ['./operations/**/*.ts', '!./operations/**/*.test.ts'],
    {
      eager: true,
    },
  )
  const names = Object.values(groups)
    .flatMap(exported => Object.values(exported))
    .filter(exported => typeof exported === 'object')
    .flatMap(group => Object.keys(group))
  // The groups are spread into one object, where a repeated name would silently replace the
  // earlier operation. A name is a repeat when its first place in the list is not its own.
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([])
  expect(names.filter(name => !(name in SQLiteProvider.db))).toEqual([])
})
