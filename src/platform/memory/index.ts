/*
 * Builds two sides of one state: `platform`, which the app calls, and `phone`, which a test holds.
 * Answers such as permissions and settings are read from `phone` at the moment of the call, so a
 * test can change them midway. Events go the other way: methods such as `move` and `hear` tell the
 * listeners that subscribed through `platform`. Requests that would leave the app, such as opening
 * a link, are only recorded in `phone.asked`. Each call builds a new phone with its own state.
 */
import type {
  BoxValue,
  ConnectivityState,
  DeviceProfile,
  LifecycleState,
  NfcNews,
  PermissionState,
  Platform,
  Position,
  Sighting,
} from '../platform'
import { Subscribers } from '../subscribers'
import { MemoryAudio } from './audio'
import { LoopbackByteStreams } from './byteStreams'
import { memoryDatabases } from './databases'
import { MemoryFiles } from './files'

/**
 * A phone that lives in memory: for tests and benchmarks under Node. Its outside is in `phone`, where a
 * test sets what the phone answers and sees what the app asked of it.
 */
export function memoryPlatform() {
  // One list of subscribers for each kind of event. They stay outside `phone`, so a test reaches
  // them through its methods, and `runningSensors` looks at five of them to tell which are in use.
  const positions = new Subscribers<Position>()
  const connections = new Subscribers<ConnectivityState>()
  const lifecycle = new Subscribers<LifecycleState>()
  const sightings = new Subscribers<Sighting>()
  const steps = new Subscribers<void>()
  const headings = new Subscribers<number>()
  const tags = new Subscribers<NfcNews>()
  const phone = {
    store: new Map<string, string>(),
    boxes: new Map<string, Map<string, BoxValue>>(),
    files: new MemoryFiles(),
    audio: new MemoryAudio(),
    byteStreams: new LoopbackByteStreams(),
    connectivity: 'wifi' as ConnectivityState,
    position: undefined as Position | undefined,
    locationPermission: 'granted' as PermissionState,
    mayCountSteps: true,
    isLocationOn: true,
    isBluetoothOn: true,
    hasCompass: true,
    hasNfc: true,
    profile: {
      system: 'Android',
      systemVersion: '14',
      sdk: 34,
      manufacturer: 'Memory',
      model: 'Test phone',
      name: 'Test phone',
      id: 'test-device',
    } as DeviceProfile,
    /** What the app asked of the phone, in order: "share <text>", "open <link>", "restart", ... */
    asked: [] as string[],
    // The state is stored before the listeners are told, so one that reads it back gets the new
    // state.
    connect(state: ConnectivityState) {
      phone.connectivity = state
      connections.tell(state)
    },
    move(position: Position) {
      phone.position = position
      positions.tell(position)
    },
    /** A beacon of any UUID reaches the app. */
    hear: (sighting: Sighting) => sightings.tell(sighting),
    step: () => steps.tell(),
    turn: (heading: number) => headings.tell(heading),
    touch: (news: NfcNews) => tags.tell(news),
    /** The sensors that the app keeps running. */
    runningSensors: () =>
      Object.entries({ beacons: sightings, compass: headings, location: positions, nfc: tags, steps })
        .filter(([, subscribers]) => !subscribers.isEmpty)
        .map(([name]) => name),
    become: (state: LifecycleState) => lifecycle.tell(state),
  }
  // The request is recorded before the promise is returned, so a test finds it in `asked` even if
  // the caller doesn't wait.
  const ask = async (request: string) => {
    phone.asked.push(request)
  }

  const platform: Platform = {
    encryptedStore: {
      read: async key => phone.store.get(key) ?? null,
      write: async (key, value) => void phone.store.set(key, value),
      delete: async key => void phone.store.delete(key),
      keys: async () => [...phone.store.keys()],
    },
    boxes: {
      open: async name => {
        // The map is kept under the box's name: opening the box again finds the earlier values,
        // and a test can fill or inspect it through `phone.boxes`.
        const values = phone.boxes.get(name) ?? new Map<string, BoxValue>()
        phone.boxes.set(name, values)
        return {
          get: key => values.get(key),
          put: (key, value) => void values.set(key, value),
        }
      },
    },
    files: phone.files,
    http: { repliesArriveWhole: false },
    databases: memoryDatabases(),
    pictures: {
      decodes: async bytes => hasPictureSignature(bytes),
      // The URL `memory:/media/a.png` leads back to the file `/media/a.png`. A PNG or JPEG
      // measures 200 by 100 whatever it holds, other contents give null, and a missing file
      // rejects.
      sizeOf: async url =>
        hasPictureSignature(await phone.files.read(url.replace('memory:', '')))
          ? { width: 200, height: 100 }
          : null,
    },
    audio: phone.audio,
    byteStreams: phone.byteStreams,
    connectivity: {
      state: async () => phone.connectivity,
      subscribe: listener => connections.add(listener),
    },
    location: {
      isServiceOn: async () => phone.isLocationOn,
      // Asking changes nothing: the answer is whatever the test has set.
      requestService: async () => phone.isLocationOn,
      permission: async () => phone.locationPermission,
      requestPermission: async () => phone.locationPermission,
      position: async () => {
        if (!phone.position) throw new Error('No position')
        return phone.position
      },
      subscribe: listener => positions.add(listener),
    },
    geocoder: { addressAt: async () => null, areaAt: async () => null, search: async () => null },
    bluetooth: {
      isOn: async () => phone.isBluetoothOn,
      isReadable: async () => true,
      requestPermission: async () => true,
      // This does change the state, so `isOn` gives the new value afterwards.
      switch: async on => {
        phone.isBluetoothOn = on
        return true
      },
    },
    beacons: { requestPermission: async () => true, subscribe: (_uuid, listener) => sightings.add(listener) },
    steps: { requestPermission: async () => phone.mayCountSteps, subscribe: listener => steps.add(listener) },
    compass: { isAvailable: async () => phone.hasCompass, subscribe: listener => headings.add(listener) },
    camera: { open: () => Promise.reject(new Error('No camera')) },
    nfc: { isAvailable: async () => phone.hasNfc, subscribe: listener => tags.add(listener) },
    device: {
      profile: async () => phone.profile,
      appVersion: async () => '1.0.0',
    },
    lifecycle: {
      subscribe: listener => lifecycle.add(listener),
      // The listener is dropped, so no test can press "back" through this phone.
      onBack: () => () => {},
    },
    app: {
      restart: () => ask('restart'),
      close: () => ask('close'),
    },
    screen: { keepOn: () => ask('keep the screen on') },
    links: {
      open: async url => {
        phone.asked.push(`open ${url}`)
        return true
      },
      openMap: async query => {
        phone.asked.push(`map ${query}`)
        return true
      },
    },
    share: { text: text => ask(`share ${text}`) },
    vibration: { vibrate: duration => ask(`vibrate ${duration}`) },
    systemSettings: {
      openLocation: () => ask('location settings'),
      openBluetooth: () => ask('bluetooth settings'),
      openApp: () => ask('app settings'),
    },
    appStore: {
      openPage: () => ask('store page'),
      // With the default profile, Android, this answers false and records nothing. A test must set
      // `system` to 'iOS' to get true and find "review prompt" in `asked`.
      async requestReview() {
        if (phone.profile.system !== 'iOS') return false
        await ask('review prompt')
        return true
      },
    },
  }
  return { platform, phone }
}

/**
 * Looks at the first three bytes only, so a test's picture needs no more than those. In a shorter
 * array the missing bytes are undefined and match neither signature.
 */
function hasPictureSignature([first, second, third]: Uint8Array) {
  const isPng = first === 0x89 && second === 0x50 && third === 0x4e
  const isJpeg = first === 0xff && second === 0xd8 && third === 0xff
  return isPng || isJpeg
}
