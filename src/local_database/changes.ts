import type { JsonObject } from '../models/readings'
import type { SqlValue } from '../platform/platform'
import { changeStatements } from './changeStatements'
import { write } from './database'
import type { Table } from './schema/Table'
import type { TableName, tables } from './schema/tables'
import { currentScope } from './scope'
import { oneOf, sql } from './sql'

/** The tables whose rows come from the server. */
export type ChangedTable = {
  [Name in TableName]: (typeof tables)[Name] extends { record: unknown } ? Name : never
}[TableName]

/** Whether the server has deleted the row of a change list. */
export const isDeleted = ({ deletedAt }: JsonObject) => deletedAt !== null && deletedAt !== undefined

/**
 * Applies the server's change list of one table as one unit: first the deletions, then each other record is
 * created or, unless `createsOnly`, written over the stored row, but for what only the device knows. A record that
 * can't be read is left out; answers the failures of those.
 */
export async function applyChanges(
  name: ChangedTable,
  records: readonly JsonObject[],
  { createsOnly = false, scope = currentScope() } = {},
): Promise<unknown[]> {
  const { table: choose, museum } = scope
  const table = choose(name)
  const deletedIds = records.filter(isDeleted).map(({ id }) => id)
  const { rows, failures } = readable(
    records.filter(record => !isDeleted(record)),
    record => newRow(table, record, museum),
  )
  const { create, createOrUpdate } = changeStatements(table)
  await write(sql`DELETE FROM ${table} WHERE id IN ${oneOf(deletedIds)}`, {
    sql: createsOnly ? create : createOrUpdate,
    each: rows,
  })
  return failures
}

/**
 * The rows that a list from the server becomes, as they are. A record that can't be read is left out:
 * it stands in `unreadable`, and the reason in `failures`.
 */
export function readRows(table: Table, records: readonly JsonObject[]) {
  return readable(records, record => readRow(table, record))
}

function readable(records: readonly JsonObject[], read: (record: JsonObject) => SqlValue[]) {
  const rows: SqlValue[][] = []
  const failures: unknown[] = []
  const unreadable: JsonObject[] = []
  for (const record of records) {
    try {
      rows.push(read(record))
    } catch (failure) {
      failures.push(failure)
      unreadable.push(record)
    }
  }
  return { rows, failures, unreadable }
}

function newRow(table: Table, record: JsonObject, museum: string | null): SqlValue[] {
  const row = readRow(table, record)
  const { museumId, hasBeenSaved } = changeStatements(table)
  if (table.description.isOfOpenMuseum) row[museumId] = museum
  if (table.description.media?.isTracked) row[hasBeenSaved] = 'no'
  return row
}

/** Throws for an id that is no whole number: SQLite would fail the whole transaction for that one row. */
function readRow(table: Table, record: JsonObject): SqlValue[] {
  const { type, id } = changeStatements(table)
  const row = type.rowOf(record)
  if (id >= 0 && !/^\d{1,18}$/.test(String(row[id]))) {
    throw new TypeError(`${table.name}: a row needs a whole number as its id`)
  }
  return row
}
