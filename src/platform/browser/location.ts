import type { LocationService, PermissionState, Position } from '../platform'
import { defaultTimeLimitMs, fixIntervalMs, positionOfFix } from '../positionOfFix'

function currentPosition(timeout: number, maximumAge = 5_000): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      position => resolve(positionOfFix(position)),
      failure => reject(new Error(failure.message)),
      { enableHighAccuracy: true, timeout, maximumAge },
    )
  })
}

async function permission(): Promise<PermissionState> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' })
  if (state === 'granted') return 'granted'
  return state === 'denied' ? 'deniedForever' : 'denied'
}

/** A browser has no switch for the location service: it counts as on. */
export const browserLocation: LocationService = {
  isServiceOn: async () => true,
  requestService: async () => true,
  permission,
  async requestPermission() {
    // Browsers ask when a position is first wanted, and have no other way to ask.
    if ((await permission()) === 'denied') await currentPosition(defaultTimeLimitMs).catch(() => {})
    return permission()
  },
  position: (timeLimitMs = defaultTimeLimitMs) => currentPosition(timeLimitMs),
  // A browser's watch tells only of changes, and so nothing of a visitor who stands at an exhibit.
  subscribe(listener) {
    let isOver = false
    const tell = () =>
      currentPosition(defaultTimeLimitMs, 0).then(
        found => !isOver && listener(found),
        () => {},
      )
    void tell()
    const timer = setInterval(tell, fixIntervalMs)
    return () => {
      isOver = true
      clearInterval(timer)
    }
  },
}
