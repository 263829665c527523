import { makeAutoObservable } from 'mobx'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'

export class AboutPageState {
  version = ''

  constructor() {
    makeAutoObservable(this)
  }

  /** The contact and the links are of use without the version, too. */
  initState() {
    inBackground("Reading the app's version", this.getAppVersion())
  }

  private async getAppVersion() {
    this.version = await platform.device.appVersion()
  }
}
