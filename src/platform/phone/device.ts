/*
 * Puts together the profile of the phone and the version of the app from two Capacitor plugins;
 * everything but iOS counts as Android, and `sdk` is 0 where the plugin gives none.
 */
import { App } from '@capacitor/app'
import { Device } from '@capacitor/device'
import type { DeviceInformation } from '../platform'

export const phoneDevice: DeviceInformation = {
  async profile() {
    const [info, { identifier }] = await Promise.all([Device.getInfo(), Device.getId()])
    return {
      system: info.operatingSystem === 'ios' ? 'iOS' : 'Android',
      systemVersion: info.osVersion,
      sdk: info.androidSDKVersion ?? 0,
      manufacturer: info.manufacturer,
      model: info.model,
      name: info.name ?? info.model,
      id: identifier,
    }
  },
  appVersion: async () => (await App.getInfo()).version,
}
