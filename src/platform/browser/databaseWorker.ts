import type { SqlChanges, SqlRow, SqlStatement } from '../platform'
import { loadSqlite, SqliteEngine } from '../sqliteEngine'

/** What the page asks of the worker: each call is one message and has one answer, in the same order. */
export interface DatabaseCalls {
  open(fileName: string): Promise<void>
  query(statement: SqlStatement): SqlRow[]
  write(statements: readonly SqlStatement[]): SqlChanges
  close(): void
}
export type DatabaseAnswer = 'waiting' | { value: unknown } | { failure: string }

const handlesRetryMs = 100
const handlesRetries = 100

let engine: SqliteEngine

const calls: DatabaseCalls = {
  async open(fileName) {
    await holdAlone(fileName)
    engine = await openEngine(fileName)
  },
  query: statement => engine.query(statement),
  write: statements => engine.write(statements),
  close: () => engine.close(),
}

/** Answers once no other tab has the database. The lock ends with this worker. */
async function holdAlone(fileName: string) {
  const never = new Promise<void>(() => {})
  const take = (options: LockOptions) =>
    new Promise<boolean>((resolve, reject) => {
      const held = (lock: Lock | null) => {
        resolve(lock !== null)
        return lock ? never : undefined
      }
      navigator.locks.request(`database ${fileName}`, options, held).catch(reject)
    })
  if (await take({ ifAvailable: true })) return
  answer('waiting')
  await take({})
}

async function openEngine(fileName: string) {
  const sqlite = await loadSqlite()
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
      // it needs the exclusive mode, and that first.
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
    // Only the opening waits, and the page makes no other call before it has its answer.
    answer({ value: await calls[name](argument) })
  } catch (failure) {
    answer({ failure: failure instanceof Error ? failure.message : String(failure) })
  }
}
