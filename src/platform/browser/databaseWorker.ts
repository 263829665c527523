import type { Sqlite3Static } from '@sqlite.org/sqlite-wasm'
import type { SqlChanges, SqlRow, SqlStatement } from '../platform'
import { loadSqlite, SqliteEngine } from '../sqliteEngine'

/** What the page asks of the worker: each call is one message and has one answer, in the same order. */
export interface DatabaseCalls {
  /** `code` is the compiled WebAssembly module of SQLite. */
  open(start: { fileName: string; code: WebAssembly.Module }): Promise<void>
  query(statement: SqlStatement): SqlRow[]
  write(statements: readonly SqlStatement[]): SqlChanges
  close(): void
}
export type DatabaseAnswer = 'waiting' | { value: unknown } | { failure: string }

/** A lock that is held for longer is another tab's. After a reload, the old page's worker has it for a moment. */
const otherTabMs = 3000

const handlesRetryMs = 100
const handlesRetries = 100

/** The write-ahead log is checkpointed once nothing was written for so long. */
const quietMs = 300

let engine: SqliteEngine
let tidying: ReturnType<typeof setTimeout> | undefined

const calls: DatabaseCalls = {
  async open({ fileName, code }) {
    const [sqlite] = await Promise.all([loadSqlite(code), holdAlone(fileName)])
    engine = await openEngine(sqlite, fileName)
  },
  query: statement => engine.query(statement),
  write(statements) {
    clearTimeout(tidying)
    tidying = setTimeout(emptyLog, quietMs)
    return engine.write(statements)
  },
  close() {
    clearTimeout(tidying)
    engine.close()
  },
}

/** A page never closes its database: what is left in the log would be read again by the next start. */
function emptyLog() {
  try {
    engine.query({ sql: 'PRAGMA wal_checkpoint(TRUNCATE)' })
  } catch {
    // A failed checkpoint loses nothing: the commits stay in the write-ahead log.
  }
}

/** Answers once no other tab has the database. The lock ends with this worker. */
async function holdAlone(fileName: string) {
  const notice = setTimeout(answer, otherTabMs, 'waiting')
  await new Promise<void>((resolve, reject) => {
    const holdForEver = () => {
      resolve()
      return new Promise(() => {})
    }
    navigator.locks.request(`database ${fileName}`, holdForEver).catch(reject)
  }).finally(() => clearTimeout(notice))
}

async function openEngine(sqlite: Sqlite3Static, fileName: string) {
  const options = {
    directory: '/databases',
    // Without this, a start that fails deletes what is stored.
    preserveOnInitFailure: true,
    forceReinitIfPreviouslyFailed: true,
  }
  for (let attempt = 1; ; attempt++) {
    try {
      const pool = await sqlite.installOpfsSAHPoolVfs(options)
      const database = new pool.OpfsSAHPoolDb(`/${fileName}`)
      // A write-ahead log makes small writes three times as fast here. These files have no shared memory, so
      // the exclusive locking mode has to be set before it.
      database.exec('PRAGMA locking_mode=exclusive; PRAGMA journal_mode=wal; PRAGMA synchronous=normal')
      return new SqliteEngine(sqlite, database)
    } catch (failure) {
      // The files of a tab that was just closed can stay locked for a moment longer than its lock.
      const isLocked = failure instanceof DOMException && failure.name === 'NoModificationAllowedError'
      if (!isLocked || attempt === handlesRetries) throw failure
      await new Promise(resolve => setTimeout(resolve, handlesRetryMs))
    }
  }
}

function answer(message: DatabaseAnswer) {
  self.postMessage(message)
}

self.onmessage = async ({ data: [name, argument] }: MessageEvent<[keyof DatabaseCalls, never]>) => {
  try {
    // Answers keep their order: only `open` is asynchronous, and the page awaits it before any other call.
    answer({ value: await calls[name](argument) })
  } catch (failure) {
    answer({ failure: failure instanceof Error ? failure.message : String(failure) })
  }
}
