/*
 * Describes the browser as if it were a phone, partly from the user agent, with an id that is made
 * once and then kept in local storage.
 */
import type { DeviceInformation } from '../platform'

const idKey = 'quenvalde/device'

function deviceId() {
  const known = localStorage.getItem(idKey)
  if (known) return known
  const made = crypto.randomUUID()
  localStorage.setItem(idKey, made)
  return made
}

export const browserDevice: DeviceInformation = {
  async profile() {
    // Whatever names none of these three, a Windows desktop for example, counts as Android.
    const isApple = /iPhone|iPad|Macintosh/.test(navigator.userAgent)
    return {
      system: isApple ? 'iOS' : 'Android',
      systemVersion: /(?:Android|OS) ([\d._]+)/.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.') ?? '',
      sdk: 0,
      manufacturer: navigator.vendor,
      model: 'Browser',
      name: 'Browser',
      id: deviceId(),
    }
  },
  appVersion: async () => import.meta.env.QUENVALDE_VERSION,
}
