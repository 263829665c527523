/*
 * Sends the three kinds of feedback, on a museum, on a bug and on the app itself, and compares
 * what the server stored with what was typed. Failures and delays are planted in the server state
 * before the dialog is submitted, to show that nothing typed is lost and no wrong page closes. The
 * rating tests share a setup that moves the date and returns to the museum list until the prompt
 * appears, so each of them starts with the prompt open.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum } from '../support/enterMuseum'
import { answer, dialog, museumsHome, press } from '../support/page'
import { seaRoads } from '../support/sample'
import { openSettings } from '../support/settings'

declare const phone: SteerablePhone

test('a visitor reports a museum', async ({ page, server }) => {
  await enterMuseum(page, seaRoads)
  await press(page, 'More')
  await press(page, 'Report')
  await answer(page, 'Submit')
  await expect(page.getByText('Values are empty')).toBeVisible()
  await page.getByText('Offensive content').click()
  await page.getByLabel('Other reason (Optional)').fill('The third line')
  await answer(page, 'Submit')
  await expect(page.getByText('Report was successfully sent')).toBeVisible()
  await expect(dialog(page)).toBeHidden()
  // The whole list is compared, so this also proves that the empty submit before it sent nothing.
  expect(server.state.feedback.map(({ fields }) => fields)).toEqual([
    {
      title: expect.stringMatching(/^Report about museum: \d+$/),
      bodyOfReport: 'Innacurate Data:No, Offensive Data:Yes, Copyright Data:No, Other reason:The third line',
      language: 'en',
      agecategoryid: '3',
    },
  ])
})

test('a bug report waits in its dialog until the server has it', async ({ page, server }) => {
  // The failure is spent on the first report that reaches the server, so neither the empty submit
  // nor the offline one may count as a request.
  server.state.faults.add({ path: 'bugsreport/create', status: 500, times: 1 })
  await beginSignedIn(page)
  await openSettings(page)
  await press(page, 'Error report')
  await answer(page, 'Submit')
  await expect(page.getByText('The error description field cannot be empty')).toBeVisible()
  await page.getByLabel('Email (Optional)').fill('me@example.com')
  await page.getByLabel('Error description').fill('No sound')
  await goOffline(page)
  await answer(page, 'Submit')
  await expect(page.getByText('No internet connection')).toBeVisible()
  await goOnline(page)
  await answer(page, 'Submit')
  await expect(page.getByText('Report was not sent')).toBeVisible()
  await answer(page, 'Submit')
  await expect(page.getByText('Report was successfully sent')).toBeVisible()
  expect(server.state.feedback).toMatchObject([{ fields: { email: 'me@example.com', bugtext: 'No sound' } }])
})

test('a report that was left on its way closes no other page', async ({ page, server }) => {
  // The slow answer leaves time to close the dialog while the report is still on its way; its late
  // success must then leave the settings open.
  server.state.faults.add({ path: 'bugsreport/create', waitMs: 1_500 })
  await beginSignedIn(page, 'visitor')
  await openSettings(page)
  await press(page, 'Error report')
  await page.getByLabel('Error description').fill('Slow')
  await answer(page, 'Submit')
  await page.keyboard.press('Escape')
  await expect(page.getByText('Report was successfully sent')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
})

test.describe('the prompt to rate the app', () => {
  const prompt = (page: Page) => dialog(page, 'Rate Quenvalde App')

  /** Comes to the museum list so many times more. A prompt on the way would be in the way of the menu. */
  async function launch(page: Page, times: number) {
    for (let count = 0; count < times; count++) {
      // Going to the settings and back is one more arrival at the museum list.
      await openSettings(page)
      await press(page, 'Back')
    }
  }

  async function passDays(page: Page, days: number) {
    // The page's own date is read first, so that several jumps add up. Three days are 3 * 24 * 60
    // * 60 * 1000 = 259,200,000 ms, and setting the time this way fires no timers.
    await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + days * 24 * 60 * 60 * 1000)
  }

  async function expectNeverAgain(page: Page) {
    await expect(dialog(page)).toBeHidden()
    await passDays(page, 30)
    await page.reload()
    await launch(page, 4)
    // The settings are reached through the menu, so this last step fails if a prompt has come up
    // after all.
    await openSettings(page)
  }

  test.beforeEach(async ({ page }) => {
    await page.clock.install()
    await beginSignedIn(page)
    await passDays(page, 3)
    await launch(page, 3)
    await expect(prompt(page)).toBeVisible()
  })

  test('comes back after it was put aside, and not after it was cancelled', async ({ page }) => {
    await page.keyboard.press('Escape')
    await expect(museumsHome(page)).toBeVisible()
    await passDays(page, 5)
    await launch(page, 4)
    // Pressing a button inside the prompt also proves that it came back after Escape.
    await press(prompt(page), 'Cancel')
    await expectNeverAgain(page)
  })

  test('leads to the store after a good rating', async ({ page, server }) => {
    await answer(page, 'Ok')
    await expect.poll(() => page.evaluate(() => phone.asked.requests)).toEqual(['store page'])
    // The slider was not touched, so an unchanged prompt counts as a full rating.
    expect(server.state.feedback).toMatchObject([{ fields: { stars: '5.0' } }])
    await expectNeverAgain(page)
  })

  test('asks for a comment after a poor one, and keeps it until it has arrived', async ({ page, server }) => {
    server.state.faults.add({ path: 'ratingapp/create', status: 500, times: 1 })
    // Each key press takes off half a star: 5.0, 4.5, 4.0, 3.5.
    for (let half = 0; half < 3; half++) await page.getByRole('slider').press('ArrowLeft')
    await answer(page, 'Ok')
    await expect(page.getByLabel('Give us your feedback')).toBeFocused()
    // The typing names no field and relies on the focus checked just before.
    await page.keyboard.type('Too quiet')
    await page.getByLabel('Email').fill('me@example.com')
    await answer(page, 'Ok')
    await expect(page.getByText('Report was not sent')).toBeVisible()
    // Nothing is typed again, so the stored comment and address must have outlived the failed
    // sending.
    await answer(page, 'Ok')
    await expect(page.getByText('Thank you for your feedback!')).toBeVisible()
    expect(server.state.feedback).toMatchObject([
      { fields: { stars: '3.5', comments: 'Too quiet', email: 'me@example.com' } },
    ])
  })
})
