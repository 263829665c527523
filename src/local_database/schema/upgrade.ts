import type { SqlConnection, SqlStatement } from '../../platform/platform'
import { privateTable, publicTable, type Table } from './Table'
import { type TableName, tables } from './tables'

const schemaVersion = 9

/** Every table, each followed by its twin. */
export const allTables: readonly Table[] = (Object.keys(tables) as TableName[]).flatMap(name =>
  publicTable(name).description.hasTwin ? [publicTable(name), privateTable(name)] : [publicTable(name)],
)

/**
 * Adds the tables, columns and indexes that a database lacks, and sets its version, in one transaction. The schema is
 * inspected whatever the version says: earlier releases could raise the version of a very old database without
 * changing its tables.
 */
export async function upgrade(connection: SqlConnection) {
  const [{ user_version: version }] = await connection.query({ sql: 'PRAGMA user_version' })
  const existing = await columnsByTable(connection)
  await connection.write([
    ...allTables.flatMap(table => missing(table, existing.get(table.name.toLowerCase()))),
    ...(Number(version) < schemaVersion ? [{ sql: `PRAGMA user_version = ${schemaVersion}` }] : []),
    ...allTables.flatMap(indexes),
  ])
}

async function columnsByTable(connection: SqlConnection) {
  const rows = await connection.query({
    sql: `SELECT lower(t.name) AS tableName, lower(c.name) AS columnName
      FROM sqlite_master AS t, pragma_table_info(t.name) AS c WHERE t.type = 'table'`,
  })
  const columns = new Map<unknown, Set<unknown>>()
  for (const { tableName, columnName } of rows) {
    const known = columns.get(tableName)
    if (known) known.add(columnName)
    else columns.set(tableName, new Set([columnName]))
  }
  return columns
}

function missing({ name, description }: Table, existing: Set<unknown> | undefined): SqlStatement[] {
  const declared = Object.entries(description.columns).map(([column, type]) => `${column} ${type}`.trim())
  if (!existing) {
    const parts = description.constraint ? [...declared, description.constraint] : declared
    return [{ sql: `CREATE TABLE ${name} (${parts.join(', ')})` }]
  }
  return declared
    .filter(column => !existing.has(column.split(' ')[0].toLowerCase()))
    .map(column => ({ sql: `ALTER TABLE ${name} ADD COLUMN ${column}` }))
}

function indexes({ name, description }: Table): SqlStatement[] {
  return (description.indexes ?? []).map(columns => ({
    sql: `CREATE INDEX IF NOT EXISTS ${name}_${columns.join('_')} ON ${name} (${columns.join(', ')})`,
  }))
}
