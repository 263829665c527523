/*
 * Kills a page during a database sync again and again, and checks after each kill what the next
 * page finds in the same profile. Every sync gets a higher version than any found so far, so rows
 * of different downloads can be told apart.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import type { DatabasePage } from '../support/databasePage'

declare const database: DatabasePage

test('a sync that is cut off leaves a sound database and no half list', async ({
  playwright,
  launchOptions,
  baseURL,
}, testInfo) => {
  // A persistent profile, so that the database is in real files: Playwright's usual contexts keep them in memory.
  const options = { ...launchOptions, baseURL }
  const context = await playwright.chromium.launchPersistentContext(testInfo.outputPath('profile'), options)
  let cutOff = 0
  // The final 0 kills nothing and only inspects what the round with 14 lists left behind.
  for (const listsBeforeKill of [1, 2, 5, 14, 0]) {
    const page = await context.newPage()
    await page.goto('/tests/support/database.html')
    await page.waitForFunction(() => 'database' in globalThis)
    const { integrity, lists, synced } = await page.evaluate(() => database.inspect())
    expect(integrity).toBe('ok')
    for (const { table, versions, isWhole } of lists) {
      // An empty list has no version and passes, while two versions would mean a mixture.
      expect(isWhole && versions.length <= 1, `${table} is of one download, whole`).toBe(true)
      if (synced) expect(versions[0], `${table} after its sync`).toBeGreaterThanOrEqual(synced)
    }
    // With `synced` at 3 and a list at 4, sync 4 was cut off halfway, and the next one starts at
    // 5.
    const newest = Math.max(synced, ...lists.flatMap(({ versions }) => versions))
    if (newest > synced) cutOff += 1
    if (listsBeforeKill > 0) await killDuringSync(page, newest + 1, listsBeforeKill)
    await page.close()
  }
  await context.close()
  expect(cutOff, 'syncs that were cut off halfway').toBeGreaterThan(0)
})

/** Ends the page's process at once, with its workers, as a phone does that runs out of memory. */
async function killDuringSync(page: Page, version: number, lists: number) {
  // Not awaited, as the call ends only with the crash, whose error is dropped.
  page.evaluate(first => database.syncForever(first), version).catch(() => {})
  await page.waitForFunction(count => database.appliedLists >= count, lists, { polling: 5 })
  const debugging = await page.context().newCDPSession(page)
  // Listening starts before the command, or the event could be missed.
  const crash = page.waitForEvent('crash')
  debugging.send('Page.crash').catch(() => {})
  await crash
}
