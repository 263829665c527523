import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { platform } from '../../platform/platform'
import { ToastMsg } from '../../services/ToastMsg'

/**
 * Whether the phone can find the visitor: by the location service, and in a museum with beacons by Bluetooth too.
 * If it can't, the visitor is told what to switch on.
 */
export async function isReadyToWalk({ isCityTour }: { isCityTour: boolean }) {
  const needsBluetooth = !isCityTour && (await SQLiteProvider.db.checkIfMuseumHasBeacons())
  const lacksBluetooth = needsBluetooth && !(await canHearBeacons())
  const lacksLocation = !(await platform.location.isServiceOn())

  const tell = isCityTour ? ToastMsg.showMsg : ToastMsg.show
  if (lacksLocation) tell(lacksBluetooth ? S.provideGPSandBluetooth : S.provideGPS)
  else if (lacksBluetooth) tell(S.providebluetooth)
  return !lacksLocation && !lacksBluetooth
}

/** A visitor who has refused the permission is asked for it again. */
const canHearBeacons = async () => (await platform.bluetooth.isOn()) && platform.beacons.requestPermission()
