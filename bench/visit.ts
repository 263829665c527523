import { database } from '../src/local_database/database'
import { SQLiteProvider } from '../src/local_database/SQLiteProvider'
import type { SqlRow, SqlStatement } from '../src/platform/platform'
import { freshApp } from '../src/testing/freshApp'
import { rowsOf } from '../src/testing/testDatabase'
import { museumOf } from './museumOf'
import { timeOf } from './ratio'

/** The change lists of a large museum, by table. */
export const museum = museumOf(400, '2024-05-01T10:00:00.000Z')

/** Opens an empty database for a visitor of the museum. */
export async function startVisit() {
  await freshApp({ mobileAccess: 'Public', museum: '7', language: 'en', agecategoryid: '2', tour: '0' })
  return database()
}

/** Stores the museum as a first download does. */
export async function applyChangeLists() {
  for (const [table, records] of museum) {
    const [failure] = await SQLiteProvider.db.applyChanges(table, records)
    if (failure) throw failure
  }
}

let inserts: SqlStatement[] | undefined

/**
 * How long it takes to insert the stored museum's rows as they are into an empty database. The rows are read only
 * once: the garbage from reading them in each round would be collected during the app's time.
 */
export async function timeOfInserts() {
  inserts ??= await Promise.all(museum.map(async ([table]) => insertOf(table, await rowsOf(table))))
  const statements = inserts
  const empty = await startVisit()
  return timeOf(() => empty.write(statements))
}

function insertOf(table: string, rows: SqlRow[]): SqlStatement {
  const columns = Object.keys(rows[0])
  return {
    sql: `INSERT INTO ${table} (${columns}) VALUES (${columns.map(() => '?')})`,
    each: rows.map(row => Object.values(row)),
  }
}
