import type { WatchPositionCallback } from '@capacitor/geolocation'
import { afterEach, expect, test, vi } from 'vitest'
import { phoneLocation } from './location'

const watches = vi.hoisted(() => new Map<string, WatchPositionCallback>())

vi.mock('@capacitor/geolocation', () => ({
  Geolocation: {
    checkPermissions: async () => ({ location: 'granted' }),
    async watchPosition(_options: unknown, callback: WatchPositionCallback) {
      const id = crypto.randomUUID()
      watches.set(id, callback)
      return id
    },
    clearWatch: async ({ id }: { id: string }) => void watches.delete(id),
  },
}))

afterEach(() => void vi.useRealTimers())

test("Android's position stream starts again after a time without a fix, until it is stopped", async () => {
  vi.useFakeTimers()
  const tell: WatchPositionCallback = (...news) => [...watches.values()][0]?.(...news)
  const latitudes: number[] = []
  const stop = phoneLocation.subscribe(({ latitude }) => latitudes.push(latitude))
  await vi.advanceTimersByTimeAsync(0)

  tell(null, new Error('Could not obtain location in time'))
  await vi.advanceTimersByTimeAsync(0)
  expect(watches.size).toBe(0)
  await vi.advanceTimersByTimeAsync(5_000)
  tell({ timestamp: 0, coords: { latitude: 38 } } as never)
  expect(latitudes).toEqual([38])

  tell(null, new Error('Could not obtain location in time'))
  stop()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(watches.size).toBe(0)
})
