import { App } from '@capacitor/app'
import { Capacitor } from '@capacitor/core'
import { Haptics } from '@capacitor/haptics'
import { Share } from '@capacitor/share'
import { BleClient } from '@capacitor-community/bluetooth-le'
import { KeepAwake } from '@capacitor-community/keep-awake'
import { CapacitorPedometer } from '@capgo/capacitor-pedometer'
import { NativeServices } from '@quenvalde/native-services'
import { browserAudio } from '../browser/audio'
import { openCamera } from '../browser/camera'
import { browserPictures } from '../browser/pictures'
import type { Platform } from '../platform'
import { takeEachStep } from '../reportFailure'
import { phoneAppStore } from './appStore'
import { askInTurn } from './askInTurn'
import { phoneBeacons } from './beacons'
import { phoneBluetooth } from './bluetooth'
import { phoneBoxes } from './boxes'
import { phoneByteStreams } from './byteStreams'
import { phoneCompass } from './compass'
import { phoneConnectivity } from './connectivity'
import { phoneDatabases } from './databases'
import { phoneDevice } from './device'
import { phoneEncryptedStore } from './encryptedStore'
import { phoneFiles } from './files'
import { phoneGeocoder } from './geocoder'
import { phoneHttp } from './http'
import { phoneLifecycle } from './lifecycle'
import { phoneLinks } from './links'
import { phoneLocation } from './location'
import { phoneNfc } from './nfc'
import { phoneSteps } from './steps'
import { phoneSystemSettings } from './systemSettings'

/** iOS lets no app close itself. */
const leave = async () => {
  if (Capacitor.getPlatform() === 'android') await App.exitApp()
}

/** A restart of the app only reloads the web view, and leaves the plugins' sensors and connections running. */
const endNativeWork = () =>
  takeEachStep('Ending what ran before the restart', [
    () => NativeServices.reset(),
    () => CapacitorPedometer.stopMeasurementUpdates(),
    // The plugin refuses when it has never been started.
    () => Capacitor.getPlatform() === 'android' && BleClient.stopLEScan().catch(() => {}),
  ])

/** The services of the Android and iOS shells. */
export async function phonePlatform(): Promise<Platform> {
  await endNativeWork()
  const lifecycle = await phoneLifecycle()
  return {
    encryptedStore: await phoneEncryptedStore(),
    boxes: phoneBoxes,
    files: phoneFiles,
    http: await phoneHttp(),
    databases: phoneDatabases,
    pictures: browserPictures,
    audio: browserAudio,
    connectivity: await phoneConnectivity(lifecycle),
    byteStreams: await phoneByteStreams(),
    location: phoneLocation(lifecycle),
    geocoder: phoneGeocoder,
    bluetooth: phoneBluetooth,
    beacons: phoneBeacons,
    steps: phoneSteps(lifecycle),
    compass: phoneCompass,
    // The shells hand the web view's own request for the camera to the system.
    camera: { open: () => askInTurn(openCamera) },
    nfc: await phoneNfc(),
    device: phoneDevice,
    lifecycle,
    app: { restart: async () => location.reload(), close: leave },
    screen: { keepOn: () => KeepAwake.keepAwake() },
    links: phoneLinks,
    share: {
      text: async text => {
        // Closing the share sheet counts as a failure to the plugin.
        await Share.share({ text }).catch(() => {})
      },
    },
    vibration: { vibrate: duration => Haptics.vibrate({ duration }) },
    systemSettings: phoneSystemSettings,
    appStore: phoneAppStore,
  }
}
