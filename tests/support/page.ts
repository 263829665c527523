import type { Locator, Page } from '@playwright/test'

/** The whole page, or a part of it such as a dialog or a row. */
type Scope = Page | Locator

/** A text matches any part of the name, whatever its case, unless it is `exact`. */
export const button = (scope: Scope, name: string | RegExp, { exact = false } = {}) =>
  scope.getByRole('button', { name, exact })

export const press = (...which: Parameters<typeof button>) => button(...which).click()

export const heading = (scope: Scope, name: string) => scope.getByRole('heading', { name })

export const dialog = (page: Page, name?: string) => page.getByRole('dialog', { name })

/** Presses a button of the open dialog. */
export const answer = (page: Page, name: string) => press(dialog(page), name)

export const museumsHome = (page: Page) => page.getByRole('heading', { name: 'Museums', exact: true })

/** Fills in the login page and sends it. */
export async function signIn(page: Page, email: string, password: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password)
  await page.keyboard.press('Enter')
}
