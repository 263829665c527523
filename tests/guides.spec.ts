/*
 * Drives the app through its touch guide, the legal texts and the help pages of the drawer, and
 * checks after each detour that the place it was opened from is still as it was left. The guide
 * test starts from a bare page load, while the other two let a support helper bring them past the
 * start. Within a test the steps build on the page that the earlier ones left, so their order
 * matters.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/app'
import { beginSignedIn, walkFirstStart } from './support/begin'
import { heading } from './support/page'

/**
 * The exact match keeps a short name such as 'Back' from also finding a button whose longer name
 * contains it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Draws a finger over the slides. */
async function swipe(page: Page, from: number, to: number) {
  // Raw touch events go through the DevTools protocol, which ties these swipes to Chromium
  // browsers.
  const devTools = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map(x => ({ x, y: 400 })) })
  await touch('touchStart', from)
  // Ten even moves make a drag of it: from 340 to 60 they pass 312, 284 and so on down to 60.
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', from + ((to - from) * step) / 10)
  await touch('touchEnd')
}

test('a new visitor swipes through the guide, goes back to it, and meets it no more after the login page', async ({
  page,
}) => {
  await page.goto('/')
  await button(page, 'English, EN').click()
  await expect(heading(page, 'Welcome!')).toBeInViewport()
  await expect(button(page, 'SKIP')).toBeVisible()

  await swipe(page, 340, 60)
  await expect(heading(page, 'Choose a museum or city tour')).toBeInViewport({ ratio: 1 })
  await button(page, 'Start a tour and discover them!').click()
  await expect(heading(page, 'Start a tour')).toBeInViewport({ ratio: 1 })
  await expect(button(page, 'SKIP')).toBeVisible()
  // The arrow key reaches the last slide, where CONTINUE takes the place of SKIP.
  await page.keyboard.press('ArrowRight')
  await expect(button(page, 'CONTINUE')).toBeVisible()
  await swipe(page, 60, 340)
  await expect(button(page, 'SKIP')).toBeVisible()

  await button(page, 'Back').click()
  await button(page, 'English, EN').click()
  await expect(heading(page, 'Welcome!')).toBeInViewport()
  await button(page, 'SKIP').click()
  await expect(button(page, 'Enter as a guest')).toBeVisible()
  await button(page, 'Back').click()
  // Once the guide has been skipped, choosing a language leads straight to the login page.
  await button(page, 'Deutsch, DE').click()
  await expect(button(page, 'Als Gast fortfahren')).toBeVisible()
})

test('the legal texts open over a half-filled registration, which is still there afterwards', async ({
  page,
}) => {
  await walkFirstStart(page)
  await button(page, 'Register').click()
  await page.getByRole('textbox', { name: 'Email' }).fill('nora@example.com')
  await button(page, 'Terms of service').click()
  await expect(heading(page, 'Terms of Use')).toBeVisible()
  await page.goBack()
  await button(page, 'Privacy policy').click()
  await expect(heading(page, 'Privacy Policy')).toBeVisible()
  await button(page, 'Back').click()
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('nora@example.com')
})

test('the drawer leads to the guide and to the page about the app, and is still open after them', async ({
  page,
}) => {
  await beginSignedIn(page, 'visitor')
  await button(page, 'Menu').click()
  await button(page, 'Help').click()
  await button(page, 'App guide').click()
  await expect(heading(page, 'Choose a museum or city tour')).toBeInViewport()
  await expect(heading(page, 'Welcome!')).toBeHidden()
  await button(page, 'Close').click()

  await button(page, 'About Quenvalde').click()
  await expect(page.getByRole('main').getByText(/^Version: \d+\.\d+\.\d+$/)).toBeVisible()
  await page.context().route('https://quenvalde.example/**', route => route.fulfill({ body: 'The web site' }))
  // The wait starts before the click and is awaited after it, or a quickly opened page could be
  // missed.
  const site = page.context().waitForEvent('page')
  await page.getByRole('link', { name: 'info@quenvalde.example' }).click()
  await expect(await site).toHaveURL('https://quenvalde.example/contact')
  await button(page, 'Back').click()
  await expect(button(page, 'About Quenvalde')).toBeVisible()
})
