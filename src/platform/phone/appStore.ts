/*
 * Opens the app's store page and requests a review, the latter on iOS only: elsewhere it answers
 * false without calling the plugin.
 */
import { Capacitor } from '@capacitor/core'
import { AppReview } from '@capawesome/capacitor-app-review'
import { appStoreId } from '../../deployment'
import type { AppStore } from '../platform'

export const phoneAppStore: AppStore = {
  openPage: () => AppReview.openAppStore({ appId: appStoreId }),
  async requestReview() {
    if (Capacitor.getPlatform() !== 'ios') return false
    await AppReview.requestReview()
    return true
  },
}
