import { memoryDatabases } from '../platform/memory/databases'
import type { SqlConnection, SqlValue } from '../platform/platform'

interface Call {
  database?: string
  statement?: string
  values?: SqlValue[]
  set?: Pick<Call, 'statement' | 'values'>[]
  transaction?: boolean
}

/** The native side of the phones' SQLite plugin, with its habits, on a real SQLite in memory. */
export function playedSqlite(system: 'android' | 'ios') {
  const databases = memoryDatabases()
  let connection: SqlConnection | undefined

  let last: Promise<unknown> = Promise.resolve()
  /** The plugin has one thread, which takes the calls in their order. */
  const inTurn =
    <Options extends unknown[], Result>(method: (...options: Options) => Promise<Result>) =>
    (...options: Options) => {
      const result = last.then(() => method(...options))
      last = result.catch(() => {})
      return result
    }

  function run(statement = '', values: SqlValue[] = []) {
    if (!connection) throw new Error('Database not opened')
    // iOS binds every number as a real one.
    let next = 0
    const sql = statement.replace(/\?(\d*)/g, (parameter, number) => {
      const value = values[number ? number - 1 : next++]
      return system === 'ios' && typeof value === 'number' ? `CAST(${parameter} AS REAL)` : parameter
    })
    return connection.query({ sql, values })
  }

  async function counters() {
    const [row] = await run('SELECT total_changes() AS changes, last_insert_rowid() AS lastId')
    return row as { changes: number; lastId: number }
  }

  async function close() {
    await connection?.close()
    connection = undefined
  }

  return {
    checkConnectionsConsistency: inTurn(() => close().then(() => ({ result: false }))),
    moveDatabasesAndAddSuffix: async () => {},
    createConnection: inTurn(async ({ database }: Call) => {
      if (connection) throw new Error(`Connection ${database} already exists`)
    }),
    open: inTurn(async ({ database = '' }: Call) => {
      connection = await databases.open(database)
    }),
    closeConnection: inTurn(close),

    query: inTurn(async ({ statement, values }: Call) => {
      const rows = await run(statement, values)
      if (system === 'android' || rows.length === 0) return { values: rows }
      // iOS answers the columns of a row in no order, and names them in a row of their own.
      const unordered = rows.map(row => Object.fromEntries(Object.entries(row).reverse()))
      return { values: [{ ios_columns: Object.keys(rows[0]) }, ...unordered] }
    }),

    executeSet: inTurn(async ({ set = [], transaction = true }: Call) => {
      const before = await counters()
      if (transaction) await run('BEGIN')
      try {
        for (const { statement, values } of set) {
          await run(statement, values)
          // The plugin takes this row id for a failure, also where an earlier statement has left it.
          if ((await counters()).lastId === -1) throw new Error('lastId equals -1')
        }
      } catch (failure) {
        if (transaction) await run('ROLLBACK')
        throw failure
      }
      if (transaction) await run('COMMIT')
      const { changes, lastId } = await counters()
      return { changes: { changes: changes - before.changes, lastId } }
    }),
  }
}
