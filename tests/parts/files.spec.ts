import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import type { FilesPage } from '../support/filesPage'

declare const files: FilesPage

const size = 300_000

async function open(page: Page) {
  await page.goto('/tests/support/files.html')
  await page.waitForFunction(() => 'files' in globalThis)
}
const sizes = (page: Page) => page.evaluate(() => files.sizes())

test.beforeEach(async ({ page, server }) => {
  server.state.faults.add({ path: 'images/*', body: '\0'.repeat(size) })
  await open(page)
})

test('a download that is killed at any step leaves the whole file or none, and the next start clears up', async ({
  page,
}) => {
  // The page is loaded anew for each step.
  test.slow()
  const whole: Record<string, number> = {}
  let step = 0
  // The rounds end with the first download that runs through. `step` still rises after it, so a
  // final count above 6 means at least six kills and one full run.
  for (let wasKilled = true; wasKilled; step++) {
    const name = `${step}.mp3`
    wasKilled = await page.evaluate(([name, step]) => files.downloadUntilStep(name, step), [
      name,
      step,
    ] as const)
    await open(page)
    const withFile = { ...whole, [`documents/${name}`]: size }
    const isSaved = await page.evaluate(name => files.isSaved(name), name)
    await expect.poll(() => sizes(page), `killed at step ${step}`).toEqual(isSaved ? withFile : whole)
    expect(await page.evaluate(name => files.download(name), name)).toBe(true)
    // The retry has completed this round's file, so later rounds also prove that a kill leaves
    // earlier files alone.
    Object.assign(whole, withFile)
  }
  expect(step).toBeGreaterThan(6)
  expect(await sizes(page)).toEqual(whole)
})

test('a full disk leaves nothing behind, and the file comes once there is room', async ({
  page,
  context,
  baseURL,
}) => {
  const devTools = await context.newCDPSession(page)
  const origin = baseURL!
  // This leaves room for 150,000 bytes, half of the file.
  await devTools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: size / 2 })
  // Listening starts before the download, or the message could pass unheard.
  const failure = page.waitForEvent('console', message => message.text().includes('A download failed'))
  const download = page.evaluate(() => files.download('walk.mp3'))
  await failure
  await page.evaluate(() => files.cancel('walk.mp3'))
  expect(await download).toBe(false)
  expect(await sizes(page)).toEqual({})

  // Without a `quotaSize` the override is lifted.
  await devTools.send('Storage.overrideQuotaForOrigin', { origin })
  expect(await page.evaluate(() => files.download('walk.mp3'))).toBe(true)
  expect(await sizes(page)).toEqual({ 'documents/walk.mp3': size })
})

test('an empty file counts as missing and is fetched again', async ({ page }) => {
  await page.evaluate(async () => {
    const root = await navigator.storage.getDirectory()
    const documents = await root.getDirectoryHandle('documents', { create: true })
    // A handle that is created but never written to leaves a file of 0 bytes.
    await documents.getFileHandle('walk.mp3', { create: true })
  })
  expect(await page.evaluate(() => files.isSaved('walk.mp3'))).toBe(false)
  await page.evaluate(() => files.download('walk.mp3'))
  expect(await sizes(page)).toEqual({ 'documents/walk.mp3': size })
})
