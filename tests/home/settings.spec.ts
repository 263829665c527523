/*
 * Works through the settings page: which rows an account gets, what each option changes, and
 * whether it outlives a reload. Device switches and permissions are set on the steerable phone, so
 * the tests can play both the visitor in the app and the system settings outside it. Reloading the
 * page stands for a restart, after which the settings are opened again and read anew. The account
 * test goes on to use the changed password for its next sign-in, so its steps cannot be reordered.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { tapMuseum } from '../support/enterMuseum'
import { answer, button, dialog, expectTitle, heading, museumsHome, press, signIn } from '../support/page'
import { seaRoads } from '../support/sample'
import { flip, openSettings, toggle } from '../support/settings'

declare const phone: SteerablePhone

// Each entry pairs an account with the rows it should see, in the order of the page, and becomes a
// test of its own.
for (const [account, rows] of [
  ['guest', []],
  ['member', ['Log out']],
  ['visitor', ['View suggestions', 'Log out', 'Change Quenvalde password', 'Delete account']],
] as const) {
  test(`a ${account} is offered only what the account allows`, async ({ page }) => {
    await beginSignedIn(page, account)
    await openSettings(page)
    // A list has to match in number and order, so a row too many fails as well, and the guest's
    // empty list means that none of them is there.
    await expect(page.getByText(/View suggestions|Log out|password|Delete account/)).toHaveText([...rows])
    await expect(button(page, 'Private content')).toHaveCount(account === 'member' ? 1 : 0)
    await page.goBack()
    await expect(museumsHome(page)).toBeVisible()
  })
}

test('theme and language change at once, and stay after a restart', async ({ page }) => {
  const background = () => page.locator('[data-kind="page"]')
  await beginSignedIn(page)
  await openSettings(page)
  await press(page, 'Application Theme')
  await page.getByRole('radio', { name: 'Dark' }).check()
  // Clicking the theme that is already chosen must leave it chosen. The colour is then checked
  // with the dialog still open, as the change applies at once.
  await page.getByRole('radio', { name: 'Dark' }).click()
  await expect(background()).toHaveCSS('background-color', 'rgb(18, 18, 18)')
  await answer(page, 'Close')

  await press(page, 'Application language')
  await expect(button(page, 'English')).toHaveAttribute('aria-current', 'true')
  await press(page, 'Deutsch')
  await expect(heading(page, 'Einstellungen')).toBeVisible()
  await press(page, 'Zurück')
  // The museum is searched by its German name, which shows that the content has changed language
  // along with the labels.
  await page.getByRole('textbox').fill('Seewege')
  await expect(button(page, 'Museum der Seewege').first()).toBeVisible()

  await page.reload()
  await expect(heading(page, 'Museen')).toBeVisible()
  await expect(background()).toHaveCSS('background-color', 'rgb(18, 18, 18)')
})

test('the options stay after a restart, and the next museum follows them', async ({ page, server }) => {
  // Several photos are needed, since with a single one there would be nothing to rotate.
  server.state.changeContent(({ museums }) => {
    museums[0]!.photos = ['sea-roads', 'lantern-house', 'loom-house']
  })
  const switches = ['Automatic audio reproduction', 'Automatic image rotation', 'View suggestions']
  await page.clock.install()
  await beginSignedIn(page, 'visitor')
  await openSettings(page)
  // Answering 'No' must leave the suggestions on; the loop below then switches all three options
  // off.
  await flip(page, 'View suggestions', 'No')
  await expect(toggle(page, 'View suggestions')).toBeChecked()
  for (const name of switches) await flip(page, name)
  await press(page, 'Age category')
  await answer(page, 'Primary school')
  await expect(page.getByText('Age category has been changed to Primary school')).toBeVisible()

  await page.reload()
  await openSettings(page)
  for (const name of switches) await expect(toggle(page, name)).not.toBeChecked()
  await press(page, 'Age category')
  await expect(button(page, 'Primary school')).toHaveAttribute('aria-current', 'true')
  await answer(page, 'Close')
  await press(page, 'Back')

  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  expect(server.state.requests.find(({ path }) => path.startsWith('checkDates/'))?.path).toMatch(/\/1$/)
  const firstPhoto = button(page, `${seaRoads}, 1/3`)
  await expect(firstPhoto).toBeVisible()
  // A smooth turn would not have begun by the time of the check.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  // Six seconds would be enough to bring on the next photo if the rotation still ran. The first
  // one must then still lie near the left edge rather than be pushed out of view.
  await page.clock.fastForward(6_000)
  // Read once: a check that tries again would pass when turning photos come round.
  expect((await firstPhoto.boundingBox())?.x).toBeGreaterThan(-20)
})

test('location and Bluetooth are off, refused, and switched on', async ({ page }) => {
  // The app looks at the device switches again when it becomes visible, so this event plays the
  // return from the system settings.
  const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await beginSignedIn(page)
  await page.evaluate(() => {
    phone.switchLocation(false)
    phone.switchBluetooth(false)
    phone.answer('location', 'denied')
  })
  await openSettings(page)

  await flip(page, 'Bluetooth')
  await expect(toggle(page, 'Bluetooth')).toBeChecked()

  await flip(page, 'GPS')
  await expect(button(dialog(page), 'Yes')).toBeEnabled()
  // The device's switch is turned on while the dialog is still waiting, so that the answer finds
  // it on.
  await page.evaluate(() => phone.switchLocation(true))
  await answer(page, 'Yes')
  await expect(toggle(page, 'GPS')).toBeChecked()

  await flip(page, 'GPS')
  // The app does not turn the position off by itself but asks for the system settings. It is the
  // only such request so far, so the earlier flips made none.
  await expect.poll(() => page.evaluate(() => phone.asked.requests)).toEqual(['location settings'])
  await page.evaluate(() => phone.switchLocation(false))
  await comeBack()
  await expect(toggle(page, 'GPS')).not.toBeChecked()

  await toggle(page, 'Location').click()
  await expect(page.getByText('Please turn on GPS')).toBeVisible()
  await page.evaluate(() => {
    phone.switchLocation(true)
    phone.answer('location', 'granted')
  })
  // Granting the permission reloads the page. The wait for the load starts together with the
  // click, and the settings have to be opened again afterwards.
  await Promise.all([page.waitForEvent('load'), toggle(page, 'Location').click()])
  await openSettings(page)
  await expect(toggle(page, 'Location')).toBeChecked()
  await expect(toggle(page, 'Location')).toBeDisabled()
})

/**
 * The exact match is needed because 'New password' is also part of 'Confirm new password'.
 */
