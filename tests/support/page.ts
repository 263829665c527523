import { expect, type Locator, type Page } from '@playwright/test'

/** The whole page, or a part of it such as a dialog or a row. */
type Scope = Page | Locator

/** A text matches any part of the name, whatever its case, unless it is `exact`. */
export const button = (scope: Scope, name: string | RegExp, { exact = false } = {}) =>
  scope.getByRole('button', { name, exact })

export const press = (...which: Parameters<typeof button>) => button(...which).click()

export const heading = (scope: Scope, name: string) => scope.getByRole('heading', { name })

/** The title of the page in front. */
export const title = (page: Page) => page.getByRole('heading', { level: 1 })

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

/** Fills in the login page and sends it. */
export async function signIn(page: Page, email: string, password: string) {
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password)
  await page.keyboard.press('Enter')
}
