import { platform } from '../../platform/platform'
import { museumList } from '../../services/MuseumList'
import { secureStorage } from '../../storage/secureStorage'

/** How long a start whose data is ready waits for the visitor's answer. */
const patienceMs = 10_000

/** Asks at the first start only. */
export async function askForPermission() {
  const { storage } = secureStorage
  if ((await storage.read('firstTimePermission')) !== null) return
  await platform.location.requestPermission()
  await storage.write('firstTimePermission', '1')
}

/** Museums that were put in order before the visitor has switched the service on are ordered anew. */
export async function switchLocationOn() {
  const { location } = platform
  if ((await location.isServiceOn()) || !(await location.requestService())) return
  museumList.resetCounter()
  if (museumList.museums) museumList.fetchMuseums()
}

/**
 * On Android the app finds the visitor only after a new start once the permission was given, so it starts
 * itself anew, once. Answers whether it does.
 */
export async function restartAfterPermission(answered: Promise<unknown>): Promise<boolean> {
  const { device, location, app } = platform
  const { storage } = secureStorage
  if ((await device.profile()).system !== 'Android' || (await storage.read('counter')) !== null) return false
  await Promise.race([answered, new Promise(resolve => setTimeout(resolve, patienceMs))])
  if (!['granted', 'limited'].includes(await location.permission())) return false
  await storage.write('counter', '1')
  await app.restart()
  return true
}
