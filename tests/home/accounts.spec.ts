/*
 * Takes guests, newcomers and members from the login page into the museums home, or shows them why
 * they may not enter. Before each test the first start is walked through, so a test begins at the
 * login and needs no step to get there. Server failures are planted in the shared server state
 * before the request they should hit, and a lost connection is played by the connection helpers.
 * Tests that depend on a delay install a fake clock first and then wind it forward.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { walkFirstStart } from '../support/begin'
import { goOffline, goOnline } from '../support/connection'
import { museumsHome, press, signIn } from '../support/page'

const guestNotice = 'Guest is not subject to personal data processing...'

test.beforeEach(({ page }) => walkFirstStart(page))

/** The museums home opens, and asks a newcomer for whom the content should be. */
async function arriveAtMuseums(page: Page) {
  // The question has to be answered to get on, so this helper fits only an arrival where it has
  // not been answered yet.
  await press(page, 'General (Adults)')
  await expect(museumsHome(page)).toBeVisible()
}

test('a guest reads what that means, and stands in the museums home', async ({ page }) => {
  // The clock must be in place before the button is pressed, so that the delay begun by the press
  // runs on it and can be skipped.
  await page.clock.install()
  await press(page, 'Enter as a guest')
  await expect(page.getByText(guestNotice)).toBeVisible()
  await page.clock.fastForward(5_500)
  await arriveAtMuseums(page)
  await page.goBack()
  await expect(
    page.getByRole('dialog', { name: 'Are you sure that you want to exit Quenvalde?' }),
  ).toBeVisible()
})

test('a guest who goes back early stays at the login', async ({ page }) => {
  await page.clock.install()
  await press(page, 'Enter as a guest')
  await expect(page.getByText(guestNotice)).toBeVisible()
  await page.goBack()
  // A whole minute is far more than the delay of the guest entry, so an entry still pending after
  // going back would show up here.
  await page.clock.fastForward(60_000)
  await expect(page.getByRole('button', { name: 'Enter as a guest' })).toBeEnabled()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Please select a language' })).toBeVisible()
})

test('a newcomer registers, signs in, and logs out', async ({ page }) => {
  await press(page, 'Register')
  await page.getByRole('textbox', { name: 'Full name' }).fill('Nora New')
  await page.getByRole('textbox', { name: 'Email' }).fill('nora@example.com')
  // Without the exact match, 'Password' would also find 'Repeat password', and Playwright refuses
  // to fill when two fields match.
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('harbour')
  await page.getByRole('textbox', { name: 'Repeat password' }).fill('harbour')
  await page.getByLabel('I am over 18 years old').check()
  await page.getByLabel('I agree to the terms').check()
  await press(page, 'Register')
  await expect(page.getByText('Registration completed successfully')).toBeVisible()

  await signIn(page, 'nora@example.com', 'harbour')
  await arriveAtMuseums(page)
  await press(page, 'Menu')
  await expect(page.getByText('nora@example.com')).toBeVisible()
  await press(page, 'Log out')
  await page.getByRole('dialog', { name: 'logout' }).getByRole('button', { name: 'Yes' }).click()
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('')
})

test('who is not let in learns why, and can try again', async ({ page }) => {
  await press(page, 'Sign-in')
  await expect(page.getByText('Email cannot be empty')).toBeVisible()
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeFocused()

  await signIn(page, 'visitor@example.com', 'x')
  await expect(page.getByText('Wrong username or password!')).toBeVisible()
  await signIn(page, 'inactive@example.com', 'inactive')
  await expect(page.getByText('The account has not been activated yet.')).toBeVisible()
  await goOffline(page)
  await press(page, 'Enter as a guest')
  await expect(page.getByText('No internet connection')).toBeVisible()

  await goOnline(page)
  await signIn(page, 'visitor@example.com', 'visitor')
  await arriveAtMuseums(page)
})

test('a member whose museums do not come can try again, and go back to the login', async ({
  page,
  server,
}) => {
  // Two failures leave room for the first load and the repeated try to go wrong, while the second
  // sign-in gets its museums.
  server.state.faults.add({ path: 'museumLanguages/getAllForPrivateMuseums/*', times: 2, status: 500 })
  await signIn(page, 'member@example.com', 'member')
  await press(page, 'Failed to initialize application data.')
  await press(page, 'Log out')
  await signIn(page, 'member@example.com', 'member')
  await arriveAtMuseums(page)
  await expect(page.getByText('Ariadne’s Loom')).toBeVisible()
})

test('a link for a new password is sent, once', async ({ page, server }) => {
  const submit = page.getByRole('button', { name: 'Submit' })
  // The empty submit must not reach the server: it would use up the single failure, and the first
  // filled-in submit would no longer show the error.
  server.state.faults.add({ path: 'user/findAndSendEmailToUser/*', status: 500, times: 1 })
  await press(page, 'Forgot your password?')
  await submit.click()
  await expect(page.getByText('Values are empty')).toBeVisible()
  await page.getByRole('dialog').getByLabel('Email').fill('visitor@example.com')
  await submit.click()
  await expect(page.getByText('Oops ... something went wrong')).toBeVisible()
  await submit.click()
  await expect(page.getByText('In case of valid email')).toBeVisible()
  // The disabled button is what keeps the mail from being asked for twice.
  await expect(submit).toBeDisabled()
})
