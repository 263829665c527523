import { expect, type Page } from '@playwright/test'
import { answer, heading, press } from './page'

/** Goes from the museums home to the settings. */
export async function openSettings(page: Page) {
  await press(page, 'Menu')
  await press(page, 'Settings')
  await expect(heading(page, 'Settings')).toBeVisible()
}

export const toggle = (page: Page, name: string) => page.getByRole('switch', { name })

/** Moves a switch of the settings and answers its question. */
export async function flip(page: Page, name: string, reply: 'Yes' | 'No' = 'Yes') {
  await toggle(page, name).click()
  await answer(page, reply)
}
