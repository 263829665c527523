import { type PluginListenerHandle, registerPlugin } from '@capacitor/core'

interface Events {
  /** About once a second for each beacon in range. */
  beacon: { uuid: string; major: number; minor: number; rssi: number }
  /** Degrees clockwise from magnetic north. */
  heading: { heading: number }
  /** The bytes are in Base64. */
  data: { id: string; bytes: string }
  /** Comes once for each connection, whoever ended it, and also for one that could not be opened. */
  closed: { id: string }
}

interface NativeServicesPlugin {
  /** Ends all ranging, the compass and every connection. A reload of the web view leaves them running. */
  reset(): Promise<void>

  /** iOS only. */
  startRanging(options: { uuid: string }): Promise<void>
  stopRanging(): Promise<void>

  /** Android only. Unlike the Bluetooth plugin, it needs no permission from the visitor. */
  isBluetoothOn(): Promise<{ value: boolean }>
  /** iOS only. Whether the visitor has allowed Bluetooth; it doesn't ask. */
  isBluetoothAllowed(): Promise<{ value: boolean }>
  /** Android only. Unlike the geolocation plugin, it answers while the location service is off. */
  isLocationAllowed(): Promise<{ fine: boolean; coarse: boolean }>
  /** iOS only. Whether the visitor lets the app have the precise location; it tells nothing of the permission itself. */
  isLocationPrecise(): Promise<{ value: boolean }>

  hasCompass(): Promise<{ value: boolean }>
  startCompass(): Promise<void>
  stopCompass(): Promise<void>

  /** Opens a TCP connection under an id that the caller has chosen. */
  connect(options: { id: string; host: string; port: number }): Promise<void>
  /** Writes keep the order of their calls; one that fails ends the connection. The bytes are in Base64. */
  write(options: { id: string; bytes: string }): Promise<void>
  /** What has been written is sent first. Also ends a `connect` that still waits. */
  close(options: { id: string }): Promise<void>

  addListener<Name extends keyof Events>(
    name: Name,
    listener: (event: Events[Name]) => void,
  ): Promise<PluginListenerHandle>
}

export const NativeServices = registerPlugin<NativeServicesPlugin>('NativeServices')
