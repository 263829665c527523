import type { Screen } from '../platform'

async function request() {
  if (!('wakeLock' in navigator) || document.visibilityState !== 'visible') return
  // Refused on a low battery, for example: then the screen sleeps as usual.
  await navigator.wakeLock.request('screen').catch(() => {})
}

export const browserScreen: Screen = {
  async keepOn() {
    // The browser releases the wake lock whenever the page is hidden.
    document.addEventListener('visibilitychange', request)
    await request()
  },
}
