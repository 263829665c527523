import type {
  ConnectivityState,
  DeviceProfile,
  PermissionName,
  PermissionState,
  Platform,
  Position,
} from '../platform'
import { Subscribers } from '../subscribers'

interface Settings {
  connectivity?: ConnectivityState
  position?: Position | null
  isLocationOn?: boolean
  isBluetoothOn?: boolean
  permissions: Partial<Record<'location' | PermissionName, PermissionState>>
  device: Partial<DeviceProfile>
}

/** What was set stays for the tab, so that the app can be started anew without a connection, for example. */
const settingsKey = 'steerable phone'
const readSettings = (): Settings =>
  JSON.parse(sessionStorage.getItem(settingsKey) ?? '{ "permissions": {}, "device": {} }')

/**
 * A phone that a tester or a visitor at a desk steers from the browser's console, as `phone`. What it does
 * not set comes from the browser. It is part of development and test builds only.
 */
export function steerable(browser: Platform): Platform {
  const connections = new Subscribers<ConnectivityState>()
  const positions = new Subscribers<Position>()
  const set = readSettings()
  const keep = () => sessionStorage.setItem(settingsKey, JSON.stringify(set))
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
    /** Puts the visitor somewhere; `null`: no position can be had. */
    stand(place: { latitude: number; longitude: number; accuracy?: number; heading?: number } | null) {
      set.position = place && {
        accuracy: 5,
        altitude: null,
        heading: null,
        speed: null,
        ...place,
        timestamp: Date.now(),
      }
      keep()
      if (set.position) positions.tell(set.position)
    },
    /** What the visitor answers when the app asks for "location" or "camera". */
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
    /** For example `phone.be({ system: 'iOS' })`. */
    be(profile: Partial<DeviceProfile>) {
      set.device = { ...set.device, ...profile }
      keep()
    },
    /** What the app has asked of the phone. */
    asked,
  }
  Object.assign(globalThis, { phone })

  const { location, permissions, bluetooth, connectivity, device, app, links, systemSettings } = browser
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
    location: {
      isServiceOn: async () => set.isLocationOn ?? location.isServiceOn(),
      requestService: async () => set.isLocationOn ?? location.requestService(),
      permission: async () => set.permissions.location ?? location.permission(),
      requestPermission: async () => set.permissions.location ?? location.requestPermission(),
      async position(timeLimitMs) {
        if (set.position === null) throw new Error('No position')
        return set.position ?? location.position(timeLimitMs)
      },
      subscribe(listener) {
        const isSteered = () => set.position !== undefined
        const stop = isSteered()
          ? () => {}
          : location.subscribe(position => {
              if (!isSteered()) listener(position)
            })
        const stopSteered = positions.add(listener)
        if (set.position) listener(set.position)
        return () => {
          stop()
          stopSteered()
        }
      },
    },
    permissions: { request: async name => set.permissions[name] ?? permissions.request(name) },
    bluetooth: {
      isOn: async () => set.isBluetoothOn ?? bluetooth.isOn(),
      switch: async on => {
        phone.switchBluetooth(on)
        return true
      },
    },
    device: { ...device, profile: async () => ({ ...(await device.profile()), ...set.device }) },
    app: {
      restart: record('restart', app.restart),
      close: record('close', app.close),
      exit: record('exit', app.exit),
    },
    links: {
      async open(url) {
        asked.links.push(url)
        return links.open(url)
      },
      async openMap(latitude, longitude, label) {
        asked.links.push(`map:${latitude},${longitude} ${label}`)
        return links.openMap(latitude, longitude, label)
      },
    },
    share: { text: async text => void asked.shares.push(text) },
    vibration: { vibrate: async duration => void asked.vibrations.push(duration) },
    systemSettings: {
      ...systemSettings,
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
  return platform
}
