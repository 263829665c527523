import type { BrowserContext, Page } from '@playwright/test'

declare global {
  /** Makes the registration that the app has asked for. */
  var registerServiceWorker: (() => Promise<unknown>) | undefined
}

/**
 * Holds back the app's service worker until `cacheApp`. Filling its cache with every built file takes a third of a
 * short journey's processor time, and only a journey that loses its connection needs it.
 */
export const holdServiceWorker = (context: BrowserContext) =>
  context.addInitScript(() => {
    const { serviceWorker } = navigator
    if (!serviceWorker) return
    const register = serviceWorker.register.bind(serviceWorker)
    serviceWorker.register = (...address) =>
      new Promise(resolve => {
        globalThis.registerServiceWorker = async () => resolve(await register(...address))
      })
  })

/** Ends when the browser has the app's files, as it does some seconds after a visitor's first start. */
export const cacheApp = (page: Page) =>
  page.evaluate(async () => {
    const { serviceWorker } = navigator
    if (serviceWorker.controller) return
    if (!globalThis.registerServiceWorker) throw new Error('The app has registered no service worker')
    const inControl = new Promise(resolve => serviceWorker.addEventListener('controllerchange', resolve))
    await Promise.all([globalThis.registerServiceWorker(), inControl])
  })

/** Cuts the browser's network. Where the moment matters, call `cacheApp` earlier: it takes a while. */
export async function goOffline(page: Page) {
  await cacheApp(page)
  await page.context().setOffline(true)
}

export const goOnline = (page: Page) => page.context().setOffline(false)
