/*
 * Asks the database in one query which of the given paths no media table names, then deletes those
 * files one by one. Rows that should no longer protect a file must be gone before the call.
 */
import { query } from '../../local_database/database'
import { allTables } from '../../local_database/schema/upgrade'
import { sql } from '../../local_database/sql'
import type { SqlValue } from '../../platform/platform'
import { reportFailure } from '../../platform/reportFailure'
import { deleteMediaFiles } from '../../transfer/deleteMediaFiles'

/**
 * Each table takes the paths it still names out of the result. `EXCEPT` also drops duplicates.
 */
const namedFiles = allTables
  .filter(({ description }) => description.media)
  .map(({ name }) => `EXCEPT SELECT path FROM ${name}`)
  .join(' ')

/** Deletes those of these files, with their thumbnails, that no content on the device names any more. */
export async function deleteUnusedFiles(paths: readonly SqlValue[]) {
  if (paths.length === 0) return
  const unused = await query(
    sql`SELECT value AS path FROM json_each(${JSON.stringify(paths)}) ${{ sql: namedFiles }}`,
  )
  for (const { path } of unused) {
    await deleteMediaFiles(path).catch(failure => reportFailure('Deleting an unused file', failure))
  }
}
