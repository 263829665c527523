import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { allowsLocation } from '../../platform/allowsLocation'
import { type PermissionState, platform } from '../../platform/platform'
import { inBackground, takeEachStep } from '../../platform/reportFailure'
import { museumList } from '../../services/MuseumList'
import { ToastMsg } from '../../services/ToastMsg'
import { tryOrTell } from '../../services/tryOrTell'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { options } from '../../storage/options'
import type { HomeOptions } from '../home/HomeFrameState'
import { returnHome } from '../home/returnHome'

/** The state of location and Bluetooth. The page reads everything else straight from `options` and `session`. */
export class SettingsMenuState {
  gpsOn = false
  bluetoothOn = false
  permissionStatus?: PermissionState = undefined
  #stopFollowing = () => {}

  constructor(entry: Entry, home: HomeOptions) {
    entry.onBack = () => returnHome(entry, home)
    makeAutoObservable(this)
  }

  async initState() {
    // The visitor may come back from the system's settings.
    this.#stopFollowing = platform.lifecycle.subscribe(state => {
      if (state === 'resumed') void this.check()
    })
    inBackground('Keeping the options', options.storeDefaults('autoSound', 'autoPlay', 'autoSuggest'))
    await this.check()
  }

  dispose() {
    this.#stopFollowing()
  }

  get isLocationAllowed() {
    return allowsLocation(this.permissionStatus)
  }

  enableGpsDialog() {
    return ask({
      isBlue: true,
      title: () => S.location,
      text: () => S.locationon,
      onYes: async () => {
        if (await platform.location.requestService()) {
          museumList.resetCounter()
          return this.check()
        }
        // Android has asked the visitor, who declined. iOS has no such question.
        return (await isAndroid()) ? false : platform.systemSettings.openLocation()
      },
    })
  }

  /** No app may switch the location service off. */
  disableGpsDialog() {
    return ask({
      isBlue: true,
      title: () => S.location,
      text: () => S.locationoff,
      onYes: () => platform.systemSettings.openLocation(),
    })
  }

  async enableLocationPermissionsDialog() {
    await tryOrTell('Asking for the location permission', async () => {
      const wasRefusedForGood = this.permissionStatus === 'deniedForever'
      const answer = await platform.location.requestPermission()
      museumList.resetCounter()
      await this.check()
      if (this.isLocationAllowed) return restartOnAndroid()
      // In both of these cases the system has not shown its question, and the switch would seem dead.
      if (wasRefusedForGood && answer === 'deniedForever') await platform.systemSettings.openApp()
      else if (!this.gpsOn) ToastMsg.show(S.provideGPS)
    })
  }

  async switchBluetoothDialog(on: boolean) {
    const text = () => (on ? S.bluetoothon : S.bluetoothoff)
    if (!(await ask({ isBlue: true, title: () => 'Bluetooth', text }))) return
    await tryOrTell('Switching Bluetooth', () => this.switchBluetooth(on))
    await this.check()
  }

  private async switchBluetooth(on: boolean) {
    const { bluetooth, systemSettings } = platform
    if (!(await bluetooth.requestPermission())) return systemSettings.openApp()
    if ((await bluetooth.isOn()) === on) return
    if (!(await isAndroid())) return systemSettings.openBluetooth()
    this.bluetoothOn = on
    // Newer versions of Android let nobody but the visitor switch it off.
    if (!(await bluetooth.switch(on)) && !on) await systemSettings.openBluetooth()
  }

  /** Only reads: it asks the visitor nothing. Never rejects. */
  private check() {
    const { location, bluetooth } = platform
    return takeEachStep('Reading the state of location and Bluetooth', [
      async () => {
        this.gpsOn = await location.isServiceOn()
      },
      async () => {
        this.permissionStatus = await location.permission()
      },
      async () => {
        // Without the permission it shows as off, so that switching it on asks for that.
        this.bluetoothOn = (await bluetooth.isReadable()) && (await bluetooth.isOn())
      },
    ])
  }
}

const isAndroid = async () => (await platform.device.profile()).system === 'Android'

/** On Android the app finds the visitor only after a new start. The mark keeps that start from making another. */
async function restartOnAndroid() {
  if (!(await isAndroid())) return
  await options.set({ isPastRestart: true })
  await platform.app.restart()
}
