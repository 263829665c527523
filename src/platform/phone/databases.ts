import { CapacitorSQLite, type CapacitorSQLitePlugin } from '@capacitor-community/sqlite'
import type { Databases, SqlRow, SqlStatement, SqlValue } from '../platform'

type SqlitePlugin = Pick<
  CapacitorSQLitePlugin,
  | 'checkConnectionsConsistency'
  | 'moveDatabasesAndAddSuffix'
  | 'createConnection'
  | 'closeConnection'
  | 'open'
  | 'query'
  | 'executeSet'
>

/**
 * SQLite of the Android and iOS shells. The plugin runs its calls one after another, and each query and each
 * unit of writes is one call: nothing can slip in between its statements.
 */
export function pluginDatabases(plugin: SqlitePlugin): Databases {
  return {
    async open(database) {
      // The plugin keeps its connections when the web page starts anew, and refuses to make them twice.
      await plugin.checkConnectionsConsistency({ dbNames: [], openModes: [] })
      // The plugin adds a suffix to its file names, so the database of an earlier version of the app is renamed.
      await plugin.moveDatabasesAndAddSuffix({ folderPath: 'default', dbNameList: [database] })
      await plugin.createConnection({ database, version: 1, encrypted: false, mode: 'no-encryption' })
      await plugin.open({ database })
      return {
        async query({ sql, values = [] }) {
          const { values: rows = [] } = await plugin.query({
            database,
            statement: sql,
            values: values.map(bound),
          })
          return inColumnOrder(rows)
        },
        async write(statements) {
          const set = statements.flatMap(runs)
          if (set.length === 0) return { changes: 0, lastInsertId: 0 }
          const { changes } = await plugin.executeSet({ database, set, transaction: true })
          return { changes: changes?.changes ?? 0, lastInsertId: changes?.lastId ?? 0 }
        },
        close: () => plugin.closeConnection({ database }),
      }
    },
  }
}

export const phoneDatabases = pluginDatabases(CapacitorSQLite)

function runs({ sql, values = [], each = [values] }: SqlStatement) {
  return each.map(entry => ({ statement: sql, values: entry.map(bound) }))
}

/**
 * iOS binds every number as a real one, and a TEXT column would keep 4 as "4.0". From the text "4" each
 * column makes what its type asks for.
 */
function bound(value: SqlValue): SqlValue {
  return typeof value === 'number' && Number.isInteger(value) ? String(value) : value
}

/** iOS answers rows without an order and names the columns in a row of their own before the first. */
function inColumnOrder(rows: SqlRow[] | [{ ios_columns: string[] }, ...SqlRow[]]): SqlRow[] {
  const [first, ...rest] = rows
  if (!first || !Array.isArray(first.ios_columns)) return rows as SqlRow[]
  const columns = first.ios_columns
  return (rest as SqlRow[]).map(row => Object.fromEntries(columns.map(column => [column, row[column]])))
}
