// This engine stores a large museum six times faster than the package's own interface, which wraps and
// checks every bound value and every column. The engine calls SQLite's C functions directly instead.
import sqlite3InitModule, {
  type Database,
  type PreparedStatement,
  type Sqlite3Static,
} from '@sqlite.org/sqlite-wasm'
import type { SqlChanges, SqlRow, SqlStatement, SqlValue } from './platform'

/** The C functions that the engine calls itself. Pointers are numbers, 64-bit integers bigints. */
interface SqliteFunctions {
  sqlite3_bind_text(statement: number, place: number, text: number, bytes: number, owner: number): number
  sqlite3_bind_int(statement: number, place: number, value: number): number
  sqlite3_bind_int64(statement: number, place: number, value: bigint): number
  sqlite3_bind_double(statement: number, place: number, value: number): number
  sqlite3_bind_null(statement: number, place: number): number
  sqlite3_step(statement: number): number
  sqlite3_reset(statement: number): number
  sqlite3_column_type(statement: number, column: number): number
  sqlite3_column_double(statement: number, column: number): number
  sqlite3_column_text(statement: number, column: number): number
  sqlite3_column_bytes(statement: number, column: number): number
  sqlite3_total_changes(database: number): number
  sqlite3_last_insert_rowid(database: number): bigint
}

interface Prepared {
  statement: PreparedStatement
  pointer: number
  parameters: number
}

const hasRow = 100
const isDone = 101
const integerType = 1
const realType = 2
const textType = 3
/** SQLITE_STATIC: SQLite doesn't copy a bound text, so its buffer must stay unchanged until the statement has run. */
const callerOwnsText = 0
const statementsKept = 200
/** ASCII texts shorter than this are copied by hand, which is faster than a call of TextEncoder or TextDecoder. */
const longText = 24

let loaded: Promise<Sqlite3Static> | undefined

/** The package's types lack the option that passes it a compiled WebAssembly module. */
const init = sqlite3InitModule as (options?: {
  instantiateWasm(imports: WebAssembly.Imports, use: (instance: WebAssembly.Instance) => void): void
}) => Promise<Sqlite3Static>

/** The WebAssembly build of SQLite, loaded once. Without the compiled code, it finds and compiles that itself. */
export function loadSqlite(code?: WebAssembly.Module): Promise<Sqlite3Static> {
  loaded ??= init(code && { instantiateWasm: (imports, use) => use(new WebAssembly.Instance(code, imports)) })
  return loaded
}

/** One open database of the WebAssembly build, with a cache of prepared statements. */
export class SqliteEngine {
  readonly #sqlite: Sqlite3Static
  readonly #database: Database
  readonly #pointer: number
  readonly #functions: SqliteFunctions
  readonly #prepared = new Map<string, Prepared>()
  readonly #encoder = new TextEncoder()
  readonly #decoder = new TextDecoder()
  #textsSize = 1 << 16
  #texts: number

  constructor(sqlite: Sqlite3Static, database: Database) {
    this.#sqlite = sqlite
    this.#database = database
    this.#pointer = database.pointer as number
    this.#functions = sqlite.wasm.exports
    this.#texts = sqlite.wasm.alloc(this.#textsSize)
  }

  query({ sql, values = [] }: SqlStatement): SqlRow[] {
    const prepared = this.prepare(sql)
    const { pointer } = prepared
    const { sqlite3_step: step } = this.#functions
    const rows: SqlRow[] = []
    this.bind(prepared, values)
    try {
      let state = step(pointer)
      // The column names are read after the first step: SQLite prepares anew there if the schema has changed.
      const names = state === hasRow ? prepared.statement.getColumnNames() : []
      for (; state === hasRow; state = step(pointer)) rows.push(this.readRow(pointer, names))
      if (state !== isDone) throw this.failure()
    } finally {
      this.#functions.sqlite3_reset(pointer)
    }
    return rows
  }

