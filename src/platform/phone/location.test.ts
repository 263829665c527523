/*
 * Drives the phone's location service with a mocked plugin, fake time and a lifecycle from the
 * memory platform. `watchPosition` stores its callback in `watches`, through which the tests send
 * fixes and timeouts, and the size of that map shows whether a watch is running. The location code
 * keeps its watch, last fix and restart timer in module variables, so they outlive a test: each
 * one has to stop its subscription and let the stop finish before the next begins.
 */
import type { WatchPositionCallback } from '@capacitor/geolocation'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { memoryPlatform } from '../memory'
import type { Position } from '../platform'
import { phoneLocation } from './location'

const watches = vi.hoisted(() => new Map<string, WatchPositionCallback>())

/**
 * The mocks read this one object at each call, so a test changes the phone by assigning to its
 * fields, never by replacing it.
 */
const phone = vi.hoisted(() => ({ system: '', isServiceOn: true, fine: true, coarse: true }))
/** For each start of a watch, whether it asked for high accuracy. */
const accuracies = vi.hoisted(() => [] as unknown[])

vi.mock('@capacitor/core', () => ({ Capacitor: { getPlatform: () => phone.system } }))
vi.mock('@quenvalde/native-services', () => ({
  NativeServices: {
    // The whole object is the answer, so `fine` and `coarse` must keep the names that the location
    // code reads.
    isLocationAllowed: async () => phone,
    isLocationPrecise: async () => ({ value: phone.fine }),
  },
}))
vi.mock('@capacitor/geolocation', () => ({
  Geolocation: {
    async checkPermissions() {
      if (!phone.isServiceOn) throw new Error('Location services are not enabled')
      // An iPhone's plugin doesn't tell that the precise location is off.
      const isGranted = phone.fine || phone.system === 'ios'
      return { location: isGranted ? 'granted' : 'denied', coarseLocation: 'granted' }
    },
    async watchPosition({ enableHighAccuracy }: PositionOptions, callback: WatchPositionCallback) {
      accuracies.push(enableHighAccuracy)
      const id = crypto.randomUUID()
      watches.set(id, callback)
      return id
    },
    clearWatch: async ({ id }: { id: string }) => void watches.delete(id),
  },
}))

const { platform, phone: outside } = memoryPlatform()
const location = phoneLocation(platform.lifecycle)

// Runs before the `beforeEach` of the inner block, which then sets the system of its own round.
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
  expect(await location.permission()).toBe(permission)
})

