import sqliteCode from '@sqlite.org/sqlite-wasm/sqlite3.wasm?url'
import type { Databases } from '../platform'
import type { DatabaseAnswer, DatabaseCalls } from './databaseWorker'

/** SQLite in a worker, on the browser's private file system. */
export const browserDatabases: Databases = {
  async open(fileName, wait) {
    const worker = new DatabaseWorker(wait)
    try {
      // SQLite is compiled while the worker starts: doing one after the other would take a third longer.
      await worker.call('open', { fileName, code: await WebAssembly.compileStreaming(fetch(sqliteCode)) })
    } catch (failure) {
      worker.end()
      throw failure
    }
    return {
      query: statement => worker.call('query', statement),
      write: statements => worker.call('write', statements),
      async close() {
        await worker.call('close')
        worker.end()
      },
    }
  },
}

interface WaitingCall {
  resolve: (value: never) => void
  reject: (failure: Error) => void
}

class DatabaseWorker {
  readonly #worker = new Worker(new URL('./databaseWorker.ts', import.meta.url), { type: 'module' })
  readonly #waiting: WaitingCall[] = []
  #failure?: Error

  constructor(wait?: () => void) {
    this.#worker.onmessage = ({ data: answer }: MessageEvent<DatabaseAnswer>) => {
      if (answer === 'waiting') return wait?.()
      const call = this.#waiting.shift()
      if ('failure' in answer) call?.reject(new Error(answer.failure))
      else call?.resolve(answer.value as never)
    }
    // The worker's own code did not load or has stopped: no call will be answered any more.
    this.#worker.onerror = event => {
      this.#failure = new Error(event.message || 'The database did not start')
      for (const call of this.#waiting.splice(0)) call.reject(this.#failure)
    }
    // Browsers may keep a page that was left, in case the visitor goes back. Its worker would go on locking the
    // database, so it ends, and the page starts anew when it is shown again.
    addEventListener('pagehide', ({ persisted }) => persisted && this.end())
    addEventListener('pageshow', ({ persisted }) => persisted && location.reload())
  }

  call<Name extends keyof DatabaseCalls>(name: Name, ...argument: Parameters<DatabaseCalls[Name]>) {
    return new Promise<Awaited<ReturnType<DatabaseCalls[Name]>>>((resolve, reject) => {
      if (this.#failure) return reject(this.#failure)
      this.#waiting.push({ resolve, reject })
      this.#worker.postMessage([name, ...argument])
    })
  }

  end() {
    this.#worker.terminate()
  }
}
