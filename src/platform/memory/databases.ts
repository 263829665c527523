import type { Databases, SqlConnection } from '../platform'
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
      const connection: SqlConnection = {
        query: async statement => engine.query(statement),
        write: async statements => engine.write(statements),
        async close() {
          files.set(fileName, engine.bytes())
          engine.close()
        },
      }
      return connection
    },
  }
}
