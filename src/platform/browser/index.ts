/*
 * Gathers the browser's services into one platform object. Some are shared constants, while the
 * encrypted store, files, connectivity and lifecycle are set up by the call itself. The lifecycle
 * adds its listeners to the page at that point, so a second call would add them again. The
 * camera's code is loaded when the camera is first opened.
 */
import type { Platform } from '../platform'
import { browserApp } from './app'
import { browserAudio } from './audio'
import { browserBoxes } from './boxes'
import { browserByteStreams } from './byteStreams'
import { browserConnectivity } from './connectivity'
import { browserDatabases } from './databases'
import { browserDevice } from './device'
import { browserEncryptedStore } from './encryptedStore'
import { BrowserFiles } from './files'
import { browserLifecycle } from './lifecycle'
import { browserLinks, browserShare } from './links'
import { browserLocation } from './location'
import { browserPictures } from './pictures'
import { browserScreen } from './screen'
import { browserSensors } from './sensors'

/** The services of a desktop browser. What it has no counterpart for, such as system settings, does nothing. */
export function browserPlatform(): Platform {
  // Development builds register no service worker.
  if (import.meta.env.PROD) keepAppForOffline()
  return {
    encryptedStore: browserEncryptedStore(),
    boxes: browserBoxes,
    files: new BrowserFiles(),
    http: { repliesArriveWhole: false },
    databases: browserDatabases,
    pictures: browserPictures,
    audio: browserAudio,
    connectivity: browserConnectivity(),
    byteStreams: browserByteStreams,
    location: browserLocation,
    geocoder: { addressAt: async () => null, areaAt: async () => null, search: async () => null },
    bluetooth: {
      // Bluetooth counts as readable and permitted, but off, and a request to switch it is
      // answered with false. The steerable phone replaces the state and the switch, and keeps the
      // other two.
      isOn: async () => false,
      isReadable: async () => true,
      requestPermission: async () => true,
      switch: async () => false,
    },
    ...browserSensors,
    camera: { open: async () => (await import('./camera')).openCamera() },
    device: browserDevice,
    lifecycle: browserLifecycle(),
    app: browserApp,
    screen: browserScreen,
    links: browserLinks,
    share: browserShare,
    vibration: { vibrate: async duration => void navigator.vibrate?.(duration) },
    systemSettings: {
      openLocation: async () => {},
      openBluetooth: async () => {},
      openApp: async () => {},
    },
    appStore: { openPage: async () => {}, requestReview: async () => false },
  }
}

/** The service worker lets the app open offline. Where the browser refuses it, the app still works online. */
function keepAppForOffline() {
  // Without service workers, as on a page served over plain HTTP, the property is undefined and
  // the whole chain is skipped, the catch included.
  navigator.serviceWorker?.register('/serviceWorker.js').catch(() => {})
}
