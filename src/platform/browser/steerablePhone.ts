import type { ConnectivityState, DeviceProfile, PermissionState, Platform } from '../platform'
import { Subscribers } from '../subscribers'
import { textRecord } from '../textRecord'
import { sampleAddresses } from './sampleAddresses'
import type { Transmitter } from './signals'
import { standInCamera } from './standInCamera'
import { type Standpoint, Walker, type Waypoint } from './Walker'

interface Settings {
  connectivity?: ConnectivityState
  place?: Standpoint | null
  beacons?: Transmitter[]
  isLocationOn?: boolean
  isBluetoothOn?: boolean
  isNfcOn?: boolean
  heldPicture?: string | null
  permissions: Partial<Record<'location' | 'steps', PermissionState>>
  device: Partial<DeviceProfile>
}

/** What was set stays for the tab, so that the app can be started anew without a connection, for example. */
const settingsKey = 'steerable phone'
const readSettings = (): Settings =>
  JSON.parse(sessionStorage.getItem(settingsKey) ?? '{ "permissions": {}, "device": {} }')

export type SteerablePhone = ReturnType<typeof steerable>['phone']

/**
 * A stand-in for the phone, which the desk, the journeys and the browser's console steer as `phone`. What is not set
 * comes from the browser. It is part of development and test builds only.
 */
