import type { Page } from '@playwright/test'
import { expectInside } from './enterMuseum'
import { press } from './page'

/** Finds an exhibit in the tab of the museum's or the tour's exhibits, and opens it. */
export async function openFromList(page: Page, name: string) {
  await press(page, 'Exhibits', { exact: true })
  await page.getByRole('textbox').fill(name)
  await press(page, name)
  await expectInside(page, name)
}

/** How far the recording has played. */
export const secondHeard = async (page: Page) =>
  Number(await page.getByRole('slider', { name: 'Audio position' }).inputValue())
