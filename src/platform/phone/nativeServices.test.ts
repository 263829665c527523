/*
 * Tests the beacons, steps, compass and byte streams against one mocked native side. The mocked
 * plugins register their listeners in a shared map by event name, and the tests play the phone by
 * emitting events under those names. Subscriptions start and stop asynchronously, so a test calls
 * `settle` before it emits or looks at what is left.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { memoryPlatform } from '../memory'
import { phoneBeacons } from './beacons'
import { phoneByteStreams } from './byteStreams'
import { phoneCompass } from './compass'
import { phoneSteps } from './steps'

/** Stands in for the native side of the three plugins. */
const native = vi.hoisted(() => {
  // Holds one listener for each name: a second registration replaces the first, and a late
  // `remove` of the first would delete the second.
  const listeners = new Map<string, (event: unknown) => void>()
  const listen = async (name: string, listener: (event: unknown) => void) => {
    listeners.set(name, listener)
    return { remove: async () => void listeners.delete(name) }
  }
  return {
    listeners,
    listen,
    connect: vi.fn<(options: { id: string }) => Promise<void>>(),
    write: vi.fn(async () => {}),
    emit: (name: string, event: unknown) => listeners.get(name)?.(event),
  }
})
vi.mock('@quenvalde/native-services', () => ({
  NativeServices: {
    addListener: native.listen,
    startCompass: async () => {},
    stopCompass: async () => {},
    connect: native.connect,
    write: native.write,
  },
}))
vi.mock('@capgo/capacitor-pedometer', () => ({
  CapacitorPedometer: {
    addListener: native.listen,
    isAvailable: async () => ({ stepCounting: true }),
    startMeasurementUpdates: async () => {},
    stopMeasurementUpdates: async () => {},
  },
}))
// The module's other exports stay real; only the client is replaced.
vi.mock('@capacitor-community/bluetooth-le', async original => ({
  ...(await original<object>()),
  BleClient: {
    initialize: async () => {},
    startEnabledNotifications: (listener: () => void) => native.listen('enabled', listener),
    stopEnabledNotifications: async () => native.listeners.delete('enabled'),
    requestLEScan: (_options: object, listener: () => void) => native.listen('scan', listener),
    stopLEScan: async () => native.listeners.delete('scan'),
  },
}))

/**
 * Lets the promises that are already under way run to their end, as `setImmediate` comes after
 * them.
 */
const settle = () => new Promise(setImmediate)
beforeEach(() => native.listeners.clear())

test('Android tells the iBeacons of one UUID, also after Bluetooth has been off', async () => {
  const uuid = '5f3b7c1e-8a42-4d19-b6e0-2c94d7a1f835'
  const advertise = (hex: string) => {
    const data = new DataView(Uint8Array.from(Buffer.from(hex, 'hex')).buffer)
    native.emit('scan', { rssi: -71, manufacturerData: { 76: data } })
  }
  const heard: unknown[] = []
  const stop = phoneBeacons.subscribe(uuid, sighting => heard.push(sighting))
  await settle()

  // Switching Bluetooth off ends the scan without a word.
  native.listeners.delete('scan')
  // The scan's listener was just deleted, so the sightings below are heard only if this event
  // makes the code scan anew.
  native.emit('enabled', true)
  advertise(`0215${uuid.replaceAll('-', '')}0102fffec5`)
  // Another UUID, and then data that is cut short: neither may be told, and the short one mustn't
  // throw.
  advertise(`0215${'ab'.repeat(16)}00010002c5`)
  advertise('0215ab')
  // The two numbers are read with the high byte first: 0x0102 is 258 and 0xfffe is 65,534.
  expect(heard).toEqual([{ uuid, major: 258, minor: 65_534, rssi: -71 }])

  stop()
  await settle()
  // Stopping must also remove the listener for Bluetooth being switched on, or that would start a
  // scan again.
  expect([...native.listeners.keys()]).toEqual([])
})

test('each step of a growing count is told once, also when the counter is stopped and started at once', async () => {
  let steps = 0
  // Subscribes and unsubscribes in one go, so this stop is still under way when the next line
  // starts the counter again.
  phoneSteps(memoryPlatform().platform.lifecycle).subscribe(() => {})()
  const stop = phoneSteps(memoryPlatform().platform.lifecycle).subscribe(() => steps++)
  await settle()
  // Counts as 0 + 3 + 0 + 0 + 4 = 7: the drop to 2 tells nothing and doesn't lower the count from
  // which 7 is measured.
  for (const numberOfSteps of [0, 3, 3, 2, 7]) native.emit('measurement', { numberOfSteps })
  expect(steps).toBe(7)
  stop()
  await settle()
})

// The angle of the screen is added to the heading, and a full turn taken off: 280 + 90 = 370,
// which is 10.
test.each([
  ['upright', 0, 10],
  ['turned to the left', 90, 280],
  ['upside down', 180, 190],
  ['turned to the right', 270, 100],
])('the compass of a phone that is %s tells where the visitor looks', async (_, angle, heading) => {
  vi.stubGlobal('screen', { orientation: { angle } })
  const listener = vi.fn()
  const stop = phoneCompass.subscribe(listener)
  await settle()
  native.emit('heading', { heading })
  expect(listener).toHaveBeenCalledWith(10)
  stop()
  await settle()
})

test('each connection gets its own bytes, and one that is refused tells nothing', async () => {
  const streams = await phoneByteStreams()
  const told: string[] = []
  const open = (name: string) =>
    streams.open(
      { host: '127.0.0.1', port: 5672, webSocketUrl: '' },
      { onData: bytes => told.push(`${name} ${bytes}`), onClosed: () => told.push(`${name} closed`) },
    )

  // The refused connection also reports that it closed, before the rejection; `told` must hold no
  // trace of it.
  native.connect.mockImplementationOnce(async ({ id }) => {
    await settle()
    native.emit('closed', { id })
    throw new Error('Refused')
  })
  await expect(open('refused')).rejects.toThrow()
  native.connect.mockResolvedValue()
  const [first] = await Promise.all([open('first'), open('second')])
  // The first call belongs to the refused connection and is skipped.
  const [, firstId, secondId] = native.connect.mock.calls.map(([{ id }]) => id)

  first.write(Uint8Array.of(0, 206, 255))
  // Bytes cross to the native side as base64 in both directions. The data goes to the second
  // connection and the closing to the first, so a mix-up of ids would show in `told`.
  native.emit('data', { id: secondId, bytes: 'AM7/' })
  native.emit('closed', { id: firstId })
  await settle()
  expect(native.write).toHaveBeenCalledWith({ id: firstId, bytes: 'AM7/' })
  expect(told).toEqual(['second 0,206,255', 'first closed'])
})
