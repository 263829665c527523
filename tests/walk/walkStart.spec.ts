/*
 * Checks what lies between the button that starts a walk and its map: location and Bluetooth have
 * to be on, then comes the guide, then the notice with the countdown. It also covers the guide in
 * the drawer and the list that opens where several exhibits are near. The tests steer the
 * simulated phone inside the page and move its clock, because the countdown and the positioning
 * run on the page's time.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { answer, button, dialog, expectTitle, heading, press } from '../support/page'
import { oneHour } from '../support/sample'
import { arriveAtTours } from '../support/walk'

/**
 * Exists in the page and not in the test's own process, so it can be used only inside
 * `page.evaluate`.
 */
declare const phone: SteerablePhone

const downloadAdvice = 'It is recommended to download the data'
const dontShowAgain = (page: Page) => page.getByRole('checkbox', { name: 'Do not show this display again' })

/** The first walk on a device begins with a notice. */
async function waitOutCountdown(page: Page, walk: string) {
  await expect(heading(page, 'Tour begins !!!')).toBeVisible()
  await page.clock.runFor(3500)
  await answer(page, 'OK')
  await expectTitle(page, walk)
}

test('no walk starts until location and Bluetooth are on', async ({ page }) => {
  await arriveAtTours(page)
  await page.evaluate(() => {
    phone.switchLocation(false)
    phone.switchBluetooth(false)
  })
  await press(page, 'Free tour')
  await expect(page.getByText('Please provide bluetooth and GPS connection to continue')).toBeVisible()
  await page.evaluate(() => phone.switchLocation(true))
  // With location back on, the message names Bluetooth alone.
  await press(page, 'Free tour')
  await expect(page.getByText('Please provide bluetooth connection to continue')).toBeVisible()

  // The same conditions hold for the button of a single tour, here the other way round: Bluetooth
  // is on and location is off.
  await press(page, oneHour)
  await page.evaluate(() => {
    phone.switchLocation(false)
    phone.switchBluetooth(true)
  })
  await press(page, 'Start tour')
  await expect(page.getByText('Please turn on GPS to continue')).toBeVisible()
  await page.evaluate(() => phone.switchLocation(true))
  await press(page, 'Start tour')
  // This heading belongs to the guide, so its appearance shows that the conditions are met.
  await expect(heading(page, downloadAdvice)).toBeInViewport()
})

test('the guide comes before every walk until it is switched off, and the countdown goes with the walk', async ({
  page,
}) => {
  await arriveAtTours(page)
  await press(page, oneHour)
  await press(page, 'Start tour')
  await dontShowAgain(page).check()
  // Leaving the guide by Back drops the tick, so the next start shows the guide again.
  await press(page, 'Back')

  await press(page, 'Start tour')
  await expect(button(page, 'SKIP')).toBeVisible()
  // This time the guide is finished with CONTINUE, which makes the tick count.
  await dontShowAgain(page).check()
  await press(page, 'Pause/resume the tour')
  await press(page, 'CONTINUE')
  await waitOutCountdown(page, oneHour)
  await press(page, 'Back')
  await answer(page, 'Yes')
  await expect(button(page, 'Start tour')).toBeVisible()
  await expect(page.getByText('Tour begins !!!')).toHaveCount(0)

  // The guide is switched off by now, so the notice follows the button directly.
  await press(page, 'Start tour')
  await expect(heading(page, 'Tour begins !!!')).toBeVisible()
})

test('the drawer shows the guide for looking again', async ({ page }) => {
  await beginSignedIn(page)
  await press(page, 'Menu')
  await press(page, 'Help')
  await press(page, 'Navigation guide')
  await expect(heading(page, 'It is recommended in museums')).toBeInViewport()
  await expect(page.getByRole('main').locator('img').first()).not.toHaveJSProperty('naturalWidth', 0)
  // Opened from the drawer, the guide precedes no walk and doesn't offer to switch itself off.
  await expect(dontShowAgain(page)).toHaveCount(0)
  await press(page, 'Close')
  await expect(button(page, 'Navigation guide')).toBeVisible()
})

test('several near exhibits open as a list with its map, and those that are opened count as seen', async ({
  page,
}) => {
  const [boxer, swimmer, bottles] = ['Bronze head of a boxer', 'The marble swimmer', 'The blue bottles']
  const visitor = await arriveAtTours(page)
  await press(page, 'Free tour')
  await press(page, 'SKIP')
  await waitOutCountdown(page, 'Free navigation')
  await visitor.standAt(boxer)
  await page.clock.runFor(3000)
  await expectTitle(page, 'Nearest exhibits')
  const rows = page.getByRole('main').getByRole('listitem')
  await expect(rows.getByRole('heading')).toHaveText([`1.${boxer}`, `2.${swimmer}`, `3.${bottles}`])
  // One vibration for the whole list, not one for each of its three exhibits.
  expect(await page.evaluate(() => phone.asked.vibrations)).toEqual([300])

  const plan = page.getByRole('group', { name: 'Ground floor' })
  await expect(button(plan, 'Your position')).toBeVisible()
  await button(plan, swimmer).press('Enter')
  await expect(dialog(page)).toContainText('The Melissa Wreck')
  await press(dialog(page), 'Close')

  await press(rows, `1.${boxer}`)
  await expectTitle(page, boxer)
  // Goes round from the first of the three exhibits to the last.
  await press(page, 'Previous')
  await expectTitle(page, bottles)
  await press(page, 'Back')
  // The swimmer was only looked at in the plan's dialog, which doesn't count as opening it. That
  // leaves numbers 1 and 3 as seen.
  await expect(rows.filter({ has: button(page, 'You have') }).getByRole('heading')).toHaveText([
    `1.${boxer}`,
    `3.${bottles}`,
  ])

  // The list stays closed while the visitor stands there, and the next beacon's exhibits open again.
  await press(page, 'Back')
  await page.clock.runFor(5000)
  await expectTitle(page, 'Free navigation')
  await visitor.standAt('The fog bell')
  await page.clock.runFor(3000)
  await expect(heading(rows, 'The fog bell')).toBeVisible()
})
