import { Capacitor } from '@capacitor/core'
import { installPlatform } from './platform'

/** Installs the services of the phone, or of the browser that the app runs in. */
export async function startPlatform() {
  if (Capacitor.isNativePlatform()) {
    const { phonePlatform } = await import('./phone')
    return installPlatform(await phonePlatform())
  }
  const { browserPlatform } = await import('./browser')
  const browser = browserPlatform()
  if (import.meta.env.PROD && import.meta.env.MODE !== 'test') return installPlatform(browser)
  const { steerable } = await import('./browser/steerablePhone')
  installPlatform(steerable(browser))
}
