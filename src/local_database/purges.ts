import type { JsonObject } from '../models/readings'
import type { SqlStatement } from '../platform/platform'
import { takeEachStep } from '../platform/reportFailure'
import { deleteMediaFiles } from '../transfer/deleteMediaFiles'
import { query, write } from './database'
import { type ChooseTable, privateTable, publicTable } from './schema/Table'
import type { TableName } from './schema/tables'
import { allTables } from './schema/upgrade'
import { type Id, joined, oneOf, sql } from './sql'

export interface MuseumPurge {
  /**
   * The rows are a city tour's, stored under this museum's id. They stay when the register also has the
   * museum itself, since its content would go with them.
   */
  isCityTour?: boolean
}

/** The public tables, and their twins for private use. */
export const twins: readonly ChooseTable[] = [publicTable, privateTable]

/** The SQL condition for the rows of a table that are deleted with a museum. */
export function isOfMuseum(
  choose: ChooseTable,
  name: TableName,
  museumId: Id,
  { isCityTour = false }: MuseumPurge = {},
): SqlStatement {
  const table = choose(name)
  const { belongsToMuseum: link } = table.description
  const isNamed = link
    ? sql`${column(link.column)} IN
        (SELECT ${column(link.key)} FROM ${choose(link.through)} WHERE museumId = ${museumId})`
    : sql`museumId = ${museumId}`
  // Only public museums are in the register.
  const isFree =
    isCityTour && !table.isPrivate
      ? sql`AND NOT EXISTS
          (SELECT 1 FROM SyncedMuseums WHERE museumId = ${museumId} AND isCityTour IS NOT 'cityTour')`
      : sql``
  return sql`${isNamed} ${isFree}`
}

/** The condition for a public museum's photos after the first, which is the one that the catalogue shows. */
export const isFurtherPhoto = (museumId: Id) =>
  sql`museumId = ${museumId} AND id > (SELECT min(id) FROM Museumphotos WHERE museumId = ${museumId})`

/** Column names come from the table descriptions only. */
const column = (name: string): SqlStatement => ({ sql: name })

/** Empties the private twin of a table, after deleting the files that only its rows name. */
export async function deletePrivate(name: TableName): Promise<number> {
  const table = privateTable(name)
  const { media } = table.description
  // First, so that an interrupted purge leaves no row that calls a deleted file saved.
  if (media?.isTracked) await write(sql`UPDATE ${table} SET hasBeenSaved = 'no'`)
  if (media) await deletePrivateFiles(name)
  const { changes } = await write(sql`DELETE FROM ${table}`)
  return changes
}

/** Deletes the files that only this private table names, except those that the rows about to replace it name too. */
export async function deletePrivateFiles(name: TableName, nextRows: readonly JsonObject[] = []) {
  const table = privateTable(name)
  const others = allTables.filter(other => other !== table && other.description.media)
  const selects = [table, ...others].map(named => sql`SELECT path FROM ${named}`)
  selects.push(sql`SELECT value FROM ${oneOf(nextRows.map(({ path }) => path))}`)
  const rows = await query(joined(selects, 'EXCEPT'))
  const deletions = rows.map(row => () => deleteMediaFiles(row.path))
  await takeEachStep('Deleting a private file', deletions)
}
