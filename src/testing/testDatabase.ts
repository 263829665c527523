import { closeDatabase, query, write } from '../local_database/database'
import { memoryPlatform } from '../platform/memory'
import { installPlatform, type SqlRow } from '../platform/platform'
import { restartSecureStorage, type StoreKey } from '../storage/secureStorage'

/**
 * A phone of its own with an empty database, and these values in the encrypted store. Nothing that one test
 * stores is seen by another.
 */
export async function freshDatabase(stored: Partial<Record<StoreKey, string>> = {}) {
  await closeDatabase()
  const { platform, phone } = memoryPlatform()
  for (const [key, value] of Object.entries(stored)) phone.store.set(key, value)
  installPlatform(platform)
  restartSecureStorage()
  return phone
}

/** Stores rows as they are, in a table or twin given by its name. */
export async function put(table: string, ...rows: SqlRow[]) {
  await write(
    ...rows.map(row => ({
      sql: `INSERT INTO ${table} (${Object.keys(row).join()}) VALUES (${Object.keys(row).map(() => '?')})`,
      values: Object.values(row),
    })),
  )
}

/** All rows of a table: whole, or the given columns. */
export const rowsOf = (table: string, columns = '*') => query({ sql: `SELECT ${columns} FROM ${table}` })
