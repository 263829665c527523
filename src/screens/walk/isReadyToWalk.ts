import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { allowsLocation } from '../../platform/allowsLocation'
import { type PermissionState, platform } from '../../platform/platform'
import { ToastMsg } from '../../services/ToastMsg'

/**
 * Whether the phone can find the visitor: by the location service, and in a museum with beacons by Bluetooth too.
 * If it can't, the visitor is told what to switch on. One who has refused a permission is asked for it again.
 */
export async function isReadyToWalk({ isCityTour }: { isCityTour: boolean }) {
  const { location, bluetooth, beacons } = platform
  const needsBeacons = !isCityTour && (await SQLiteProvider.db.checkIfMuseumHasBeacons())
  const lacksLocation = !((await location.isServiceOn()) && (await isLocationAllowed(needsBeacons)))
  // On Android the permission for beacons includes the location, which must not be asked for twice in a row.
  const canHearBeacons = async () => lacksLocation || beacons.requestPermission()
  const lacksBluetooth = needsBeacons && !((await bluetooth.isOn()) && (await canHearBeacons()))

  const tell = isCityTour ? ToastMsg.showMsg : ToastMsg.show
  if (lacksLocation) tell(lacksBluetooth ? S.provideGPSandBluetooth : S.provideGPS)
  else if (lacksBluetooth) tell(S.providebluetooth)
  return !lacksLocation && !lacksBluetooth
}

/** A rough location will do for a map, but not for beacons. */
async function isLocationAllowed(needsBeacons: boolean) {
  const { location } = platform
  const suffices = (permission: PermissionState) =>
    needsBeacons ? permission === 'granted' : allowsLocation(permission)
  return suffices(await location.permission()) || suffices(await location.requestPermission())
}
