/*
 * Browser tests of the museums home for a guest: the question about the age group, the nearest
 * museums, search, filters, information and favourites. Before each test a guest is taken through
 * the first start with the page's clock under control, which leaves the question about the age
 * group open. Each test answers it before it uses the list.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/app'

// A fixed position with its permission already given keeps the order and the distances, such as
// 1.3km, the same in every run.
test.use({ geolocation: { latitude: 40.63, longitude: 22.95 }, permissions: ['geolocation'] })

const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name })
const names = (page: Page) => page.getByRole('listitem').getByRole('heading')

test.beforeEach(async ({ page }) => {
  // Installed before the page is opened, so that the timers of the app are under its control from
  // the start.
  await page.clock.install()
  await page.goto('/')
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Skip' }).click()
  await page.getByRole('button', { name: 'Enter as a guest' }).click()
  await expect(page.getByText('Guest is not subject to personal data processing...')).toBeVisible()
  // Jumps 5.5 seconds ahead without waiting for them, after which time runs normally again.
  await page.clock.fastForward(5_500)
  await page.clock.resume()
})

test('a newcomer says once for whom the content should be, and sees the nearest museums first', async ({
  page,
}) => {
  const question = page.getByRole('dialog', { name: 'Adjust the content according to the age group' })
  await expect(question).toBeVisible()
  // Going back must not get round the question, and the choice that follows still needs it open.
  await page.goBack()
  await question.getByRole('button', { name: 'High school' }).click()
  await expect(page.getByRole('status')).toHaveText('Age category has been changed to High school')
  await expect(question).toBeHidden()
  await expect(names(page).first()).toHaveText('The Lantern House')
  await expect(row(page, 'The Lantern House')).toContainText('4.6 (87)')
  await expect(row(page, 'The Lantern House')).toContainText('1.3km')

  await page.reload()
  // The list has to be there first, because a question that has not been drawn yet would count as
  // hidden.
  await expect(names(page).first()).toBeVisible()
  await expect(question).toBeHidden()
})

test('a visitor finds a museum by search, country and city, reads about it and keeps it', async ({
  page,
}) => {
  await page.getByRole('button', { name: 'General (Adults)' }).click()
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('MASK')
  await expect(names(page)).toHaveText(['Museum of the Stage Mask'])
  await page.getByRole('button', { name: 'Filters' }).click()
  await page.getByRole('radio', { name: 'Italy' }).check()
  await page.getByRole('button', { name: 'Close' }).click()
  // Search and filters work together: the mask museum matches the text but is not in Italy.
  await expect(page.getByText('No museums found for these search and filters')).toBeVisible()
  await page.getByRole('button', { name: 'Clear' }).click()
  await expect(names(page).first()).toBeVisible()

  await page.getByRole('button', { name: 'Filters' }).click()
  await page.getByRole('radio', { name: 'Greece' }).check()
  await page.getByRole('radio', { name: 'Athens' }).check()
  // Here the way back only closes the filters, and the list stays on the screen.
  await page.goBack()
  await expect(names(page)).toHaveText(['Museum of the Stage Mask'])

  const museum = row(page, 'Museum of the Stage Mask')
  await museum.getByRole('button', { name: 'Information' }).click()
  await expect(museum).toContainText('Odos Skinis 22')
  await museum.getByRole('button', { name: 'Close' }).click()
  const heart = museum.getByRole('button', { name: 'Favourite' })
  await heart.click()
  await expect(heart).toHaveAttribute('aria-pressed', 'true')
  await page.reload()
  // The locator is looked up again after the reload, so this reads a kept favourite and not the
  // old button.
  await expect(heart).toHaveAttribute('aria-pressed', 'true')
})
