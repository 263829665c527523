import { Capacitor, type PluginListenerHandle } from '@capacitor/core'
import { BleClient, dataViewToHexString, ScanMode, type ScanResult } from '@capacitor-community/bluetooth-le'
import { NativeServices } from '@quenvalde/native-services'
import type { Beacons, Sighting } from '../platform'
import { inBackground } from '../reportFailure'
import { phoneBluetooth, startBluetooth } from './bluetooth'
import { sharedSensor } from './sharedSensor'

/** An iBeacon advertises itself as data of this manufacturer, which begins with these bytes. */
const iBeacon = { companyIdentifier: 0x004c, dataPrefix: Uint8Array.of(0x02, 0x15) }

function sightingOf({ manufacturerData, rssi = 0 }: ScanResult): Sighting | null {
  const data = manufacturerData?.[iBeacon.companyIdentifier]
  if (!data || data.byteLength < 22) return null
  const digits = dataViewToHexString(data).slice(2 * 2, 2 * 18)
  const uuid = digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
  return { uuid, major: data.getUint16(18), minor: data.getUint16(20), rssi }
}

/** Android throttles a scan that has run for ten minutes, or for thirty in older versions. */
const renewalMs = 9 * 60_000
let renewal: ReturnType<typeof setInterval> | undefined

const scanOnAndroid = sharedSensor<Sighting>('the scan for beacons', {
  async start(tell) {
    const options = {
      manufacturerData: [iBeacon],
      allowDuplicates: true,
      scanMode: ScanMode.SCAN_MODE_LOW_LATENCY,
    }
    const scan = () =>
      BleClient.requestLEScan(options, result => {
        const sighting = sightingOf(result)
        if (sighting) tell(sighting)
      })
    const scanAgain = () => renewal && inBackground('Scanning for beacons', scan())
    await startBluetooth()
    // A start that has failed halfway is tried again without a stop.
    clearInterval(renewal)
    renewal = setInterval(scanAgain, renewalMs)
    // Without Bluetooth a scan finds nothing, reports no failure, and doesn't go on once Bluetooth is back.
    await BleClient.startEnabledNotifications(isOn => isOn && scanAgain())
    await scan()
  },
  async stop() {
    if (!renewal) return
    clearInterval(renewal)
    renewal = undefined
    await BleClient.stopEnabledNotifications()
    await BleClient.stopLEScan()
  },
})

let rangedUuid = ''
let listening: PluginListenerHandle | undefined

/** iOS hides iBeacons from Bluetooth scans: its location service ranges them, for one UUID at a time. */
const rangeOnIos = sharedSensor<Sighting>('the ranging of beacons', {
  async start(tell) {
    // Ranging works without this permission, but only with it can the app tell that Bluetooth is off.
    inBackground('Asking for Bluetooth', startBluetooth())
    listening = await NativeServices.addListener('beacon', tell)
    await NativeServices.startRanging({ uuid: rangedUuid })
  },
  async stop() {
    await listening?.remove()
    await NativeServices.stopRanging()
  },
})

export const phoneBeacons: Beacons = {
  async requestPermission() {
    if (Capacitor.getPlatform() === 'ios') return true
    // Android's scan needs "Nearby devices" and the precise location. It has not started if either was refused.
    const isAllowed = await phoneBluetooth.requestPermission()
    if (isAllowed) scanOnAndroid.retry()
    return isAllowed
  },
  subscribe(uuid, listener) {
    rangedUuid = uuid
    const sensor = Capacitor.getPlatform() === 'ios' ? rangeOnIos : scanOnAndroid
    return sensor.subscribe(sighting => {
      if (sighting.uuid.toLowerCase() === uuid) listener(sighting)
    })
  },
}
