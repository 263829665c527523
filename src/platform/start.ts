import { Capacitor } from '@capacitor/core'
import { browserPlatform } from './browser'
import { installPlatform } from './platform'

/**
 * Installs the services of the phone, or of the browser that the app runs in. Those of the browser are small and come
 * with the app: its database opens before anything else is loaded.
 */
export async function startPlatform() {
  if (Capacitor.isNativePlatform()) {
    const { phonePlatform } = await import('./phone')
    return installPlatform(await phonePlatform())
  }
  const browser = browserPlatform()
  if (import.meta.env.PROD && import.meta.env.MODE !== 'test') return installPlatform(browser)
  const { steerable } = await import('./browser/steerablePhone')
  const { phone, platform } = steerable(browser)
  Object.assign(globalThis, { phone })
  installPlatform(platform)
}
