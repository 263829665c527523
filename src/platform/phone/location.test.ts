import type { WatchPositionCallback } from '@capacitor/geolocation'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { phoneLocation } from './location'

const watches = vi.hoisted(() => new Map<string, WatchPositionCallback>())

const phone = vi.hoisted(() => ({ system: '', isServiceOn: true, fine: true, coarse: true }))

vi.mock('@capacitor/core', () => ({ Capacitor: { getPlatform: () => phone.system } }))
vi.mock('@quenvalde/native-services', () => ({ NativeServices: { isLocationAllowed: async () => phone } }))
vi.mock('@capacitor/geolocation', () => ({
  Geolocation: {
    async checkPermissions() {
      if (!phone.isServiceOn) throw new Error('Location services are not enabled')
      return { location: 'granted' }
    },
    async watchPosition(_options: unknown, callback: WatchPositionCallback) {
      const id = crypto.randomUUID()
      watches.set(id, callback)
      return id
    },
    clearWatch: async ({ id }: { id: string }) => void watches.delete(id),
  },
}))

beforeEach(
  () => void Object.assign(phone, { system: 'android', isServiceOn: true, fine: true, coarse: true }),
)
afterEach(() => void vi.useRealTimers())

test.each([
  [{ fine: true }, 'granted'],
  [{ fine: false }, 'limited'],
  [{ fine: false, coarse: false }, 'denied'],
  [{ system: 'ios' }, 'denied'],
])('while the location service is off, the permission of %o is %s', async (state, permission) => {
  Object.assign(phone, state, { isServiceOn: false })
  expect(await phoneLocation.permission()).toBe(permission)
})

test("Android's position stream waits for the location service without asking for it", async () => {
  vi.useFakeTimers()
  phone.isServiceOn = false
  const stop = phoneLocation.subscribe(() => {})
  await vi.advanceTimersByTimeAsync(60_000)
  expect(watches.size).toBe(0)

  phone.isServiceOn = true
  await vi.advanceTimersByTimeAsync(5_000)
  expect(watches.size).toBe(1)
  stop()
  await vi.advanceTimersByTimeAsync(0)
})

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
