import { setTimeout } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import type { Page } from '@playwright/test'
import type { Plugin } from 'vite'
import { testContent } from '../server/testContent'
import { goOffline } from '../tests/support/connection'
import { inBrowser } from './inBrowser'
import { ratio } from './ratio'

/**
 * From opening the app to its museums home, without a connection and with a thousand museums stored, against the same
 * app that opens with an empty page.
 */
export const start = () =>
  inBrowser({ content: { museums, cityTours: [] }, plugins: [mayBeginEmpty] }, async newPhone => {
    const page = await newPhone()
    await goOffline(page)
    return ratio(15, async () => ({
      time: await timeUntil(page, '/', 'li[aria-setsize="1000"] h2'),
      bare: await timeUntil(page, '/?empty', 'main'),
    }))
  })

const mayBeginEmpty: Plugin = {
  name: 'may-begin-empty',
  enforce: 'pre',
  resolveId: (source, importer) =>
    source === './SplashScreen' && importer?.endsWith('/drawApp.tsx')
      ? fileURLToPath(new URL('./firstPage.tsx', import.meta.url))
      : undefined,
}

const museums = Array.from({ length: 1000 }, (_, index) => ({
  ...testContent.museums[0],
  id: index + 1,
  description: { en: '<p>Ships, and the people who built, sailed and awaited them.</p>'.repeat(10) },
  latitude: 35 + index / 100,
  photos: [],
  content: undefined,
}))

/** Milliseconds from the start of the navigation until the selector matches. */
async function timeUntil(page: Page, path: string, selector: string) {
  await page.goto('about:blank')
  // Lets the previous page's workers end, so that they don't slow the measured start.
  await setTimeout(500)
  await page.goto(path, { waitUntil: 'commit' })
  const time = await page.waitForFunction(
    wanted => document.querySelector(wanted) && performance.now(),
    selector,
  )
  return Number(await time.jsonValue())
}