  write(statements: readonly SqlStatement[]): SqlChanges {
    const before = this.#functions.sqlite3_total_changes(this.#pointer)
    this.run('BEGIN')
    try {
      for (const { sql, values = [], each = [values] } of statements) this.run(sql, each)
      this.run('COMMIT')
    } catch (failure) {
      // After some failures, a full disk for one, SQLite has rolled back by itself.
      if (!this.#sqlite.capi.sqlite3_get_autocommit(this.#pointer)) this.run('ROLLBACK')
      throw failure
    }
    return {
      changes: this.#functions.sqlite3_total_changes(this.#pointer) - before,
      lastInsertId: Number(this.#functions.sqlite3_last_insert_rowid(this.#pointer)),
    }
  }

  /** The whole database as the bytes of its file. */
  bytes(): Uint8Array {
    return this.#sqlite.capi.sqlite3_js_db_export(this.#database)
  }

  close() {
    for (const { statement } of this.#prepared.values()) statement.finalize()
    this.#prepared.clear()
    this.#sqlite.wasm.dealloc(this.#texts)
    this.#database.close()
  }

  /** Runs a writing statement once for each list of values. */
  private run(sql: string, each: readonly (readonly SqlValue[])[] = [[]]) {
    const prepared = this.prepare(sql)
    const { sqlite3_step: step, sqlite3_reset: reset } = this.#functions
    for (const values of each) {
      this.bind(prepared, values)
      const state = step(prepared.pointer)
      // The failure is read before the reset, which can replace it.
      const failure = state === isDone || state === hasRow ? undefined : this.failure()
      reset(prepared.pointer)
      if (failure) throw failure
    }
  }

  private prepare(sql: string): Prepared {
    const known = this.#prepared.get(sql)
    if (known) return known
    const statement = this.#database.prepare(sql)
    const prepared = {
      statement,
      pointer: statement.pointer as number,
      parameters: statement.parameterCount,
    }
    this.#prepared.set(sql, prepared)
    if (this.#prepared.size > statementsKept) this.dropOldest()
    return prepared
  }

  private dropOldest() {
    const [[sql, { statement }]] = this.#prepared
    statement.finalize()
    this.#prepared.delete(sql)
  }

  private bind({ pointer, parameters }: Prepared, values: readonly SqlValue[]) {
    // Bindings survive a reset, so a missing value would silently be that of the previous run.
    if (values.length !== parameters) {
      throw new Error(`The statement takes ${parameters} values, not ${values.length}`)
    }
    const functions = this.#functions
    let length = 0
    for (const value of values) if (typeof value === 'string') length += value.length
    // One UTF-16 unit takes three bytes at most.
    if (length * 3 > this.#textsSize) this.enlargeTexts(length * 3)
    const memory = this.#sqlite.wasm.heap8u()
    let start = this.#texts
    for (let index = 0; index < values.length; index++) {
      const value = values[index]
      const place = index + 1
      if (typeof value === 'string') {
        const bytes = this.writeText(value, memory, start)
        functions.sqlite3_bind_text(pointer, place, start, bytes, callerOwnsText)
        start += bytes
      } else if (value === null) functions.sqlite3_bind_null(pointer, place)
      else if ((value | 0) === value) functions.sqlite3_bind_int(pointer, place, value)
      else if (Number.isSafeInteger(value)) functions.sqlite3_bind_int64(pointer, place, BigInt(value))
      else functions.sqlite3_bind_double(pointer, place, value)
    }
  }

  /** Answers how many bytes the text has taken. */
  private writeText(text: string, memory: Uint8Array, start: number): number {
    if (text.length < longText) {
      let place = 0
      while (place < text.length && text.charCodeAt(place) < 128) {
        memory[start + place] = text.charCodeAt(place++)
      }
      if (place === text.length) return place
    }
    return this.#encoder.encodeInto(text, memory.subarray(start)).written
  }

  private enlargeTexts(size: number) {
    this.#sqlite.wasm.dealloc(this.#texts)
    this.#textsSize = size * 2
    this.#texts = this.#sqlite.wasm.alloc(this.#textsSize)
  }

  private readRow(pointer: number, names: readonly string[]): SqlRow {
    const functions = this.#functions
    const values: SqlRow = {}
    for (let column = 0; column < names.length; column++) {
      const type = functions.sqlite3_column_type(pointer, column)
      values[names[column]] =
        type === integerType || type === realType
          ? functions.sqlite3_column_double(pointer, column)
          : type === textType
            ? this.readText(pointer, column)
            : null
    }
    return values
  }

  private readText(pointer: number, column: number): string {
    const start = this.#functions.sqlite3_column_text(pointer, column)
    const end = start + this.#functions.sqlite3_column_bytes(pointer, column)
    const memory = this.#sqlite.wasm.heap8u()
    if (end - start < longText) {
      let text = ''
      let place = start
      while (place < end && memory[place] < 128) text += String.fromCharCode(memory[place++])
      if (place === end) return text
    }
    return this.#decoder.decode(memory.subarray(start, end))
  }

  private failure(): Error {
    return new Error(this.#sqlite.capi.sqlite3_errmsg(this.#database))
  }
}
