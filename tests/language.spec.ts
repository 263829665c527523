/*
 * Checks on the language page that a choice outlives a reload without a connection, and that going
 * back asks before the app is left.
 */
import { expect, test } from './support/app'

test('the visitor picks Greek, and finds Greek after a new start, also without a connection', async ({
  page,
  context,
}) => {
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Please select a language' })).toBeVisible()
  await page.getByRole('button', { name: 'Ελληνικά' }).click()
  const greek = page.getByRole('heading', { name: 'Επιλέξτε γλώσσα' })
  await expect(greek).toBeVisible()
  // Resolves once a service worker is active. Going offline sooner could leave the reload with
  // nothing to answer it.
  await page.evaluate(() => navigator.serviceWorker.ready)
  await context.setOffline(true)
  await page.reload()
  await expect(greek).toBeVisible()
})

test('back asks before the app is left, once', async ({ page }) => {
  await page.goto('/')
  // A click that chooses nothing, but gives the page a user gesture before the way back is tried.
  await page.getByRole('heading', { name: 'Please select a language' }).click()
  const question = page.getByRole('dialog', { name: 'Are you sure that you want to exit Quenvalde?' })
  await page.goBack()
  await expect(question).toBeVisible()
  await question.getByRole('button', { name: 'No' }).click()
  await expect(question).toBeHidden()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(question).toBeHidden()
  await page.goBack()
  await question.getByRole('button', { name: 'Yes' }).click()
  await expect(page).toHaveURL('about:blank')
})
