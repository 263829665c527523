import { App } from '@capacitor/app'
import { Capacitor } from '@capacitor/core'
import { Haptics } from '@capacitor/haptics'
import { Share } from '@capacitor/share'
import { KeepAwake } from '@capacitor-community/keep-awake'
import { browserAudio } from '../browser/audio'
import { browserByteStreams } from '../browser/byteStreams'
import { browserPermissions } from '../browser/permissions'
import { browserPictures } from '../browser/pictures'
import { browserSensors } from '../browser/sensors'
import type { Platform } from '../platform'
import { phoneAppStore } from './appStore'
import { phoneBluetooth } from './bluetooth'
import { phoneBoxes } from './boxes'
import { phoneConnectivity } from './connectivity'
import { phoneDatabases } from './databases'
import { phoneDevice } from './device'
import { phoneEncryptedStore } from './encryptedStore'
import { phoneFiles } from './files'
import { phoneLifecycle } from './lifecycle'
import { phoneLinks } from './links'
import { phoneLocation } from './location'
import { phoneSystemSettings } from './systemSettings'

/** iOS lets no app close itself. */
const leave = async () => {
  if (Capacitor.getPlatform() === 'android') await App.exitApp()
}

/** The services of the Android and iOS shells. */
export async function phonePlatform(): Promise<Platform> {
  return {
    encryptedStore: await phoneEncryptedStore(),
    boxes: phoneBoxes,
    files: phoneFiles,
    databases: phoneDatabases,
    pictures: browserPictures,
    audio: browserAudio,
    connectivity: await phoneConnectivity(),
    byteStreams: browserByteStreams,
    location: phoneLocation,
    // The shells hand the web view's own camera request to the system.
    permissions: browserPermissions,
    bluetooth: phoneBluetooth,
    ...browserSensors,
    device: phoneDevice,
    lifecycle: await phoneLifecycle(),
    app: { restart: async () => location.reload(), close: leave, exit: leave },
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
