import { DirectoryPicker, openPickers } from '../config'
import { MorvikLocationService } from '../indoor/link/MorvikLocationService'
import { MorvikRabbit } from '../indoor/link/MorvikRabbit'
import { OfflineMorvikService } from '../indoor/link/OfflineMorvikService'
import { arrivals } from '../indoor/positioning/arrivals'
import { compass } from '../indoor/positioning/compass'
import { exhibitGate } from '../indoor/positioning/exhibitGate'
import { freeTourPosition } from '../indoor/positioning/freeTourPosition'
import { indoor } from '../indoor/positioning/Indoor'
import { visitorPosition } from '../indoor/positioning/visitorPosition'
import { closeDatabase } from '../local_database/database'
import { S } from '../localization/S'
import { stack } from '../navigation/stack'
import { memoryPlatform } from '../platform/memory'
import { installPlatform } from '../platform/platform'
import { entering } from '../screens/entrance/entering'
import { audioPlayerForTours, newAudioPlayer } from '../services/audio'
import { resetMuseumDownloads } from '../services/content/museumDownload'
import { museumList } from '../services/MuseumList'
import { toasts } from '../services/ToastMsg'
import type { StoreKey } from '../storage/secureStorage'
import { loadStoredValues } from '../storage/storedValues'
import { resetDownloads } from '../transfer/downloads'
import { resetPictureCache } from '../transfer/pictures'
import { forgetServerSilence } from '../transfer/request'

export type Phone = ReturnType<typeof memoryPlatform>['phone']

/** Texts of the encrypted store, spelled as the device has them. */
export type Stored = Partial<Record<StoreKey, string>>

/**
 * The app as after its first start, with its default texts (Greek), on a phone of its own that has these values in
 * its encrypted store. Every module that keeps state is reset here.
 */
export async function freshApp(stored: Stored = {}): Promise<Phone> {
  for (const entry of stack.entries) entry.close()
  toasts.hide()
  museumList.reset()
  entering.isRunning = false
  for (const last of [newAudioPlayer, audioPlayerForTours]) {
    last.previousAudioPlayer?.dispose()
    last.previousAudioPlayer = null
  }
  resetMuseumDownloads()
  resetDownloads()
  resetPictureCache()
  forgetServerSilence()
  indoor.stopIndoorService()
  exhibitGate.reset()
  arrivals.reset()
  freeTourPosition.reset()
  compass.switchOff()
  visitorPosition.forget()
  OfflineMorvikService.stop()
  MorvikRabbit.reset()
  MorvikLocationService.resetDataByBeacon()
  await closeDatabase()
  const { platform, phone } = memoryPlatform()
  installPlatform(platform)
  await openPickers()
  await S.load('el_GR')
  DirectoryPicker.switchDirectoryPath('/media')
  await storeValues(phone, stored)
  return phone
}

/** Adds values to the phone's encrypted store, and has the app read it anew. */
export async function storeValues(phone: Phone, stored: Stored) {
  for (const [key, value] of Object.entries(stored)) phone.store.set(key, value)
  await loadStoredValues()
}
