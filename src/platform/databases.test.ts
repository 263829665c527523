import { expect, test } from 'vitest'
import { memoryDatabases } from './memory/databases'
import { pluginDatabases } from './phone/databases'
import type { SqlConnection, SqlRow, SqlValue } from './platform'

/** Stands in for the phone's plugin: its calls take time, and it binds numbers and shapes rows as on iOS. */
function phoneStandIn() {
  const databases = memoryDatabases()
  let connection: SqlConnection
  let last: Promise<unknown> = Promise.resolve()
  const inTurn = <T>(work: () => Promise<T>) => {
    const result = last.then(() => new Promise(resolve => setTimeout(resolve))).then(work)
    last = result.catch(() => {})
    return result
  }
  return pluginDatabases({
    checkConnectionsConsistency: async () => ({ result: false }),
    moveDatabasesAndAddSuffix: async () => {},
    createConnection: async () => {},
    closeConnection: () => connection.close(),
    open: async ({ database = '' }) => {
      connection = await databases.open(database)
    },
    query: ({ statement: sql = '', values }) =>
      inTurn(async () => {
        const rows: SqlRow[] = await connection.query({ sql, values })
        if (rows.length === 0) return { values: [] }
        const columns = { ios_columns: Object.keys(rows[0]) }
        const unordered = rows.map(row => Object.fromEntries(Object.entries(row).reverse()))
        return { values: [columns, ...unordered] }
      }),
    executeSet: ({ set = [], transaction = true }) =>
      inTurn(async () => {
        const statements = set.map(({ statement = '', values = [] }) => withRealNumbers(statement, values))
        let changes = 0
        let lastInsertId = 0
        // Without a transaction the plugin commits each statement by itself.
        for (const unit of transaction ? [statements] : statements.map(statement => [statement])) {
          const written = await connection.write(unit)
          changes += written.changes
          lastInsertId = written.lastInsertId
        }
        return { changes: { changes, lastId: lastInsertId } }
      }),
  })
}

/** iOS binds every number as a real one. */
function withRealNumbers(statement: string, values: SqlValue[]) {
  let place = 0
  const sql = statement.replaceAll('?', () => (typeof values[place++] === 'number' ? 'CAST(? AS REAL)' : '?'))
  return { sql, values }
}

const engines = { memory: memoryDatabases, phone: phoneStandIn }

for (const [name, databases] of Object.entries(engines)) {
  const open = async () => {
    const connection = await databases().open('db.sqlite')
    await connection.write([{ sql: 'CREATE TABLE t (id INTEGER PRIMARY KEY, n REAL, s TEXT)' }])
    return connection
  }

  test(`${name}: a unit takes effect as a whole, and nothing comes between its statements`, async () => {
    const connection = await open()
    const add = { sql: 'INSERT INTO t (n) VALUES (?)', each: [[1], [2], [3]] }
    const counts = await Promise.all([
      connection.write([add, { sql: 'DELETE FROM t WHERE n = 2' }]),
      connection.query({ sql: 'SELECT count(*) AS c FROM t' }),
      connection.write([{ sql: 'DELETE FROM t' }, add]),
      connection.query({ sql: 'SELECT count(*) AS c FROM t' }),
    ])
    expect(counts).toMatchObject([{ changes: 4, lastInsertId: 3 }, [{ c: 2 }], { changes: 5 }, [{ c: 3 }]])

    const failing = connection.write([
      { sql: 'DELETE FROM t' },
      { sql: 'INSERT INTO t (id) VALUES (1), (1)' },
    ])
    const later = connection.query({ sql: 'SELECT count(*) AS c FROM t' })
    await expect(failing).rejects.toThrow('UNIQUE')
    expect(await later).toEqual([{ c: 3 }])
  })

  test(`${name}: values come back as the columns hold them`, async () => {
    const connection = await open()
    const long = 'Ζωγραφική – '.repeat(20_000)
    const sql = 'INSERT INTO t (id, n, s) VALUES (?, ?, ?)'
    await connection.write([
      {
        sql,
        each: [
          ['7', '4.5', 4],
          [1733333333333, 4, long],
          [9, null, ''],
        ],
      },
    ])
    expect(await connection.query({ sql: 'SELECT * FROM t WHERE id <> ?', values: ['9'] })).toEqual([
      { id: 7, n: 4.5, s: '4' },
      { id: 1733333333333, n: 4, s: long },
    ])
    const joined = await connection.query({
      sql: 'SELECT a.*, b.* FROM t a, t b WHERE a.id = 7 AND b.id = 9',
    })
    expect(joined.map(Object.entries)).toEqual([
      [
        ['id', 9],
        ['n', null],
        ['s', ''],
      ],
    ])
  })
}
