/*
 * Drives the app's start in a real browser: which page comes up without a connection, after a
 * failed request or a failed worker, and when another page holds the database. Faults, routes and
 * init scripts are set up before the page is opened, because the start meets them at once. Most
 * checks end at a landmark, the language heading or the museums home, which shows that the start
 * has come through. Pages of one context share storage and locks, and the tests on tabs build on
 * that. The last test weighs the script that is loaded before the first page shows.
 */
import { setTimeout as pause } from 'node:timers/promises'
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { walkFirstStart } from '../support/begin'
import { goOffline } from '../support/connection'
import { button, museumsHome, press, signIn } from '../support/page'

/**
 * It matches the English wording, so it serves only while no other language has been picked. The
 * locator is resolved anew at each use and works for any tab that is passed in.
 */
const languages = (page: Page) => page.getByRole('heading', { name: 'Please select a language' })

async function startOffline(page: Page) {
  // The connection goes first, so that the reload itself has to do without one. In the other order
  // the page would still be loaded from the server.
  await goOffline(page)
  await page.reload()
}

test('a visitor stays in the museums without a connection, and finds the menu', async ({ page }) => {
  await walkFirstStart(page)
  await signIn(page, 'visitor@example.com', 'visitor')
  await press(page, 'General (Adults)')
  await startOffline(page)
  await expect(museumsHome(page)).toBeVisible()
  await expect(page.getByText('Museum of Lost Colours')).toBeVisible()

  await press(page, 'Menu')
  const menu = page.getByRole('dialog', { name: 'Menu' })
  await expect(menu.getByText('visitor@example.com')).toBeVisible()
  await press(menu, 'About Quenvalde')
  await expect(menu).toBeHidden()
  // Going back from the page that the menu has opened brings the menu up again. The next press
  // waits for that dialog, since the locator is looked up afresh.
  await page.goBack()
  await press(menu, 'Help')
  await press(menu, 'App guide')
  await page.goBack()
  await press(menu, 'Museums')
  await expect(menu).toBeHidden()
  await expect(museumsHome(page)).toBeVisible()
})

test('who has no session finds the login without a connection, in the language of the last time', async ({
  page,
}) => {
  await page.goto('/')
  await press(page, 'Deutsch')
  // Waiting for the German greeting makes sure that the choice has taken effect before the reload
  // puts it to the test.
  await expect(page.getByText('Willkommen')).toBeVisible()
  await startOffline(page)
  await expect(page.getByRole('button', { name: 'Anmelden' })).toBeVisible()
})

test('a start that failed in the middle is tried again', async ({ page, server }) => {
  // With `times: 1` the first request gets the 500 and the next one a normal answer, so pressing
  // the message below is a second attempt that can succeed.
  server.state.faults.add({ path: 'museumLanguages/getAll', times: 1, status: 500 })
  await page.goto('/')
  await press(page, 'Failed to initialize application data.')
  await expect(languages(page)).toBeVisible()
})

test('back asks before the app is left, once', async ({ page }) => {
  await page.goto('/')
  // A click on the heading chooses no language but counts as a user gesture. Chromium can skip
  // history entries on the way back if a page has added them without one.
  await languages(page).click()
  // The click has set the point from which Tab goes on, so the focus lands on the Greek button.
  // After "No" it has to be there again, which shows that the question gives the focus back.
  await page.keyboard.press('Tab')
  const question = page.getByRole('dialog', { name: 'Are you sure that you want to exit Quenvalde?' })
  await page.goBack()
  await expect(question).toBeFocused()
  await press(question, 'No')
  await expect(question).toBeHidden()
  await expect(page.getByRole('button', { name: 'Ελληνικά' })).toBeFocused()
  // With the question closed there is nothing left to cancel, and neither Escape may bring it up
  // again.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(question).toBeHidden()
  await page.goBack()
  await press(question, 'Yes')
  // A new Playwright page begins at about:blank, so this is the history entry before the app.
  await expect(page).toHaveURL('about:blank')
})

test('a second tab says that the first has to be closed, and then goes on', async ({ page, context }) => {
  await page.goto('/')
  await expect(languages(page)).toBeVisible()
  const second = await context.newPage()
  await second.goto('/')
  const notice = second.getByText('Quenvalde is open in another tab.')
  await expect(notice).toBeVisible()
  // Closing the first page gives up its hold on the database. The second has to notice by itself,
  // as nothing reloads it.
  await page.close()
  await expect(notice).toBeHidden()
  await expect(languages(second)).toBeVisible()
})

