/*
 * Drives the login page in a browser through its ways in: as a guest, with a new account, with an
 * existing one, and by asking for a new password. A shared hook brings each test to the login in
 * English, so every test starts from the same page and none depends on another. The guest tests
 * take over the page's clock, because entering as a guest waits on a timer. The failures come from
 * the browser's offline switch and from a fault placed in the test server.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/app'

const guestNotice = 'Guest is not subject to personal data processing...'

// The language choice and the page with "Skip" come before the login. Waiting for "Sign-in" at the
// end keeps a test from acting on a page that is still changing.
test.beforeEach(async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Skip' }).click()
  await expect(page.getByRole('button', { name: 'Sign-in' })).toBeVisible()
})

/** The museums home opens, and asks a newcomer for whom the content should be. */
async function arriveAtMuseums(page: Page) {
  await page.getByRole('button', { name: 'General (Adults)' }).click()
  await expect(page.getByRole('heading', { name: 'Museums' })).toBeVisible()
}

/**
 * Works on the login page alone. The name "Password" is matched exactly, since a name otherwise
 * matches by any part of it. Enter goes to the password field, which was filled last and has the
 * focus.
 */
async function signIn(page: Page, email: string, password: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password)
  await page.keyboard.press('Enter')
}

test('a guest reads what that means, and stands in the museums home', async ({ page }) => {
  // The clock is taken over before the click, so that the timer the click starts is already under
  // the test's control.
  await page.clock.install()
  await page.getByRole('button', { name: 'Enter as a guest' }).click()
  await expect(page.getByText(guestNotice)).toBeVisible()
  // The notice gives way to the museums without another click, once its time has passed.
  await page.clock.fastForward(5_500)
  await arriveAtMuseums(page)
  // Back does not return to the login from here, but asks whether to leave the app.
  await page.goBack()
  await expect(
    page.getByRole('dialog', { name: 'Are you sure that you want to exit Quenvalde?' }),
  ).toBeVisible()
})

test('a guest who goes back early stays at the login', async ({ page }) => {
  await page.clock.install()
  await page.getByRole('button', { name: 'Enter as a guest' }).click()
  await expect(page.getByText(guestNotice)).toBeVisible()
  await page.goBack()
  // A full minute is far more than the 5.5 seconds that let a guest in above. The login still
  // being there shows that going back has cancelled the entry, and not just hidden the notice.
  await page.clock.fastForward(60_000)
  await expect(page.getByRole('button', { name: 'Enter as a guest' })).toBeEnabled()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Please select a language' })).toBeVisible()
})

test('a newcomer registers, signs in, and logs out', async ({ page }) => {
  await page.getByRole('button', { name: 'Register' }).click()
  await page.getByRole('textbox', { name: 'Full name' }).fill('Nora New')
  await page.getByRole('textbox', { name: 'Email' }).fill('nora@example.com')
  // Without the exact match, "Repeat password" would fit too, and Playwright refuses to fill when
  // two fields match.
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('harbour')
  await page.getByRole('textbox', { name: 'Repeat password' }).fill('harbour')
  await page.getByLabel('I am over 18 years old').check()
  await page.getByLabel('I agree to the terms').check()
  await page.getByRole('button', { name: 'Register' }).click()
  await expect(page.getByText('Registration completed successfully')).toBeVisible()

  await signIn(page, 'nora@example.com', 'harbour')
  await arriveAtMuseums(page)
  await page.getByRole('button', { name: 'Menu' }).click()
  await expect(page.getByText('nora@example.com')).toBeVisible()
  await page.getByRole('button', { name: 'Log out' }).click()
  await page.getByRole('dialog', { name: 'logout' }).getByRole('button', { name: 'Yes' }).click()
  // The address of the account that has logged out must not stay in the field.
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('')
})

test('who is not let in learns why, and can try again', async ({ page, context }) => {
  await page.getByRole('button', { name: 'Sign-in' }).click()
  await expect(page.getByText('Email cannot be empty')).toBeVisible()
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeFocused()

  await signIn(page, 'visitor@example.com', 'x')
  await expect(page.getByText('Wrong username or password!')).toBeVisible()
  await signIn(page, 'inactive@example.com', 'inactive')
  await expect(page.getByText('The account has not been activated yet.')).toBeVisible()
  // Cutting the connection after the page has loaded leaves the login usable, so the message
  // answers the click.
  await context.setOffline(true)
  await page.getByRole('button', { name: 'Enter as a guest' }).click()
  await expect(page.getByText('No internet connection')).toBeVisible()

  await context.setOffline(false)
  await signIn(page, 'visitor@example.com', 'visitor')
  await arriveAtMuseums(page)
})

test('a link for a new password is sent, once', async ({ page, server }) => {
  const submit = page.getByRole('button', { name: 'Submit' })
  // The fault serves one request. The empty form below must not use it up: it is still there for
  // the first filled one, which gets the error, and the second then succeeds.
  server.state.faults.add({ path: 'user/findAndSendEmailToUser/*', status: 500, times: 1 })
  await page.getByRole('button', { name: 'Forgot your password?' }).click()
  await submit.click()
  await expect(page.getByText('Values are empty')).toBeVisible()
  await page.getByRole('dialog').getByLabel('Email').fill('visitor@example.com')
  await submit.click()
  await expect(page.getByText('Oops ... something went wrong')).toBeVisible()
  await submit.click()
  await expect(page.getByText('In case of valid email')).toBeVisible()
  // The disabled button is what keeps the link from being sent a second time.
  await expect(submit).toBeDisabled()
})
