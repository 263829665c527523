import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { chromium, type Page } from '@playwright/test'
import { build, type Plugin } from 'vite'
import { startServer } from '../server/main'
import { testContent } from '../server/testContent'
import { walkFirstStart } from '../tests/support/begin'
import { press, signIn } from '../tests/support/page'
import { ratio } from './ratio'

/**
 * From opening the app to its museums home, without a connection and with a thousand museums stored, against the same
 * app that opens with an empty page.
 */
export async function start() {
  const folder = await mkdtemp(join(tmpdir(), 'quenvalde-'))
  const outDir = join(folder, 'app')
  await build({ logLevel: 'error', plugins: [mayBeginEmpty], build: { outDir } })
  const server = await startServer({ port: 0, staticFolder: outDir, content: { museums, cityTours: [] } })
  // A persistent profile: without one Chromium keeps the database's file in memory, which is slower.
  const browser = await chromium.launchPersistentContext(join(folder, 'browser'), {
    executablePath: process.env.CHROMIUM_PATH || undefined,
    baseURL: server.url,
    viewport: { width: 390, height: 844 },
  })
  try {
    const page = await browser.newPage()
    await storeMuseums(page)
    await browser.setOffline(true)
    return await ratio(15, async () => ({
      time: await timeUntil(page, '/', 'li[aria-setsize="1000"] h2'),
      bare: await timeUntil(page, '/?empty', 'main'),
    }))
  } finally {
    await browser.close()
    await server.close()
    await rm(folder, { recursive: true })
  }
}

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

async function storeMuseums(page: Page) {
  await walkFirstStart(page)
  await signIn(page, 'visitor@example.com', 'visitor')
  await press(page, 'General (Adults)')
  await page.evaluate(() => navigator.serviceWorker.ready)
}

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
