import type { Databases, SqlRow } from '../platform'
import { loadSqlite, SqliteEngine } from '../sqliteEngine'

/** SQLite in memory. A database that was closed is found again by its name, as a file would be. */
export function memoryDatabases(): Databases {
  const files = new Map<string, Uint8Array>()
  return {
    async open(fileName) {
      const sqlite = await loadSqlite()
      const database = new sqlite.oo1.DB(':memory:', 'c')
      const stored = files.get(fileName)
      if (stored) {
        const { capi, wasm } = sqlite
        const place = wasm.allocFromTypedArray(stored)
        const flags = capi.SQLITE_DESERIALIZE_FREEONCLOSE | capi.SQLITE_DESERIALIZE_RESIZEABLE
        const size = stored.byteLength
        database.checkRc(capi.sqlite3_deserialize(database, 'main', place, size, size, flags))
      }
      const engine = new SqliteEngine(sqlite, database)
      return {
        query: async statement => readableOnAndroid(engine.query(statement)),
        write: async statements => engine.write(statements),
        async close() {
          files.set(fileName, engine.bytes())
          engine.close()
        },
      }
    },
  }
}

/** Android takes what stands before a period for a table's name, and then finds no such column. */
function readableOnAndroid(rows: SqlRow[]): SqlRow[] {
  const name = Object.keys(rows[0] ?? {}).find(name => name.includes('.'))
  if (name) throw new Error(`Android can't read the column ${name}: name it with AS`)
  return rows
}
