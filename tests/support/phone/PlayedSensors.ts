import {
  fixAt,
  type Place,
  seededNoise,
  sightingsAt,
  type Transmitter,
} from '../../../src/platform/browser/signals'
import type { Sighting } from '../../../src/platform/platform'
import type { Bridge, Plugin, System } from './Bridge'

/** What the phone senses of the visitor, and the plugins that tell it. */
export class PlayedSensors {
  place?: Place & { heading?: number }
  beacons: readonly Transmitter[] = []
  /** What the visitor answers when Android asks for "Nearby devices", or iOS for Bluetooth. */
  allowsBluetooth = true
  #isLocationAllowed = false
  #isBluetoothStarted = false
  #isListeningForBeacons = false
  #isCompassOn = false
  readonly #positionWatches = new Set<string>()
  /** The steps since the pedometer's start; absent while it is off. */
  #steps?: number
  readonly #noise = seededNoise(1)
  readonly #bridge: Bridge
  readonly #system: System

  constructor(bridge: Bridge, system: System) {
    this.#bridge = bridge
    this.#system = system
  }

  get isCountingSteps() {
    return this.#steps !== undefined
  }

  /** Tells the app once what there is to sense at the visitor's place. */
  async report() {
    const { place } = this
    const bridge = this.#bridge
    if (!place) return
    if (this.#isCompassOn) await bridge.notify('NativeServices.heading', { heading: place.heading ?? 0 })
    for (const watch of this.#positionWatches) {
      const fix = await this.fix()
      await bridge.callBack(watch, fix)
      // An iPhone repeats its last fix whenever the compass turns.
      if (this.#system === 'ios') await bridge.callBack(watch, fix)
    }
    if (!this.#isListeningForBeacons) return
    for (const sighting of sightingsAt(place, this.beacons, this.#noise)) {
      if (this.#system === 'android') await bridge.notify('BluetoothLe.onScanResult', scanResultOf(sighting))
      else await bridge.notify('NativeServices.beacon', { ...sighting, uuid: sighting.uuid.toUpperCase() })
    }
  }

  /** The pedometer counts on while the app is away, and tells the sum with its next report. */
  countSteps(count: number) {
    if (this.#steps !== undefined) this.#steps += count
  }

  async reportSteps() {
    if (this.#steps === undefined) return
    await this.#bridge.notify('CapacitorPedometer.measurement', { numberOfSteps: this.#steps })
  }

  switchOff() {
    this.#isListeningForBeacons = this.#isCompassOn = false
  }

  private async fix() {
    if (!this.place) throw new Error('Could not obtain location in time')
    return { timestamp: await this.#bridge.now(), coords: fixAt(this.place, this.#noise) }
  }

  private locationPermissions() {
    const state = this.#isLocationAllowed ? 'granted' : 'prompt'
    return { location: state, coarseLocation: state }
  }

  /** The Bluetooth plugin refuses every call until it has been given its permissions. */
  private onceStarted(work: () => unknown = () => {}) {
    return () => {
      if (!this.#isBluetoothStarted) throw new Error('Bluetooth LE not initialized.')
      return work()
    }
  }

  readonly #listenForBeacons = (on: boolean) => () => {
    this.#isListeningForBeacons = on
  }

  readonly #switchCompass = (on: boolean) => () => {
    this.#isCompassOn = on
  }

  readonly plugins = {
    Geolocation: {
      checkPermissions: () => this.locationPermissions(),
      requestPermissions: () => {
        this.#isLocationAllowed = true
        return this.locationPermissions()
      },
      getCurrentPosition: () => {
        if (this.#system === 'android') return this.fix()
        // An iPhone's single fix comes too late, and the plugin then ends every watch too.
        this.#positionWatches.clear()
        throw new Error('Could not obtain location in time')
      },
      watchPosition: (_options, callbackId) => {
        this.#positionWatches.add(callbackId)
        // The first fix comes at once, the others by `report`.
        if (this.place) void this.fix().then(fix => this.#bridge.callBack(callbackId, fix))
        return new Promise(() => {})
      },
      clearWatch: ({ id }) => void this.#positionWatches.delete(id),
    },

    BluetoothLe: {
      initialize: () => {
        if (!this.allowsBluetooth) throw new Error('Permission denied.')
        this.#isBluetoothStarted = true
      },
      isEnabled: this.onceStarted(() => ({ value: true })),
      startEnabledNotifications: this.onceStarted(),
      stopEnabledNotifications: () => {},
      requestLEScan: this.onceStarted(this.#listenForBeacons(true)),
      stopLEScan: this.onceStarted(this.#listenForBeacons(false)),
    },

    CapacitorPedometer: {
      isAvailable: () => ({ stepCounting: true }),
      requestPermissions: () => ({ activityRecognition: 'granted' }),
      startMeasurementUpdates: () => {
        this.#steps ??= 0
      },
      stopMeasurementUpdates: () => {
        this.#steps = undefined
      },
    },
  } satisfies Record<string, Plugin>

  /** The sensor methods of the app's own plugin. */
  readonly nativeServices: Plugin = {
    isBluetoothOn: () => ({ value: true }),
    isBluetoothAllowed: () => ({ value: this.#isBluetoothStarted }),
    isLocationPrecise: () => ({ value: true }),
    startRanging: this.#listenForBeacons(true),
    stopRanging: this.#listenForBeacons(false),
    hasCompass: () => ({ value: true }),
    startCompass: this.#switchCompass(true),
    stopCompass: this.#switchCompass(false),
  }
}

/** An iBeacon's advertisement, in the hexadecimal digits in which the Bluetooth plugin hands it over. */
function scanResultOf({ uuid, major, minor, rssi }: Sighting) {
  const twoBytes = (number: number) => number.toString(16).padStart(4, '0')
  const data = `0215${uuid.replaceAll('-', '')}${twoBytes(major)}${twoBytes(minor)}c5`
  return { device: { deviceId: `${major}:${minor}` }, rssi, manufacturerData: { 76: data } }
}
