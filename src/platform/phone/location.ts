import { Geolocation, type PermissionStatus, type Position as PluginPosition } from '@capacitor/geolocation'
import type { LocationService, PermissionState, Position } from '../platform'
import { reportFailure } from '../reportFailure'

const defaultTimeLimitMs = 10_000

function positionOf({ coords, timestamp }: PluginPosition): Position {
  const { latitude, longitude, accuracy, altitude, heading, speed } = coords
  return { latitude, longitude, accuracy, altitude, heading, speed, timestamp }
}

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

export const phoneLocation: LocationService = {
  isServiceOn,
  async requestService() {
    if (await isServiceOn()) return true
    // Android offers to switch the service on when a position is wanted.
    await Geolocation.getCurrentPosition({ timeout: defaultTimeLimitMs }).catch(() => {})
    return isServiceOn()
  },
  permission: () => Geolocation.checkPermissions().then(permissionOf, () => 'denied' as const),
  requestPermission: () => Geolocation.requestPermissions().then(permissionOf, () => 'denied' as const),
  position: async (timeout = defaultTimeLimitMs) =>
    positionOf(await Geolocation.getCurrentPosition({ enableHighAccuracy: true, timeout })),
  subscribe(listener) {
    const watch = Geolocation.watchPosition({ enableHighAccuracy: true }, position => {
      if (position) listener(positionOf(position))
    })
    watch.catch(failure => reportFailure('Following the position', failure))
    return () => void watch.then(id => Geolocation.clearWatch({ id })).catch(() => {})
  },
}
