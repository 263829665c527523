/*
 * Checks how museums are ordered, searched, filtered and kept, with a fixed position granted to
 * every test here. One test lets the position arrive late, to show that the list does not jump
 * under the finger. Rows are read by name, in the order on the page, so a change in sorting shows
 * up as a different first name.
 */
import { expect, test } from '../support/app'
import { beginSignedIn, walkFirstStart } from '../support/begin'
import { press, row, rowNames } from '../support/page'

test.use({ geolocation: { latitude: 40.63, longitude: 22.95 }, permissions: ['geolocation'] })

test('a newcomer says once for whom the content should be, and sees the nearest museums first', async ({
  page,
}) => {
  await page.clock.install()
  await walkFirstStart(page)
  await press(page, 'Enter as a guest')
  await expect(page.getByText('Guest is not subject to personal data processing...')).toBeVisible()
  await page.clock.fastForward(5_500)
  const question = page.getByRole('dialog', { name: 'Adjust the content according to the age group' })
  await expect(question).toBeVisible()
  // Going back must not get round the question: the next press still looks for its answer inside
  // the dialog.
  await page.goBack()
  await press(question, 'High school')
  await expect(page.getByRole('status')).toHaveText('Age category has been changed to High school')
  await expect(question).toBeHidden()
  await expect(rowNames(page).first()).toHaveText('The Lantern House')
  await expect(row(page, 'The Lantern House')).toContainText('4.6 (87)')
  await expect(row(page, 'The Lantern House')).toContainText('1.3km')

  await page.reload()
  // The list has to be there first, since a page that is still loading shows no question either.
  await expect(rowNames(page).first()).toBeVisible()
  await expect(question).toBeHidden()
})

test('a late position moves no museum under the finger, and counts from the next search on', async ({
  page,
}) => {
  // This runs before the app's own scripts and holds back each request for the position until the
  // 'found' event, with its arguments kept. The bind is needed because the browser refuses the
  // method without its object.
  await page.addInitScript(() => {
    const { geolocation } = navigator
    const find = geolocation.getCurrentPosition.bind(geolocation)
    geolocation.getCurrentPosition = (...request) => addEventListener('found', () => find(...request))
  })
  await beginSignedIn(page)
  const first = page.getByRole('listitem').first()
  await press(first, 'Information')
  await press(first, 'Close')
  const before = await rowNames(page).allTextContents()
  await page.evaluate(() => dispatchEvent(new Event('found')))
  // The distance proves that the position has arrived; without this wait the unchanged order would
  // prove nothing.
  await expect(first).toContainText('km')
  await expect(rowNames(page)).toHaveText(before)

  // These two characters occur in 'The Lantern House', so it stays in the results and can move to
  // the top.
  await page.getByRole('textbox', { name: 'Search' }).fill('e ')
  await expect(rowNames(page).first()).toHaveText('The Lantern House')
})

test('a visitor finds a museum by search, country and city, reads about it and keeps it', async ({
  page,
}) => {
  await beginSignedIn(page)
  const search = page.getByRole('textbox', { name: 'Search' })
  await search.fill('MASK')
  await expect(rowNames(page)).toHaveText(['Museum of the Stage Mask'])
  await press(page, 'Filters')
  await page.getByRole('radio', { name: 'Italy' }).check()
  await press(page, 'Close')
  await expect(page.getByText('No museums found for these search and filters')).toBeVisible()
  await press(page, 'Clear')
  await expect(rowNames(page).first()).toBeVisible()

  await press(page, 'Filters')
  // Genoa is chosen under Italy, so the change to Greece must drop the city and fall back to 'All
  // cities'.
  for (const place of ['Italy', 'Genoa', 'Greece']) await page.getByRole('radio', { name: place }).check()
  await expect(page.getByRole('radio', { name: 'All cities' })).toBeChecked()
  await page.getByRole('radio', { name: 'Athens' }).check()
  await page.goBack()
  await expect(rowNames(page)).toHaveText(['Museum of the Stage Mask'])

  const museum = row(page, 'Museum of the Stage Mask')
  await press(museum, 'Information')
  await expect(museum).toContainText('Odos Skinis 22')
  await press(museum, 'Close')
  const heart = museum.getByRole('button', { name: 'Favourite' })
  await heart.click()
  await expect(heart).toHaveAttribute('aria-pressed', 'true')
  await page.reload()
  await expect(heart).toHaveAttribute('aria-pressed', 'true')
})
