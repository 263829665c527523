import { makeAutoObservable } from 'mobx'
import { platform } from '../../platform/platform'

export class AboutPageState {
  version = ''

  constructor() {
    makeAutoObservable(this)
  }

  initState() {
    return this.getAppVersion()
  }

  private async getAppVersion() {
    this.version = await platform.device.appVersion()
  }
}
