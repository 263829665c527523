/*
 * Runs the same two tests against three engines: the one in memory, and the plugin's wrapper over
 * a played SQLite for Android and for iOS. What differs between the systems must not show in the
 * results. Each test opens its own database and makes its table first.
 */
import { expect, test } from 'vitest'
import { playedSqlite } from '../testing/playedSqlite'
import { memoryDatabases } from './memory/databases'
import { pluginDatabases } from './phone/databases'

const engines = {
  memory: memoryDatabases,
  android: () => pluginDatabases(playedSqlite('android')),
  ios: () => pluginDatabases(playedSqlite('ios')),
}

for (const [name, databases] of Object.entries(engines)) {
  const open = async () => {
    const connection = await databases().open('db.sqlite')
    await connection.write([{ sql: 'CREATE TABLE t (id INTEGER PRIMARY KEY, n REAL, s TEXT)' }])
    return connection
  }

  test(`${name}: a unit takes effect as a whole, and nothing comes between its statements`, async () => {
    const connection = await open()
    const add = { sql: 'INSERT INTO t (n) VALUES (?)', each: [[1], [2], [3]] }
    // No call waits for the one before. Three inserts and a deletion make 4 changes and leave 2
    // rows; deleting those and inserting 3 makes 5.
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
    // Asked before the failure is awaited. It still counts 3 rows, because the failed insert
    // undoes the deletion too.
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
    // The text '9' excludes the row with id 9, because SQLite converts it for the INTEGER column.
    expect(await connection.query({ sql: 'SELECT * FROM t WHERE id <> ?', values: ['9'] })).toEqual([
      { id: 7, n: 4.5, s: '4' },
      { id: 1733333333333, n: 4, s: long },
    ])
    const joined = await connection.query({
      sql: 'SELECT a.*, b.* FROM t a, t b WHERE a.id = 7 AND b.id = 9',
    })
    // Where both sides share a name, b's value wins. Comparing entries also checks the column
    // order.
    expect(joined.map(Object.entries)).toEqual([
      [
        ['id', 9],
        ['n', null],
        ['s', ''],
      ],
    ])
  })
}
