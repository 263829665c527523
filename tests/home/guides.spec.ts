/*
 * Follows a visitor through the guide, the legal texts and the help entries of the drawer, and
 * makes sure that each way back ends where it began. Finger strokes, buttons, the arrow key and
 * the browser's history are all used to move about, so that they are shown to agree with each
 * other. Every test starts from its own fresh page and reads the outcome from headings and button
 * names.
 */
import { expect, test } from '../support/app'
import { beginSignedIn, walkFirstStart } from '../support/begin'
import { drawFingers } from '../support/fingers'
import { exactButton, heading } from '../support/page'

test('a new visitor swipes through the guide, goes back to it, and meets it no more after the login page', async ({
  page,
}) => {
  await page.goto('/')
  await exactButton(page, 'English, EN').click()
  await expect(heading(page, 'Welcome!')).toBeInViewport()
  await expect(exactButton(page, 'SKIP')).toBeVisible()

  // A stroke from right to left brings in the next slide; the later one from 60 to 340 goes back
  // by one.
  await drawFingers(page, [
    { x: 340, y: 400 },
    { x: 60, y: 400 },
  ])
  // A ratio of 1 waits until the slide has fully come to rest in view, before the button on it is
  // clicked.
  await expect(heading(page, 'Choose a museum or city tour')).toBeInViewport({ ratio: 1 })
  await exactButton(page, 'Start a tour and discover them!').click()
  await expect(heading(page, 'Start a tour')).toBeInViewport({ ratio: 1 })
  await expect(exactButton(page, 'SKIP')).toBeVisible()
  await page.keyboard.press('ArrowRight')
  await expect(exactButton(page, 'CONTINUE')).toBeVisible()
  await drawFingers(page, [
    { x: 60, y: 400 },
    { x: 340, y: 400 },
  ])
  await expect(exactButton(page, 'SKIP')).toBeVisible()

  // The guide has not been finished or skipped yet, so choosing the language again must show it
  // from the start.
  await exactButton(page, 'Back').click()
  await exactButton(page, 'English, EN').click()
  await expect(heading(page, 'Welcome!')).toBeInViewport()
  await exactButton(page, 'SKIP').click()
  await expect(exactButton(page, 'Enter as a guest')).toBeVisible()
  await exactButton(page, 'Back').click()
  await exactButton(page, 'Deutsch, DE').click()
  await expect(exactButton(page, 'Als Gast fortfahren')).toBeVisible()
})

test('the legal texts open over a half-filled registration, which is still there afterwards', async ({
  page,
}) => {
  await walkFirstStart(page)
  await exactButton(page, 'Register').click()
  await page.getByRole('textbox', { name: 'Email' }).fill('nora@example.com')
  await exactButton(page, 'Terms of service').click()
  await expect(heading(page, 'Terms of Use')).toBeVisible()
  await page.goBack()
  await exactButton(page, 'Privacy policy').click()
  await expect(heading(page, 'Privacy Policy')).toBeVisible()
  await exactButton(page, 'Back').click()
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('nora@example.com')
})

test('the drawer leads to the guide and to the page about the app, and is still open after them', async ({
  page,
}) => {
  await beginSignedIn(page, 'visitor')
  await exactButton(page, 'Menu').click()
  await exactButton(page, 'Help').click()
  await exactButton(page, 'App guide').click()
  await expect(heading(page, 'Choose a museum or city tour')).toBeInViewport()
  // Opened from the drawer, the guide starts beyond the welcome slide.
  await expect(heading(page, 'Welcome!')).toBeHidden()
  await exactButton(page, 'Close').click()

  await exactButton(page, 'About Quenvalde').click()
  await expect(page.getByRole('main').getByText(/^Version: \d+\.\d+\.\d+$/)).toBeVisible()
  // The route is set on the context because the link opens a new page, which a route on this page
  // alone would not cover.
  await page.context().route('https://quenvalde.example/**', route => route.fulfill({ body: 'The web site' }))
  const site = page.context().waitForEvent('page')
  await page.getByRole('link', { name: 'info@quenvalde.example' }).click()
  await expect(await site).toHaveURL('https://quenvalde.example/contact')
  await exactButton(page, 'Back').click()
  await expect(exactButton(page, 'About Quenvalde')).toBeVisible()
})
