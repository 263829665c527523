/*
 * Asks the platform for the app's version; `appVersion` stays empty until the answer arrives.
 */
import { makeAutoObservable } from 'mobx'
import { platform } from '../../platform/platform'

export class HeaderDrawerState {
  appVersion = ''

  constructor() {
    makeAutoObservable(this)
  }

  initState() {
    return this.getAppVersion()
  }

  async getAppVersion() {
    this.appVersion = await platform.device.appVersion()
  }
}
