import type { Page } from '@playwright/test'
import { expectTitle, openTab, press } from './page'

/** Finds an exhibit in the tab of the museum's or the tour's exhibits, and opens it. */
export async function openFromList(page: Page, name: string) {
  await openTab(page, 'Exhibits')
  await page.getByRole('textbox').fill(name)
  await press(page, name)
  await expectTitle(page, name)
}

/** How far the recording has played. */
export const secondHeard = async (page: Page) =>
  Number(await page.getByRole('slider', { name: 'Audio position' }).inputValue())