test('a page that the browser keeps for the way back leaves its database to the next', async ({
  page,
  context,
}) => {
  await page.goto('/')
  await expect(languages(page)).toBeVisible()
  // A browser sets `persisted` when it puts a page into its back/forward cache or takes it out.
  // Here only the events are sent: the page stays alive, so it can be told of its return later.
  // `void` keeps the result of `dispatchEvent` from being passed back.
  const tell = (event: string) =>
    page.evaluate(type => void dispatchEvent(new PageTransitionEvent(type, { persisted: true })), event)
  await tell('pagehide')
  const next = await context.newPage()
  await next.goto('/')
  await expect(languages(next)).toBeVisible()
  // By now the next page has the database, so the returning one finds it taken and has to say so.
  await tell('pageshow')
  await expect(page.getByText('Quenvalde is open in another tab.')).toBeVisible()
})

test('a reload that waits a moment for the database says nothing of another tab', async ({ page }) => {
  await page.addInitScript(() => {
    // Like the worker of the page before the reload, this holds the lock for a moment after the app has asked for it.
    const wait = (durationMs: number) => new Promise(resolve => setTimeout(resolve, durationMs))
    // Init scripts run before the page's own, so this request comes first and the app's has to
    // queue behind it. The lock is exclusive by default and is held until the callback's promise
    // settles.
    void navigator.locks.request('database db.sqlite', async () => {
      while (!(await navigator.locks.query()).pending?.length) await wait(20)
      await wait(500)
      // The text is looked at some 500 ms after the app began to wait, while the lock is still
      // held. The app can go on only after the mark has been set, so the mark exists by the time
      // the languages show.
      performance.mark(document.body.textContent.includes('another tab') ? 'notice' : 'no notice')
    })
  })
  await page.goto('/')
  await expect(languages(page)).toBeVisible()
  expect(await page.evaluate(() => performance.getEntriesByName('no notice').length)).toBe(1)
})

test("a start goes on when the database's worker has once failed to load", async ({ page, context }) => {
  // The worker fails while SQLite's code is still on its way, before the page has asked it anything.
  const failure = context.waitForEvent('requestfailed')
  await context.route(/databaseWorker/, route => route.abort(), { times: 1 })
  await context.route(/sqlite3.*\.wasm$/, route =>
    failure.then(() => pause(200)).then(() => route.continue()),
  )
  await page.goto('/')
  const retry = button(page, 'Failed to initialize application data.')
  // Both outcomes are accepted: the message that offers another attempt, or a start that has
  // recovered by itself. `isVisible` doesn't wait, so one of the two has to be on the page before
  // it is asked.
  await expect(retry.or(languages(page))).toBeVisible()
  if (await retry.isVisible()) await retry.click()
  await expect(languages(page)).toBeVisible()
})

test('the first page comes with at most 250,000 bytes of script', async ({ page, context }) => {
  await page.addInitScript(() =>
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[role="progressbar"]')) return
      performance.mark('first page')
      observer.disconnect()
    }).observe(document, { childList: true, subtree: true }),
  )
  await page.goto('/')
  await expect(languages(page)).toBeVisible()
  const scripts = await page.evaluate(() => {
    const [{ startTime: shown }] = performance.getEntriesByName('first page')
    // Only scripts whose loading began before the mark count. One requested at 300 ms is left out
    // if the first page showed at 250 ms.
    return performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < shown)
      .map(({ name }) => name)
  })
  // The files are fetched again and compressed here, so the sum doesn't depend on how the server
  // compresses its answers.
  const sizes = await Promise.all(
    scripts.map(async script => gzipSync(await (await context.request.get(script)).body()).length),
  )
  const size = sizes.reduce((sum, each) => sum + each, 0)
  test.info().annotations.push({ type: 'compressed bytes', description: String(size) })
  // The lower bound guards the measurement itself: an empty list of scripts would give 0 and pass
  // the upper bound alone.
  expect(size).toBeGreaterThan(100_000)
  expect(size).toBeLessThanOrEqual(250_000)
})
