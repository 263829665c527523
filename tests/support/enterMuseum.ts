import { expect, type Page } from '@playwright/test'

/** Goes as a guest from the first start of the app into a museum. */
export async function enterMuseum(page: Page, museum: string) {
  const press = (name: string) => page.getByRole('button', { name }).first().click()
  await page.clock.install()
  await page.goto('/')
  await press('English')
  await press('Skip')
  await press('Enter as a guest')
  await expect(page.getByText('Guest is not subject')).toBeVisible()
  await page.clock.fastForward(6_000)
  await press('General (Adults)')
  await page.getByRole('textbox').fill(museum)
  await press(museum)
  await expect(page.getByRole('heading', { name: museum, level: 1 })).toBeVisible()
}
