import { expect, type Page } from '@playwright/test'
import { type Account, beginSignedIn } from './begin'
import { button, expectTitle, leave, museumsHome } from './page'

/** Finds a museum in the museums home and taps it. */
export async function tapMuseum(page: Page, museum: string) {
  await page.getByRole('textbox').fill(museum)
  await button(page, museum).first().click()
}

export async function leaveMuseum(page: Page) {
  await leave(page)
  await expect(museumsHome(page)).toBeVisible()
}

/** Begins a journey inside a museum. `page.clock` is installed and runs, so that the journey can move the time. */
export async function enterMuseum(page: Page, museum: string, account: Account = 'guest') {
  await page.clock.install()
  await beginSignedIn(page, account)
  await tapMuseum(page, museum)
  await expectTitle(page, museum)
}
