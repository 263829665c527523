import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import type { SystemSettings } from '../platform'

/** iOS lets an app open no page but its own, which has the app's permissions. */
const open = (optionAndroid: AndroidSettings) => async () => {
  await NativeSettings.open({ optionAndroid, optionIOS: IOSSettings.App })
}

export const phoneSystemSettings: SystemSettings = {
  openLocation: open(AndroidSettings.Location),
  openBluetooth: open(AndroidSettings.Bluetooth),
  openApp: open(AndroidSettings.ApplicationDetails),
}