const field = (page: Page, name: string) => dialog(page).getByLabel(name, { exact: true })

test('a visitor changes the password, signs in with it and deletes the account', async ({ page }) => {
  await beginSignedIn(page, 'visitor')
  await openSettings(page)
  await press(page, 'Change Quenvalde password')
  await field(page, 'Old password').fill('forgotten')
  await field(page, 'New password').fill('harbour')
  await field(page, 'Confirm new password').fill('harbour')
  await answer(page, 'Update new password')
  await expect(page.getByText('The old password is incorrect')).toBeVisible()
  // Only the old password is typed again, so the dialog must have kept both new entries after the
  // refusal. This time Enter submits it instead of the button.
  await field(page, 'Old password').fill('visitor')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Password changed successfully')).toBeVisible()

  await press(page, 'Log out')
  await answer(page, 'Yes')
  await signIn(page, 'visitor@example.com', 'harbour')
  await openSettings(page)
  await press(page, 'Delete account')
  await answer(page, 'Yes')
  await expect(page.getByText('Account deletion completed!')).toBeVisible()
  // The same address and password worked before the deletion, so the refusal now shows that the
  // account is gone.
  await signIn(page, 'visitor@example.com', 'harbour')
  await expect(page.getByText('Wrong username or password!')).toBeVisible()
})

test('the long German rows keep their switches on a small screen with large text', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await beginSignedIn(page)
  await openSettings(page)
  await press(page, 'Application language')
  await press(page, 'Deutsch')
  await expect(toggle(page, 'Automatische Audiowiedergabe')).toBeVisible()
  // The text is enlarged and measured in one go, as reading the widths makes the browser lay the
  // page out anew. A difference of 0 means that nothing sticks out sideways.
  const overflow = await page.getByRole('main').evaluate(list => {
    list.style.setProperty('--text-scale', '1.3')
    return list.scrollWidth - list.clientWidth
  })
  expect(overflow).toBe(0)
})
