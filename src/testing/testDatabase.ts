import { query, write } from '../local_database/database'
import type { SqlRow } from '../platform/platform'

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
export const rowsOf = (table: string, columns = '*') =>
  query({ sql: `SELECT ${columns} FROM ${table} ORDER BY rowid` })
