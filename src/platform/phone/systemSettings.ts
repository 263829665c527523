import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import type { SystemSettings } from '../platform'

const open = async (optionAndroid: AndroidSettings, optionIOS: IOSSettings) => {
  await NativeSettings.open({ optionAndroid, optionIOS })
}

export const phoneSystemSettings: SystemSettings = {
  openLocation: () => open(AndroidSettings.Location, IOSSettings.LocationServices),
  openBluetooth: () => open(AndroidSettings.Bluetooth, IOSSettings.Bluetooth),
  openApp: () => open(AndroidSettings.ApplicationDetails, IOSSettings.App),
}
