import { expect, type Page } from '@playwright/test'

/** Goes from the first start of the app into a museum, as a guest or with the account of a visitor. */
export async function enterMuseum(page: Page, museum: string, account: 'guest' | 'visitor' = 'guest') {
  const press = (name: string) => page.getByRole('button', { name }).first().click()
  await page.clock.install()
  await page.goto('/')
  await press('English')
  await press('Skip')
  if (account === 'guest') {
    await press('Enter as a guest')
    await expect(page.getByText('Guest is not subject')).toBeVisible()
    await page.clock.fastForward(6_000)
  } else {
    await page.getByRole('textbox', { name: 'Email' }).fill('visitor@example.com')
    await page.getByRole('textbox', { name: 'Password' }).fill('visitor')
    await press('Sign-in')
  }
  await press('General (Adults)')
  await page.getByRole('textbox').fill(museum)
  await press(museum)
  await expect(page.getByRole('heading', { name: museum, level: 1 })).toBeVisible()
}
