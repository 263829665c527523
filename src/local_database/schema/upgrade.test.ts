/*
 * Takes a current database apart and checks that opening it again restores it. A case drops tables
 * and columns with plain SQL and sets `user_version`; the next query through `../database` must
 * then yield the schema recorded beforehand. The lists of what a version lacks build on one
 * another, from 8 down to 5. Two further tests pin the order of the tables and the way SQLite
 * converts values by column type.
 */
import { expect, test } from 'vitest'
import { platform, type SqlConnection } from '../../platform/platform'
import { freshApp } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { closeDatabase, query } from '../database'
import { allTables } from './upgrade'

/**
 * SQLite adds `sqlite_sequence` by itself for the AUTOINCREMENT keys, so the filter keeps it out
 * of the count.
 */
const tableNames = () =>
  query({ sql: `SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'` })
const schema = async () => {
  // Sorted by name, because ADD COLUMN puts a restored column last: only its name and type can
  // match, not its place.
  const columns = await query({
    sql: `SELECT t.name AS t, c.name AS c, c.type FROM sqlite_master AS t, pragma_table_info(t.name) AS c
      WHERE t.type = 'table' ORDER BY t.name, c.name`,
  })
  return { columns, version: await query({ sql: 'PRAGMA user_version' }) }
}

test('a new database has 48 tables in their order, at version 9', async () => {
  await freshApp()
  const names = (await tableNames()).map(({ name }) => name)
  expect(names).toEqual(allTables.map(({ name }) => name))
  expect(names).toHaveLength(48)
  expect([names[0], names[1], names[27], names[47]]).toEqual([
    'Museums',
    'PrivateMuseums',
    'Beacons',
    'PrivateHashTagsExhibits',
  ])
  expect((await schema()).version).toEqual([{ user_version: 9 }])
})

// REAL turns '4' into 4.0, while an INTEGER column keeps the text 'null', which is no number.
// `zipCode` has no type and stays text.
test('columns keep what their type asks for', async () => {
  await freshApp()
  await put('Museums', { id: '12', rating: '4', countOfRatings: 'null', zipCode: '54622', floor: '2' })
  await put('SyncedMuseums', { lastSync: '2024-05-01 10:00:00' })
  expect(await rowsOf('Museums', 'id, typeof(rating) AS rating, countOfRatings, zipCode, floor')).toEqual([
    { id: 12, rating: 'real', countOfRatings: 'null', zipCode: '54622', floor: 2 },
  ])
  expect(await rowsOf('SyncedMuseums', 'lastSync')).toEqual([{ lastSync: '2024-05-01 10:00:00' }])
})

const lackedBy8 = ['author', 'exhibitsAmount', 'description', 'estimatedtime', 'rating'].map(
  column => `ALTER TABLE FavoritesTours DROP COLUMN ${column}`,
)
/**
 * Places 42 to 47 are EPCaptions, HashTags and HashTagsExhibits with their twins, so a table added
 * before them shifts this slice.
 */
const lackedBy7 = [...lackedBy8, ...allTables.slice(42).map(({ name }) => `DROP TABLE ${name}`)]
const lackedBy6 = [
  ...lackedBy7,
  'ALTER TABLE FavoritesTours DROP COLUMN path',
  'ALTER TABLE Beacons DROP COLUMN txPower',
  'ALTER TABLE Beacons DROP COLUMN limitRssi',
]
const lackedBy5 = [
  ...lackedBy6,
  'DROP TABLE Suggestions',
  'ALTER TABLE PrivateExhibits DROP COLUMN hasBeenSeen',
]

test.each([
  [1, lackedBy5],
  [5, lackedBy5],
  [6, lackedBy6],
  [7, lackedBy7],
  [8, lackedBy8],
  [9, []],
  // Upgraded from version 5 by an app that only raised the number.
  [9, lackedBy5],
])('a database of version %i gets what it lacks and keeps its rows', async (version, changes) => {
  await freshApp()
  const current = await schema()
  await put('FavoritesTours', { tourId: 3, museumId: 7 })
  await closeDatabase()
  // Opened directly, so that no upgrade runs between the drops and the version set here.
  const earlier: SqlConnection = await platform.databases.open('db.sqlite')
  await earlier.write([...changes, `PRAGMA user_version = ${version}`].map(sql => ({ sql })))
  await earlier.close()

  expect(await schema()).toEqual(current)
  expect(await rowsOf('FavoritesTours', 'tourId, museumId, rating')).toEqual([
    { tourId: 3, museumId: 7, rating: null },
  ])
})
