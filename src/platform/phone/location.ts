import { Capacitor } from '@capacitor/core'
import { Geolocation, type PermissionStatus } from '@capacitor/geolocation'
import { NativeServices } from '@quenvalde/native-services'
import { allowsLocation } from '../allowsLocation'
import type { LocationService, PermissionState, Position } from '../platform'
import { fixIntervalMs, pollPosition } from '../pollPosition'
import { defaultTimeLimitMs, positionOfFix } from '../positionOfFix'

/** The pause between a watch that has failed and the next one. */
const restartMs = 5000

function permissionOf({ location, coarseLocation }: PermissionStatus): PermissionState {
  if (location === 'granted') return 'granted'
  if (coarseLocation === 'granted') return 'limited'
  return location === 'denied' ? 'deniedForever' : 'denied'
}

/** The plugin refuses to tell the permission while the location service is off. */
const isServiceOn = () =>
  Geolocation.checkPermissions().then(
    () => true,
    () => false,
  )

const permission = () => Geolocation.checkPermissions().then(permissionOf, permissionWithoutService)

/** Android keeps the permission while the location service is off; iOS counts it as denied. */
async function permissionWithoutService(): Promise<PermissionState> {
  if (Capacitor.getPlatform() !== 'android') return 'denied'
  const { fine, coarse } = await NativeServices.isLocationAllowed()
  if (fine) return 'granted'
  return coarse ? 'limited' : 'denied'
}

/** With only the coarse permission, a request for high accuracy would show the permission dialog every time. */
const accuracy = async () => ({ enableHighAccuracy: (await permission()) !== 'limited' })

const position = async (timeout = defaultTimeLimitMs) =>
  positionOfFix(await Geolocation.getCurrentPosition({ ...(await accuracy()), timeout }))

export const phoneLocation: LocationService = {
  isServiceOn,
  async requestService() {
    if (await isServiceOn()) return true
    // Android offers to switch the service on when a position is wanted.
    await position().catch(() => {})
    return isServiceOn()
  },
  permission,
  requestPermission: () => Geolocation.requestPermissions().then(permissionOf, () => 'denied' as const),
  position,
  // On iOS the plugin ends every watch as soon as one request for a position takes too long, so positions are polled.
  subscribe: listener =>
    Capacitor.getPlatform() === 'ios' ? pollPosition(position, listener) : follow(listener),
}

/** Android ends a watch when no fix comes within 10 seconds, as is usual indoors. It is started again after a pause. */
function follow(listener: (position: Position) => void) {
  let stop: () => void
  const start = () => {
    let isOver = false
    const restart = () => {
      if (isOver) return
      stop()
      const pause = setTimeout(start, restartMs)
      stop = () => clearTimeout(pause)
    }
    // A watch would ask for the permission, or to switch the service on, at every restart. So none is started without
    // the permission, nor while the service is off, when this check rejects.
    const watch = Geolocation.checkPermissions().then(status => {
      const state = permissionOf(status)
      if (!allowsLocation(state)) throw new Error('The position is not available')
      const options = { enableHighAccuracy: state === 'granted', interval: fixIntervalMs }
      return Geolocation.watchPosition(options, found => {
        if (!found) restart()
        else if (!isOver) listener(positionOfFix(found))
      })
    })
    watch.catch(restart)
    stop = () => {
      isOver = true
      watch.then(id => Geolocation.clearWatch({ id })).catch(() => {})
    }
  }
  start()
  return () => stop()
}
