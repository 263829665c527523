import { allowsLocation } from '../../platform/allowsLocation'
import { platform } from '../../platform/platform'
import { museumList } from '../../services/MuseumList'
import { waitAtMost } from '../../services/waitAtMost'
import { options } from '../../storage/options'

/** How long a start whose data is ready waits for the visitor's answer. */
const patienceMs = 10_000

/** Asks once. While the location service is off, phones don't put the question. */
export async function askForPermission() {
  if (options.hasAskedForLocation || !(await platform.location.isServiceOn())) return
  await platform.location.requestPermission()
  await options.set({ hasAskedForLocation: true })
}

/** Museums that were put in order before the visitor has switched the service on are ordered anew. */
export async function switchLocationOn() {
  const { location } = platform
  if ((await location.isServiceOn()) || !(await location.requestService())) return
  await askForPermission()
  await museumList.getUserPos()
}

/**
 * On Android the app finds the visitor only after a new start once the permission was given, so it starts
 * itself anew, once. Answers whether it does.
 */
export async function restartAfterPermission(answered: Promise<unknown>): Promise<boolean> {
  const { device, location, app } = platform
  if ((await device.profile()).system !== 'Android' || options.isPastRestart) return false
  await waitAtMost(patienceMs, answered)
  if (!allowsLocation(await location.permission())) return false
  await options.set({ isPastRestart: true })
  await app.restart()
  return true
}
