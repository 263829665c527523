import type { JsonObject } from '../models/readings'
import type { SqlRow, SqlValue } from '../platform/platform'
import { changeStatements } from './changeStatements'
import { write } from './database'
import type { Table } from './schema/Table'
import { type TableName, tables } from './schema/tables'
import { selection } from './selection'
import { sql } from './sql'

/** The tables whose rows come from the server. */
export type ChangedTable = {
  [Name in TableName]: (typeof tables)[Name] extends { record: unknown } ? Name : never
}[TableName]

/** Stores the row of a change record; a row that is there already stays as it is. */
export async function createRow(name: ChangedTable, record: JsonObject) {
  const row = readRow(name, record)
  const { table: choose, museum } = await selection()
  const table = choose(name)
  await write({ sql: changeStatements(table).create, values: rowToCreate(table, row, museum) })
}

/** Writes a change record over the stored row of this id, but for what only the device knows. */
export async function updateRow(name: ChangedTable, record: JsonObject, id: number) {
  const row = readRow(name, record)
  const { table: choose, museum } = await selection()
  const table = choose(name)
  if (table.description.openMuseum === 'always') row[changeStatements(table).museumId] = museum
  await write({ sql: changeStatements(table).update, values: [...row, id] })
}

export async function deleteRow(name: ChangedTable, id: number) {
  const { table } = await selection()
  await write(sql`DELETE FROM ${table(name)} WHERE id = ${id}`)
}

/**
 * Applies the server's change list of one table as one unit: first the deletions, then each other record is
 * created or, unless `createsOnly`, written over the stored row. A record that can't be read is left out, and
 * its failure answered.
 */
export async function applyChanges(
  name: ChangedTable,
  records: readonly JsonObject[],
  { createsOnly = false } = {},
): Promise<unknown[]> {
  const { table: choose, museum } = await selection()
  const table = choose(name)
  const deletedIds: unknown[] = []
  const each: SqlValue[][] = []
  const failures: unknown[] = []
  for (const record of records) {
    if (record.deletedAt !== null && record.deletedAt !== undefined) {
      deletedIds.push(record.id)
      continue
    }
    try {
      each.push(rowToCreate(table, readRow(name, record), museum))
    } catch (failure) {
      failures.push(failure)
    }
  }
  const { create, createOrUpdate } = changeStatements(table)
  await write(
    sql`DELETE FROM ${table} WHERE id IN (SELECT value FROM json_each(${JSON.stringify(deletedIds)}))`,
    { sql: createsOnly ? create : createOrUpdate, each },
  )
  return failures
}

/**
 * Replaces all rows of a table by a list of records, as one unit. Of two records with one id the first is
 * stored, and a record with an unusable id is left out.
 */
export async function replaceRows(table: Table, records: readonly { toJson(): SqlRow }[]) {
  const rows = records.map(record => record.toJson()).filter(row => !('id' in row) || isUsableId(row.id))
  await write(sql`DELETE FROM ${table}`, {
    sql: changeStatements(table).create,
    each: rows.map(row => Object.values(row)),
  })
}

function readRow(name: ChangedTable, record: JsonObject): SqlValue[] {
  const type = tables[name].record
  const row = type.rowOf(record)
  if (!isUsableId(row[type.columns.indexOf('id')])) {
    throw new TypeError(`${name}: a row needs a whole number as its id`)
  }
  return row
}

function isUsableId(id: SqlValue | undefined): boolean {
  return id !== null && id !== '' && Number.isInteger(Number(id))
}

function rowToCreate(table: Table, row: SqlValue[], museum: string | null): SqlValue[] {
  const { museumId, hasBeenSaved } = changeStatements(table)
  if (table.description.openMuseum) row[museumId] = museum
  if (table.description.media?.isTracked) row[hasBeenSaved] = 'no'
  return row
}
