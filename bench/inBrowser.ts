import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type BrowserContext, chromium, type Page } from '@playwright/test'
import { build, type Plugin } from 'vite'
import type { SampleLibrary } from '../server/contentRows'
import { startServer } from '../server/main'
import { walkFirstStart } from '../tests/support/begin'
import { press, signIn } from '../tests/support/page'

/**
 * Builds the app and serves it with this content while `measure` runs. Each `newPhone()` is a browser of its own, in
 * which a visitor has signed in and stands in the museums home.
 */
export async function inBrowser<Result>(
  { content, plugins }: { content: SampleLibrary; plugins?: Plugin[] },
  measure: (newPhone: () => Promise<Page>) => Promise<Result>,
) {
  const folder = await mkdtemp(join(tmpdir(), 'quenvalde-'))
  const outDir = join(folder, 'app')
  await build({ logLevel: 'error', plugins, build: { outDir } })
  const server = await startServer({ port: 0, staticFolder: outDir, content })
  const browsers: BrowserContext[] = []

  async function newPhone() {
    // A persistent profile: without one Chromium keeps the database's file in memory, which is slower.
    const browser = await chromium.launchPersistentContext(join(folder, `browser${browsers.length}`), {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      baseURL: server.url,
      viewport: { width: 390, height: 844 },
    })
    browsers.push(browser)
    const page = await browser.newPage()
    await walkFirstStart(page)
    await signIn(page, 'visitor@example.com', 'visitor')
    await press(page, 'General (Adults)')
    await page.waitForFunction(() => navigator.serviceWorker.controller)
    return page
  }

  try {
    return await measure(newPhone)
  } finally {
    for (const browser of browsers) await browser.close()
    await server.close()
    await rm(folder, { recursive: true })
  }
}
