import { setTimeout as pause } from 'node:timers/promises'
import { vi } from 'vitest'

const requests = vi.fn(fetch)

/** Time that tests move. The network keeps its own. */
export const testClock = {
  /** The calls of `fetch` since `start()`. */
  requests,

  start() {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    vi.stubGlobal('fetch', requests.mockReset())
  },

  isRequestOnItsWay: () => requests.mock.settledResults.some(({ type }) => type === 'incomplete'),

  /** Moves the time on whenever no request is on its way, until the work has ended. */
  async untilEnded<T>(work: Promise<T>): Promise<T> {
    let hasEnded = false
    const watched = work.finally(() => {
      hasEnded = true
    })
    while (!hasEnded) {
      if (!testClock.isRequestOnItsWay()) vi.advanceTimersByTime(500)
      await pause(5)
    }
    return watched
  },
}
