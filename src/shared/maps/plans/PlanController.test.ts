/*
 * Checks on fake timers when a `PlanController` calls the function passed to `request`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PlanController } from './PlanController'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test.each([
  ['never', 0],
  ['once', 1],
  ['following', 2],
] as const)(
  'centring %s: after the opening and a gesture, the plan has moved %i times',
  (centring, times) => {
    const centre = vi.fn()
    const plan = new PlanController(centring)
    // Ten seconds outlast the one-second delay. With 'once', the first round's own centring is
    // what stops the second.
    for (const _ of ['opening', 'gesture']) {
      plan.request(centre)
      vi.advanceTimersByTime(10_000)
    }
    expect(centre).toHaveBeenCalledTimes(times)
  },
)

test('the plan comes back one second after the last gesture, and not under a finger', () => {
  const centre = vi.fn()
  const plan = new PlanController('following')
  plan.request(centre)
  plan.cancel()
  vi.advanceTimersByTime(5000)
  for (const _ of ['first gesture', 'second gesture']) {
    plan.noteMoveByHand()
    plan.request(centre)
    // The second request restarts the delay, so 1998 ms after the first gesture nothing has been
    // called.
    vi.advanceTimersByTime(999)
  }
  expect(centre).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(centre).toHaveBeenCalledOnce()
})
