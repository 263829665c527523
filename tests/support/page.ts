import { expect, type Locator, type Page } from '@playwright/test'

/** The whole page, or a part of it such as a dialog or a row. */
type Scope = Page | Locator

/** A text matches any part of the name, whatever its case, unless it is `exact`. */
export const button = (scope: Scope, name: string | RegExp, { exact = false } = {}) =>
  scope.getByRole('button', { name, exact })

export const exactButton = (scope: Scope, name: string) => button(scope, name, { exact: true })

export const press = (...which: Parameters<typeof button>) => button(...which).click()

export const heading = (scope: Scope, name: string) => scope.getByRole('heading', { name })

/** The title of the page in front. */
export const title = (page: Page) => page.getByRole('heading', { level: 1 })

/** Waits until the page of this title is in front: a museum, a tour, an exhibit. */
export const expectTitle = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, level: 1 })).toBeVisible()

/** Changes to a tab of the bar at the bottom. */
export const openTab = (page: Page, name: string) => exactButton(page.getByRole('navigation'), name).click()

export const rowNames = (page: Page) => page.getByRole('listitem').getByRole('heading')

export const row = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text })

export const tileMap = (page: Page) => page.getByRole('group', { name: 'Map' })

export const dialog = (page: Page, name?: string) => page.getByRole('dialog', { name })

/** Presses a button of the open dialog. */
export const answer = (page: Page, name: string) => press(dialog(page), name)

/** Goes back one page, to that of this title. */
export async function backTo(page: Page, name: string) {
  await press(page, 'Back', { exact: true })
  await expect(title(page)).toHaveText(name)
}

/** Goes back from a museum, a city tour or a walk, each of which asks first. */
export async function leave(page: Page) {
  await press(page, 'Back', { exact: true })
  await answer(page, 'Yes')
}

export const museumsHome = (page: Page) => page.getByRole('heading', { name: 'Museums', exact: true })

/** The visitor changes to another app, and comes back. */
export const visitOtherApp = (page: Page) =>
  page.evaluate(() => {
    for (const visibilityState of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })

/** Fills in the login page and sends it. */
export async function signIn(page: Page, email: string, password: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password)
  await page.keyboard.press('Enter')
}