export function steerable(browser: Platform) {
  const connections = new Subscribers<ConnectivityState>()
  const tags = new Subscribers<Uint8Array>()
  const set = readSettings()
  const keep = () => sessionStorage.setItem(settingsKey, JSON.stringify(set))
  const walker = new Walker(place => {
    set.place = place
    keep()
  })
  walker.beacons = set.beacons ?? []
  if (set.place) walker.stand(set.place)
  const asked = {
    shares: [] as string[],
    links: [] as string[],
    vibrations: [] as number[],
    requests: [] as string[],
  }

  const phone = {
    /** "wifi", "mobile" or "none"; nothing: what the browser says. */
    connect(state?: ConnectivityState) {
      set.connectivity = state
      keep()
      void platform.connectivity.state().then(now => connections.tell(now))
    },
    /** Puts the visitor somewhere, and ends a walk; `null`: no position can be had. */
    stand: (place: Standpoint | null) => walker.stand(place),
    /** Starts at the first waypoint and walks on as the clock runs. A pace of 2 is twice as fast. */
    walk: (route: Waypoint[], pace = 1) => walker.walk(route, pace),
    /** The beacons that there are to hear. */
    placeBeacons(beacons: Transmitter[]) {
      set.beacons = beacons
      walker.beacons = beacons
      keep()
    },
    /** What the visitor answers when the app asks for a permission. */
    answer(permission: keyof typeof set.permissions, state: PermissionState) {
      set.permissions[permission] = state
      keep()
    },
    switchLocation(on: boolean) {
      set.isLocationOn = on
      keep()
    },
    switchBluetooth(on: boolean) {
      set.isBluetoothOn = on
      keep()
    },
    switchNfc(on: boolean) {
      set.isNfcOn = on
      keep()
    },
    /** Touches an NFC tag with this text. */
    touchTag: (text: string) => set.isNfcOn && tags.tell(textRecord(text)),
    /** Holds a picture, given by its address, before the camera until that is closed; `null`: a bare wall. */
    showToCamera(picture: string | null) {
      set.heldPicture = picture
      keep()
    },
    /** For example `phone.be({ system: 'iOS' })`. */
    be(profile: Partial<DeviceProfile>) {
      set.device = { ...set.device, ...profile }
      keep()
    },
    /** What is set at this moment. */
    status: () => ({ ...set, isWalking: walker.isWalking, isReadingTags: !tags.isEmpty }),
    /** The sensors that the app listens to. */
    sensorsInUse() {
      const { sightings, steps, headings, fixes } = walker
      const sensors = { beacons: sightings, steps, compass: headings, location: fixes, nfc: tags }
      return Object.entries(sensors).flatMap(([name, listeners]) => (listeners.isEmpty ? [] : name))
    },
    /** A value of the app's encrypted store. */
    stored: (key: string) => browser.encryptedStore.read(key),
    /** What the app has asked of the phone. */
    asked,
  }

  const { location, bluetooth, connectivity, device, app, links } = browser
  const record =
    (request: string, act: () => Promise<void> = async () => {}) =>
    async () => {
      asked.requests.push(request)
      await act()
    }
  const platform: Platform = {
    ...browser,
    connectivity: {
      state: async () => set.connectivity ?? connectivity.state(),
      subscribe(listener) {
        const stop = connectivity.subscribe(state => {
          if (!set.connectivity) listener(state)
        })
        const stopSteered = connections.add(listener)
        return () => {
          stop()
          stopSteered()
        }
      },
    },
    byteStreams: {
      async open(address, listener) {
        if (set.connectivity === 'none') throw new Error('No connection')
        const stream = await browser.byteStreams.open(address, {
          onData: bytes => listener.onData(bytes),
          onClosed() {
            stop()
            listener.onClosed()
          },
        })
        const stop = connections.add(state => state === 'none' && stream.close())
        return stream
      },
    },
    location: {
      isServiceOn: async () => set.isLocationOn ?? location.isServiceOn(),
      requestService: async () => set.isLocationOn ?? location.requestService(),
      permission: async () => set.permissions.location ?? location.permission(),
      requestPermission: async () => set.permissions.location ?? location.requestPermission(),
      async position(timeLimitMs) {
        if (set.place === undefined) return location.position(timeLimitMs)
        if (!walker.fix || set.isLocationOn === false) throw new Error('No position')
        return walker.fix
      },
      subscribe(listener) {
        const isSteered = () => set.place !== undefined
        const stop = isSteered()
          ? () => {}
          : location.subscribe(position => {
              if (!isSteered()) listener(position)
            })
        const tell = () => walker.fix && set.isLocationOn !== false && listener(walker.fix)
        const stopSteered = walker.fixes.add(tell)
        tell()
        return () => {
          stop()
          stopSteered()
        }
      },
    },
    geocoder: sampleAddresses,
    bluetooth: {
      ...bluetooth,
      isOn: async () => set.isBluetoothOn ?? bluetooth.isOn(),
      switch: async on => {
        phone.switchBluetooth(on)
        return true
      },
    },
    beacons: {
      ...browser.beacons,
      subscribe: (uuid, listener) =>
        walker.sightings.add(sighting => {
          if (set.isBluetoothOn && sighting.uuid.toLowerCase() === uuid) listener(sighting)
        }),
    },
    steps: {
      // Unlike a browser, the stand-in counts steps.
      requestPermission: async () => (set.permissions.steps ?? 'granted') === 'granted',
      subscribe: listener => walker.steps.add(listener),
    },
    compass: { isAvailable: async () => true, subscribe: listener => walker.headings.add(listener) },
    camera: {
      async open() {
        if (set.heldPicture === undefined) return browser.camera.open()
        return standInCamera(
          () => set.heldPicture,
          () => phone.showToCamera(null),
        )
      },
    },
    nfc: { isAvailable: async () => set.isNfcOn ?? false, subscribe: listener => tags.add(listener) },
    device: { ...device, profile: async () => ({ ...(await device.profile()), ...set.device }) },
    app: {
      restart: record('restart', app.restart),
      close: record('close', app.close),
    },
    links: {
      async open(url) {
        asked.links.push(url)
        return links.open(url)
      },
      async openMap(query) {
        asked.links.push(`map:${query}`)
        return links.openMap(query)
      },
    },
    share: { text: async text => void asked.shares.push(text) },
    vibration: { vibrate: async duration => void asked.vibrations.push(duration) },
    systemSettings: {
      openLocation: record('location settings'),
      openBluetooth: record('bluetooth settings'),
      openApp: record('app settings'),
    },
    appStore: {
      openPage: record('store page'),
      async requestReview() {
        if (set.device.system !== 'iOS') return false
        asked.requests.push('review prompt')
        return true
      },
    },
  }
  return { phone, platform }
}
