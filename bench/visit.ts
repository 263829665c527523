import { database } from '../src/local_database/database'
import { SQLiteProvider } from '../src/local_database/SQLiteProvider'
import { freshDatabase } from '../src/local_database/testDatabase'
import { museumOf } from './museumOf'

const changeLists = museumOf(400, '2024-05-01T10:00:00.000Z')

export const tablesOfMuseum = changeLists.map(([table]) => table)

/** Opens an empty database for a visitor of the museum. */
export async function startVisit() {
  await freshDatabase({ mobileAccess: 'Public', museum: '7', language: 'en', agecategoryid: '2', tour: '0' })
  return database()
}

/** Stores the museum as a first download does. */
export async function applyChangeLists() {
  for (const [table, records] of changeLists) {
    const [failure] = await SQLiteProvider.db.applyChanges(table, records)
    if (failure) throw failure
  }
}
