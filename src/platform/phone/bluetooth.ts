import { Capacitor, type PermissionState } from '@capacitor/core'
import { BleClient, BluetoothLe } from '@capacitor-community/bluetooth-le'
import type { Bluetooth } from '../platform'
import { phoneDevice } from './device'

const android12 = 31

let started: Promise<void> | undefined

/** Asks for the permission. After a refusal the next call asks again: the visitor may have changed their mind. */
export const startBluetooth = () => {
  started ??= BleClient.initialize().catch(failure => {
    started = undefined
    throw failure
  })
  return started
}

const succeeds = (work: Promise<void>) =>
  work.then(
    () => true,
    () => false,
  )

/** Android gives every plugin this method; the types of this one leave it out. */
const plugin = BluetoothLe as unknown as { checkPermissions(): Promise<Record<string, PermissionState>> }

/** Whether `startBluetooth` would show no question. On iOS the plugin can't tell, unless it has been started already. */
async function startsSilently() {
  if (started) return true
  const { system, sdk } = await phoneDevice.profile()
  if (system === 'iOS') return false
  const needed = sdk >= android12 ? ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] : []
  const states = await plugin.checkPermissions()
  return [...needed, 'ACCESS_FINE_LOCATION'].every(name => states[name] === 'granted')
}

export const phoneBluetooth: Bluetooth = {
  async isOn() {
    const isReadable = (await startsSilently()) && (await succeeds(startBluetooth()))
    return isReadable ? BleClient.isEnabled() : true
  },
  async switch(on) {
    if (Capacitor.getPlatform() !== 'android') return false
    // Newer versions of Android let nobody but the visitor switch it off.
    return succeeds(startBluetooth().then(() => (on ? BleClient.requestEnable() : BleClient.disable())))
  },
}
