import { expect, type Page } from '@playwright/test'
import { button, museumsHome, press } from './page'

/** Walks the first start of the app, up to the login page. */
export async function walkFirstStart(page: Page) {
  await page.goto('/')
  await press(page, 'English')
  await press(page, 'Skip')
  await expect(button(page, 'Sign-in')).toBeVisible()
}

const logins = {
  guest: { username: 'guest', password: '12345' },
  visitor: { username: 'visitor@example.com', password: 'visitor' },
  member: { username: 'member@example.com', password: 'member' },
}
export type Account = keyof typeof logins

const ageCategoryIds = { 'Primary school': '1', 'High school': '2', 'General (Adults)': '3' }

/**
 * Opens the museums home on a device whose first start is over: the account is signed in, and the visitor has chosen
 * an age category. The app starts as it does on any later day.
 */
export async function beginSignedIn(
  page: Page,
  account: Account = 'guest',
  ageCategoryName: keyof typeof ageCategoryIds = 'General (Adults)',
) {
  const query = new URLSearchParams({
    ...logins[account],
    ageCategory: ageCategoryIds[ageCategoryName],
    ageCategoryName,
  })
  await page.goto(`/tests/support/signedIn.html?${query}`, { waitUntil: 'commit' })
  await page.waitForURL('/')
  await expect(museumsHome(page)).toBeVisible()
}
