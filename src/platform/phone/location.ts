import { Capacitor } from '@capacitor/core'
import { Geolocation, type PermissionStatus, type Position as PluginPosition } from '@capacitor/geolocation'
import type { LocationService, PermissionState, Position } from '../platform'
import { reportFailure } from '../reportFailure'

const defaultTimeLimitMs = 10_000
const newsMs = 5000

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

const permission = () => Geolocation.checkPermissions().then(permissionOf, () => 'denied' as const)

/** Who allows only a rough position would be asked for the exact one again with every request for it. */
const accuracy = async () => ({ enableHighAccuracy: (await permission()) !== 'limited' })

const position = async (timeout = defaultTimeLimitMs) =>
  positionOf(await Geolocation.getCurrentPosition({ ...(await accuracy()), timeout }))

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
  subscribe: listener => (Capacitor.getPlatform() === 'ios' ? ask(listener) : follow(listener)),
}

function follow(listener: (position: Position) => void) {
  const watch = accuracy().then(options =>
    Geolocation.watchPosition({ ...options, interval: newsMs }, found => {
      if (found) listener(positionOf(found))
    }),
  )
  watch.catch(failure => reportFailure('Following the position', failure))
  return () => void watch.then(id => Geolocation.clearWatch({ id })).catch(() => {})
}

/** On iOS the plugin ends every watch as soon as one request for a position takes too long. */
function ask(listener: (position: Position) => void) {
  let isOver = false
  const tell = () =>
    position().then(
      found => !isOver && listener(found),
      () => {},
    )
  void tell()
  const timer = setInterval(tell, newsMs)
  return () => {
    isOver = true
    clearInterval(timer)
  }
}
