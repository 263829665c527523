/**
 * What the phone gives to the app, one small interface a service. `browser/` holds the version for a
 * desktop browser, `phone/` the one for the Android and iOS shells; start-up installs one of them. Other
 * folders don't know which; where the app itself differs between Android and iOS, it asks `device.profile()`.
 */
export interface Platform {
  encryptedStore: EncryptedStore
  boxes: Boxes
  files: Files
  http: Http
  databases: Databases
  pictures: Pictures
  audio: AudioService
  connectivity: Connectivity
  byteStreams: ByteStreams
  location: LocationService
  geocoder: Geocoder
  bluetooth: Bluetooth
  beacons: Beacons
  steps: Steps
  compass: Compass
  camera: Camera
  nfc: NfcReader
  device: DeviceInformation
  lifecycle: Lifecycle
  app: AppControl
  screen: Screen
  links: Links
  share: ShareSheet
  vibration: Vibration
  systemSettings: SystemSettings
  appStore: AppStore
}

/** Texts that the device keeps encrypted. The app reaches them through `secureStorage`. */
export interface EncryptedStore {
  read(key: string): Promise<string | null>
  write(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
  keys(): Promise<string[]>
}

/** Small named key-value stores. Once a box is open, its values are read synchronously. */
export interface Boxes {
  open(name: string): Promise<Box>
}
export type BoxValue = string | boolean
export interface Box {
  get(key: string): BoxValue | undefined
  put(key: string, value: BoxValue): void
}

export interface Files {
  /** The directory that holds downloaded media and nothing else. */
  mediaDirectory(): Promise<string>
  /** An empty file counts as missing: it is what a write leaves that was killed or met a full disk. */
  exists(path: string): Promise<boolean>
  /** Bytes; rejects when there is no such file. */
  length(path: string): Promise<number>
  read(path: string): Promise<Uint8Array<ArrayBuffer>>
  /** Writes the whole file, replacing what was there. */
  write(path: string, bytes: Uint8Array<ArrayBuffer>): Promise<void>
  /** The new name appears only with the whole file. A file that had this name is replaced. */
  rename(from: string, to: string): Promise<void>
  /** A file that does not exist is no failure. */
  delete(path: string): Promise<void>
  /** With all that is in it. A directory that does not exist is no failure. */
  deleteDirectory(path: string): Promise<void>
  /** An address that an image or audio element can show. Rejects when there is no such file. */
  url(path: string): Promise<string>
}

/** Where requests differ between the systems. All else goes through `fetch`. */
export interface Http {
  /** On iOS `fetch` hands over a reply only once all of it has arrived. */
  repliesArriveWhole: boolean
  /**
   * Have the system write a reply straight to a file, and answer its status. They reject with a `WriteFailure` when the
   * device has no room for it. Absent where the app has to do that.
   */
  downloadPicture?: (download: FileDownload) => Promise<number>
  downloadRecording?: (download: FileDownload) => Promise<number>
}
export interface FileDownload {
  url: string
  headers: Record<string, string>
  path: string
  /** Aborted when the file is no longer wanted. */
  signal: AbortSignal
  /** Called as pieces arrive. */
  onProgress(): void
}

export interface Pictures {
  /** Whether these bytes are a picture that can be shown. */
  decodes(bytes: Uint8Array<ArrayBuffer>): Promise<boolean>
  /** The size in pixels of the picture at this address, without decoding it; null if there is none. */
  sizeOf(url: string): Promise<{ width: number; height: number } | null>
}

export interface AudioService {
  /** Opens a recording in a player of its own; several can sound at once. `changed` is called whenever a field of the sound changes. */
  open(address: string, changed: () => void): Sound
}
/** Times are in seconds. */
export interface Sound {
  readonly position: number
  /** 0 until it is known. */
  readonly duration: number
  readonly isPaused: boolean
  readonly hasEnded: boolean
  /** The recording can't be played, or no further. */
  readonly hasFailed: boolean
  /**
   * Ends once it sounds. Rejects when it doesn't come to that: paused meanwhile, not to be had, or refused by a
   * browser that allows no sound before the first touch.
   */
  play(): Promise<void>
  pause(): void
  seek(position: number): void
  mute(isMuted: boolean): void
  /** Ends the sound and frees the player. */
  release(): void
}

export type SqlValue = string | number | null
export type SqlRow = Record<string, SqlValue>
export interface SqlStatement {
  /** One statement with a "?" for each value. */
  sql: string
  values?: readonly SqlValue[]
  /** In place of `values`, for writes: the statement runs once for each entry. */
  each?: readonly (readonly SqlValue[])[]
}
export interface SqlChanges {
  /** Rows inserted, updated or deleted by all the statements together. */
  changes: number
  lastInsertId: number
}
export interface Databases {
  /**
   * Opens the one connection to a database, which is made when there is none. Only one tab of a browser can
   * have it: `wait` is called when another one does, and the answer comes once that tab is gone.
   */
  open(fileName: string, wait?: () => void): Promise<SqlConnection>
}
/** Takes its calls in the order in which they are made; each runs alone. */
export interface SqlConnection {
  /** The rows of one reading statement. Of a column name that stands twice, the later value is kept. */
  query(statement: SqlStatement): Promise<SqlRow[]>
  /** Runs the statements as one unit: all of them take effect or none. */
  write(statements: readonly SqlStatement[]): Promise<SqlChanges>
  close(): Promise<void>
}

/** Any connection that is neither mobile data nor none counts as wifi. */
export type ConnectivityState = 'wifi' | 'mobile' | 'none'
export interface Connectivity {
  state(): Promise<ConnectivityState>
  /** Calls the listener at each change; answers the function that unsubscribes. */
  subscribe(listener: (state: ConnectivityState) => void): () => void
}

/** Two-way streams of bytes to a server; several can be open at once. */
export interface ByteStreams {
  /** Rejects when no connection comes about; the listener is then told nothing. */
  open(address: ByteStreamAddress, listener: ByteStreamListener): Promise<ByteStream>
}
/** Phones open plain TCP to the host and port, a browser opens the WebSocket. */
export interface ByteStreamAddress {
  host: string
  port: number
  webSocketUrl: string
}
export interface ByteStreamListener {
  /** The bytes come in order, in pieces of any size. */
  onData(bytes: Uint8Array): void
  /** The stream has ended or failed. It may also be told after the app's own `close`. */
  onClosed(): void
}
export interface ByteStream {
  /** Writes leave in the order of their calls. Never throws: a write that fails ends the stream. */
  write(bytes: Uint8Array<ArrayBuffer>): void
  /** Does nothing to a stream that has ended. */
  close(): void
}

export interface Position {
  latitude: number
  longitude: number
  /** Metres. */
  accuracy: number
}
export type PermissionState = 'granted' | 'limited' | 'denied' | 'deniedForever'
export interface LocationService {
  isServiceOn(): Promise<boolean>
  /** Asks the visitor to switch the location service on, where the system can; answers whether it is on. */
  requestService(): Promise<boolean>
  permission(): Promise<PermissionState>
  requestPermission(): Promise<PermissionState>
  /** One position at high accuracy, a few seconds old at most; rejects when none comes within the time limit. */
  position(timeLimitMs?: number): Promise<Position>
  /** Tells where the visitor is, every few seconds; answers how to stop. */
  subscribe(listener: (position: Position) => void): () => void
}

/** A found place, named by its town or else its region, with the country; without either, by its address. */
export interface Area {
  name: string
  latitude: number
  longitude: number
}

/** Every lookup answers null, or rejects, when it finds nothing. */
export interface Geocoder {
  /** The address at a place, in one line. */
  addressAt(latitude: number, longitude: number): Promise<string | null>
  areaAt(latitude: number, longitude: number): Promise<Area | null>
  /** The best match for a typed address. */
  search(text: string): Promise<Area | null>
}

export interface Bluetooth {
  /** Never asks for a permission. Where the system doesn't tell without one, Bluetooth is not reported as off. */
  isOn(): Promise<boolean>
  /** Whether `isOn` tells the true state. Never asks for a permission. */
  isReadable(): Promise<boolean>
  /** Answers whether the app may use Bluetooth. */
  requestPermission(): Promise<boolean>
  /** Android only: asks the system to switch Bluetooth on or off; answers whether it did. */
  switch(on: boolean): Promise<boolean>
}

/** One signal of a beacon. */
export interface Sighting {
  uuid: string
  major: number
  minor: number
  /** The strength of the signal in dBm, a negative number; 0 when the phone couldn't measure it. */
  rssi: number
}
export interface Beacons {
  /** Answers whether the app may hear beacons, and asks the visitor where the system has to. */
  requestPermission(): Promise<boolean>
  /**
   * Tells every sighting of the iBeacons with this UUID (in lower case); answers how to stop. While Bluetooth is off
   * nothing is heard, and sightings come again once it is on.
   */
  subscribe(uuid: string, listener: (sighting: Sighting) => void): () => void
}

export interface Steps {
  /** Answers whether the app may count steps. */
  requestPermission(): Promise<boolean>
  /** Tells of each single step that the visitor takes with the app on the screen; answers how to stop. */
  subscribe(listener: () => void): () => void
}

export interface Compass {
  /** Whether the phone has a magnetic-field sensor. */
  isAvailable(): Promise<boolean>
  /**
   * Tells where the top of the screen points, in degrees clockwise from north, or nothing without a sensor; answers
   * how to stop.
   */
  subscribe(listener: (heading: number) => void): () => void
}

interface Camera {
  /** Opens the camera at the back, and asks for it where needed. Rejects when it is refused, missing or in use. */
  open(): Promise<OpenCamera>
}
export interface OpenCamera {
  stream: MediaStream
  /** Absent where the camera has no light. */
  switchTorch?: (on: boolean) => Promise<void>
  close(): void
}

/** The payload of a tag's first record, or that the reading did not start, was cancelled or has timed out. */
export type NfcNews = Uint8Array | 'failed'
export interface NfcReader {
  /** Whether the phone has a reader that is switched on. */
  isAvailable(): Promise<boolean>
  /** Reads tags; answers how to stop. */
  subscribe(listener: (news: NfcNews) => void): () => void
}

export interface DeviceProfile {
  system: 'Android' | 'iOS'
  /** As the system names it: "14", "17.2". */
  systemVersion: string
  /** Android's API level; 0 on iOS. */
  sdk: number
  manufacturer: string
  model: string
  /** The device's own name. */
  name: string
  /** The Android id, or the iOS identifier for the vendor. */
  id: string
}
export interface DeviceInformation {
  profile(): Promise<DeviceProfile>
  /** The version without the build number. */
  appVersion(): Promise<string>
}

export type LifecycleState = 'resumed' | 'inactive' | 'paused'
export interface Lifecycle {
  /** Tells each change to every subscriber; answers how to stop. */
  subscribe(listener: (state: LifecycleState) => void): () => void
  /** The system's back key, or its gesture for VoiceOver; answers how to stop. */
  onBack(listener: () => void): () => void
}

export interface AppControl {
  /** Starts the app anew, from its first step. */
  restart(): Promise<void>
  /** Closes the app, where the system lets it. */
  close(): Promise<void>
}

export interface Screen {
  keepOn(): Promise<void>
}

export interface Links {
  /** Opens a link in the app that the system has for it; answers false when none takes it. */
  open(url: string): Promise<boolean>
  /** Has the system's maps app search for an address, or for "latitude,longitude". */
  openMap(query: string): Promise<boolean>
}

export interface ShareSheet {
  text(text: string): Promise<void>
}

interface Vibration {
  vibrate(durationMs: number): Promise<void>
}

export interface SystemSettings {
  openLocation(): Promise<void>
  openBluetooth(): Promise<void>
  openApp(): Promise<void>
}

export interface AppStore {
  /** Opens the app's page in the store. */
  openPage(): Promise<void>
  /** Asks iOS for its own review prompt; answers false where the app has to ask by itself. */
  requestReview(): Promise<boolean>
}

/** The services of the phone that the app runs on. Set once, before anything else of the app starts. */
export let platform: Platform

export function installPlatform(services: Platform) {
  platform = services
}
