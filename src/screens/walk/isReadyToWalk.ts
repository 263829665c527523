import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { ToastMsg } from '../../services/ToastMsg'
import { showNotice } from '../../shared/dialogs/showNotice'

/**
 * Whether the phone can find the visitor: by the location service, and in a museum with beacons by Bluetooth too.
 * If it can't, the visitor is told what to switch on. One who has refused a permission is asked for it again.
 */
export async function isReadyToWalk({ isCityTour }: { isCityTour: boolean }) {
  const opener = stack.top
  const { location, bluetooth, beacons } = platform
  const needsBeacons = !isCityTour && (await SQLiteProvider.db.checkIfMuseumHasBeacons())
  const permission = (await location.isServiceOn()) ? await requestPreciseLocation() : 'denied'
  if (permission === 'limited') {
    // The second of two quick taps finds the notice of the first.
    if (stack.top === opener) await showNotice(() => label('preciseLocation')).closed
    return !needsBeacons
  }
  const lacksLocation = permission !== 'granted'
  // On Android the permission for beacons includes the location, which must not be asked for twice in a row.
  const canHearBeacons = async () => lacksLocation || beacons.requestPermission()
  const lacksBluetooth = needsBeacons && !((await bluetooth.isOn()) && (await canHearBeacons()))

  const tell = isCityTour ? ToastMsg.showMsg : ToastMsg.show
  if (lacksLocation) tell(lacksBluetooth ? S.provideGPSandBluetooth : S.provideGPS)
  else if (lacksBluetooth) tell(S.providebluetooth)
  return !lacksLocation && !lacksBluetooth
}

/** Without it no exhibit opens by itself, so every walk asks for it. An approximate one will do for the map. */
async function requestPreciseLocation() {
  const { location } = platform
  const permission = await location.permission()
  return permission === 'granted' ? permission : location.requestPermission()
}
