import { Capacitor } from '@capacitor/core'
import { Geolocation, type PermissionStatus } from '@capacitor/geolocation'
import { NativeServices } from '@quenvalde/native-services'
import { allowsLocation } from '../allowsLocation'
import type { Lifecycle, LocationService, PermissionState, Position } from '../platform'
import { defaultTimeLimitMs, fixIntervalMs, positionOfFix } from '../positionOfFix'
import { inBackground } from '../reportFailure'
import { sharedSensor } from './sharedSensor'

/** The pause between a watch that has failed and the next one. */
const restartMs = 5000

/** How old the fix may be with which a watch begins. */
const oldestStartMs = 60_000

/** The plugin counts an iPhone's approximate location as a precise one. */
const isPrecise = async () =>
  Capacitor.getPlatform() === 'android' || (await NativeServices.isLocationPrecise()).value

async function permissionOf({ location, coarseLocation }: PermissionStatus): Promise<PermissionState> {
  if (location === 'granted') return (await isPrecise()) ? 'granted' : 'limited'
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

let watchId: string | undefined
let restart: ReturnType<typeof setTimeout> | undefined
/** Whether the watch began with the permission for the approximate location only, which comes every few minutes. */
let isRough = false
/** The running watch's last fix, with the time of its arrival. */
let lastFix: { position: Position; arrivedAt: number } | undefined

/** All positions come from one watch: on iOS any other request that takes too long would end it. */
const watch = sharedSensor<Position>('the position watch', {
  async start(tell) {
    const restartLater = () => {
      clearTimeout(restart)
      restart = setTimeout(watch.restart, restartMs)
    }
    // A watch would ask for the permission, or to switch the service on, at every restart. So none is started without
    // the permission, nor while the service is off, when this check rejects.
    const allowed = await Geolocation.checkPermissions().then(permissionOf, () => undefined)
    if (!allowsLocation(allowed)) return restartLater()
    isRough = allowed === 'limited'
    const options = {
      // With only the coarse permission, high accuracy would show Android's permission dialog every time.
      enableHighAccuracy: !isRough || Capacitor.getPlatform() === 'ios',
      interval: fixIntervalMs,
      timeout: defaultTimeLimitMs,
    }
    const isOutdated = outdatedStart()
    watchId = await Geolocation.watchPosition(options, found => {
      // The plugin ends a watch that gets no fix in time, as is usual indoors, but goes on after other failures.
      clearTimeout(restart)
      if (!found) return restartLater()
      if (!isRough && isOutdated(found.timestamp)) return
      lastFix = { position: positionOfFix(found), arrivedAt: Date.now() }
      tell(lastFix.position)
    })
  },
  async stop() {
    clearTimeout(restart)
    // The plugin may have ended the watch, and then refuses to clear it.
    if (watchId) await Geolocation.clearWatch({ id: watchId }).catch(() => {})
    watchId = undefined
    lastFix = undefined
  },
})

/**
 * Tells the fix with which a new watch begins, if that is too old: it may be from before a flight. An iPhone repeats it
 * until it has another. All others are taken, since the clock of a fix may differ from the phone's.
 */
function outdatedStart() {
  const startedAt = Date.now()
  let first: number | undefined
  return (timestamp: number) => {
    first ??= timestamp
    return timestamp === first && first > 0 && startedAt - first > oldestStartMs
  }
}

function position(timeLimitMs = defaultTimeLimitMs) {
  // Unlike performance.now(), this clock goes on while the phone sleeps.
  if (lastFix && (isRough || Date.now() - lastFix.arrivedAt < fixIntervalMs))
    return Promise.resolve(lastFix.position)
  return new Promise<Position>((resolve, reject) => {
    const timer = setTimeout(() => {
      stop()
      reject(new Error('No position has come in time'))
    }, timeLimitMs)
    const stop = watch.subscribe(found => {
      clearTimeout(timer)
      stop()
      resolve(found)
    })
  })
}

/** An iPhone repeats its last fix whenever the compass turns. */
function everyFewSeconds(listener: (position: Position) => void) {
  let last = Number.NEGATIVE_INFINITY
  return (found: Position) => {
    if (performance.now() - last < fixIntervalMs) return
    last = performance.now()
    listener(found)
  }
}

/** A watch that began with the approximate location stays rough once the visitor allows the precise one. */
async function refineWatch() {
  if (isRough && (await permission()) === 'granted') watch.restart()
}

export function phoneLocation(lifecycle: Lifecycle): LocationService {
  // The app also resumes after a question of the system.
  lifecycle.subscribe(state => {
    if (state === 'resumed') inBackground('Refining the position', refineWatch())
  })
  return {
    isServiceOn,
    async requestService() {
      if (await isServiceOn()) return true
      // Android offers to switch the service on when a position is wanted.
      const enableHighAccuracy = (await permission()) !== 'limited'
      await Geolocation.getCurrentPosition({ enableHighAccuracy }).catch(() => {})
      return isServiceOn()
    },
    permission,
    requestPermission: () => Geolocation.requestPermissions().then(permissionOf, () => 'denied' as const),
    position,
    subscribe: listener =>
      watch.subscribe(Capacitor.getPlatform() === 'ios' ? everyFewSeconds(listener) : listener),
  }
}
