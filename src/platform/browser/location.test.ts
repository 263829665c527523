import { expect, test, vi } from 'vitest'
import { browserLocation } from './location'

test('a visitor who stands still gets a fix every 5 seconds, until that is stopped', async () => {
  vi.useFakeTimers()
  // A browser's watch tells of a position once, and again only when it has changed.
  const tellOnce = (tell: (fix: object) => void) => tell({ coords: { latitude: 38 }, timestamp: 0 })
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition: tellOnce, watchPosition: tellOnce } })
  const listener = vi.fn()
  const stop = browserLocation.subscribe(listener)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(listener).toHaveBeenCalledTimes(3)
  stop()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(listener).toHaveBeenCalledTimes(3)
})
