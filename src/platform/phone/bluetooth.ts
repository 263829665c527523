import { Capacitor } from '@capacitor/core'
import { BleClient } from '@capacitor-community/bluetooth-le'
import { NativeServices } from '@quenvalde/native-services'
import type { Bluetooth } from '../platform'
import { askInTurn } from './askInTurn'

let started: Promise<void> | undefined

/** Asks for the permission. After a refusal the next call asks again: the visitor may have changed their mind. */
export const startBluetooth = () => {
  started ??= askInTurn(() => BleClient.initialize()).catch(failure => {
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

const requestPermission = () => succeeds(startBluetooth())

/** iOS tells the state only to an app that has the permission, and starting the plugin would ask for it. */
const isReadable = async () =>
  Capacitor.getPlatform() === 'android' || (await NativeServices.isBluetoothAllowed()).value

export const phoneBluetooth: Bluetooth = {
  async isOn() {
    if (Capacitor.getPlatform() === 'android') return (await NativeServices.isBluetoothOn()).value
    if (!(await isReadable())) return true
    return (await requestPermission()) && BleClient.isEnabled()
  },
  isReadable,
  requestPermission,
  async switch(on) {
    if (Capacitor.getPlatform() !== 'android') return false
    // Newer versions of Android let nobody but the visitor switch it off.
    return succeeds(startBluetooth().then(() => (on ? BleClient.requestEnable() : BleClient.disable())))
  },
}