describe.each(['android', 'ios'])('on %s', system => {
  // Does nothing while no watch is running.
  const tell: WatchPositionCallback = (...news) => [...watches.values()][0]?.(...news)
  // A timestamp of 0 is never taken for an outdated start, so these fixes pass whatever the clock
  // says.
  const fix = (latitude: number) => ({ timestamp: 0, coords: { latitude } }) as never
  const tellTimeout = () => tell(null, new Error('Could not obtain location in time'))

  let stop = () => {}
  const follow = async (listener: (position: Position) => void = () => {}) => {
    stop = location.subscribe(listener)
    // Advancing by nothing still lets the promises run on which the start of a watch waits: the
    // check of the permission, then the plugin's reply.
    await vi.advanceTimersByTimeAsync(0)
  }

  beforeEach(() => {
    phone.system = system
    vi.useFakeTimers()
  })
  afterEach(async () => {
    stop()
    await vi.advanceTimersByTimeAsync(0)
  })

  test('the position stream waits for the location service without asking for it', async () => {
    phone.isServiceOn = false
    await follow()
    // The check is repeated every 5 seconds and rejects each time, so twelve rounds pass without a
    // watch.
    await vi.advanceTimersByTimeAsync(60_000)
    expect(watches.size).toBe(0)

    phone.isServiceOn = true
    await vi.advanceTimersByTimeAsync(5_000)
    expect(watches.size).toBe(1)
  })

  test('the position stream starts again after a time without a fix, until it is stopped', async () => {
    const latitudes: number[] = []
    await follow(({ latitude }) => latitudes.push(latitude))
    const [ended] = watches.keys()

    tellTimeout()
    await vi.advanceTimersByTimeAsync(5_000)
    // Exactly one watch, under a new id: the restart has cleared the old one instead of adding to
    // it.
    expect([...watches.keys()]).toEqual([expect.not.stringContaining(ended!)])
    tell(fix(38))
    expect(latitudes).toEqual([38])

    // A fix that comes after a failure calls off the planned restart, so the same watch goes on.
    const ongoing = [...watches.keys()]
    tellTimeout()
    tell(fix(39))
    await vi.advanceTimersByTimeAsync(5_000)
    expect([...watches.keys()]).toEqual(ongoing)

    // Stopping has to clear the restart that is already planned, or a watch would start with
    // nobody listening.
    tellTimeout()
    stop()
    await vi.advanceTimersByTimeAsync(60_000)
    expect(watches.size).toBe(0)
  })

  test('a watch of the approximate location begins anew once the precise one is allowed', async () => {
    // Emptied in place, since the mock holds on to this array.
    accuracies.length = 0
    phone.fine = false
    expect(await location.permission()).toBe('limited')
    await follow()
    // The first return to the app finds the permission unchanged and the third finds a watch that
    // is precise already, so only the second one restarts it.
    for (const isPrecise of [false, true, true]) {
      phone.fine = isPrecise
      outside.become('resumed')
      await vi.advanceTimersByTimeAsync(0)
    }
    // High accuracy makes Android ask for the precise location.
    expect([accuracies, watches.size]).toEqual([[system === 'ios', true], 1])
  })

  test.each([
    ['a precise watch leaves out an old fix at its start, and its repetition', true, 38],
    ['an approximate watch begins with any fix, as the next may be minutes away', false, 60],
  ])('%s', async (_, isPrecise, expected) => {
    phone.fine = isPrecise
    const latitudes: number[] = []
    await follow(({ latitude }) => latitudes.push(latitude))
    const tellOld = (latitude: number, ageMs: number) =>
      tell({ timestamp: Date.now() - ageMs, coords: { latitude } } as never)
    // 70 seconds is over the limit of 60, so a precise watch drops this fix and its repetition.
    // The next is over the limit too, at 65, but has another timestamp and is taken.
    tellOld(60, 70_000)
    tellOld(60, 70_000)
    // The clock of the satellites may be behind the phone's.
    tellOld(38, 65_000)
    expect(latitudes[0]).toBe(expected)
  })

  test.each([
    ['if that is younger than 5 seconds', true, 39],
    ['however old, if that is approximate', false, 38],
  ])('a single position is the last fix of a running watch, %s', async (_, isPrecise, expected) => {
    phone.fine = isPrecise
    await follow()
    tell(fix(38))
    await vi.advanceTimersByTimeAsync(4_900)
    // With no time to wait, the answer can only be the stored fix.
    expect(await location.position(0)).toMatchObject({ latitude: 38 })

    // While the phone sleeps, timers and performance.now() stand still.
    vi.setSystemTime(Date.now() + 60_000)
    // The stored fix is now 64.9 seconds old: a precise watch waits for the next one, a rough one
    // still answers with 38.
    const next = location.position()
    tell(fix(39))
    expect(await next).toMatchObject({ latitude: expected })
  })

  test('a single position is the next fix of the one watch, or fails after its time limit', async () => {
    await follow()
    const positions = [location.position(), location.position(3_000)]
    // Attached before the time advances, so that the rejection finds a handler.
    const late = expect(positions[1]).rejects.toThrow('No position')
    await vi.advanceTimersByTimeAsync(3_000)
    await late
    expect(watches.size).toBe(1)
    // The stream ends here, but the first request is still waiting and keeps the watch running
    // until its fix arrives.
    stop()
    tell(fix(38))
    expect(await positions[0]).toMatchObject({ latitude: 38 })
    await vi.advanceTimersByTimeAsync(0)
    expect(watches.size).toBe(0)
  })
})

test('of the fixes that an iPhone repeats at each turn of the compass, one is told every 5 seconds', async () => {
  vi.useFakeTimers()
  phone.system = 'ios'
  const listener = vi.fn()
  const stop = location.subscribe(listener)
  for (let tenths = 0; tenths < 100; tenths++) {
    await vi.advanceTimersByTimeAsync(100)
    for (const tell of watches.values()) tell({ timestamp: 0, coords: { latitude: 38 } } as never)
  }
  // Fixes come every 100 ms for 10 seconds. Those at 0.1 and 5.1 seconds are told; the next would
  // be due at 10.1.
  expect(listener).toHaveBeenCalledTimes(2)
  stop()
  await vi.advanceTimersByTimeAsync(0)
})
