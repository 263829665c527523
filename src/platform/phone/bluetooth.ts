import { Capacitor } from '@capacitor/core'
import { BleClient } from '@capacitor-community/bluetooth-le'
import type { Bluetooth } from '../platform'

let started: Promise<void> | undefined
const start = () => {
  started ??= BleClient.initialize()
  return started
}

export const phoneBluetooth: Bluetooth = {
  async isOn() {
    await start()
    return BleClient.isEnabled()
  },
  async switch(on) {
    if (Capacitor.getPlatform() !== 'android') return false
    await start()
    // Newer versions of Android let nobody but the visitor switch it off.
    const request = on ? BleClient.requestEnable() : BleClient.disable()
    return request.then(
      () => true,
      () => false,
    )
  },
}
