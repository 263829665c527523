/*
 * Browser tests of a museum's own page: its information, rating, favourite, sharing, photos and
 * the ways out of it. They act as a visitor or a guest and read what the app asked of the phone
 * from the page's global `phone`, which records links and shares. Photo changes are driven by the
 * page's clock instead of real waiting.
 */
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { enterMuseum } from '../support/enterMuseum'
import { button, museumsHome, press } from '../support/page'
import { seaRoads } from '../support/sample'

/**
 * It exists in the browser only, so it can be used only inside functions given to `page.evaluate`.
 */
declare const phone: SteerablePhone

const isUpright = (photo: HTMLImageElement) => photo.naturalHeight > photo.naturalWidth

test('a visitor reads about a museum, rates it, keeps it, shares it and leaves', async ({ page }) => {
  await enterMuseum(page, seaRoads, 'visitor')
  await expect(page.getByText('Wine, copper, purple')).toBeVisible()
  await page.getByRole('tab', { name: 'Info' }).click()
  await expect(button(page, 'welcome@sea-roads.example')).toBeVisible()
  await page.context().route('https://**', route => route.abort())
  await page.getByRole('tabpanel').getByRole('button').first().click()
  await press(page, '+30 2310 555 001')
  await expect
    .poll(() => page.evaluate(() => phone.asked.links))
    .toEqual([expect.stringMatching(/^map:.+, Greece$/), 'tel:+302310555001'])

  const stars = page.getByRole('slider', { name: 'Rating' })
  // Aims a quarter of a star before the wanted value, the middle of its half-star zone. For 3.5
  // that is 3.25 / 5, or 65% of the width, in the left half of the fourth star.
  const tapStar = async (star: number) => {
    const { width, height } = (await stars.boundingBox())!
    await stars.click({ position: { x: ((star - 0.25) / 5) * width, y: height / 2 } })
  }
  await press(page, 'Rating 4.7 (1284)')
  await tapStar(1)
  await expect(stars).toHaveAttribute('aria-valuenow', '1')
  // A second tap on the same value takes the rating back to 0.
  await tapStar(1)
  await expect(stars).toHaveAttribute('aria-valuenow', '0')
  await tapStar(3.5)
  await press(page, 'Yes')
  await expect(page.getByText('Rating is completed')).toBeVisible()
  await press(page, 'Rating 4.7 (1284)')
  await expect(stars).toHaveAttribute('aria-valuenow', '3.5')
  await press(page, 'No')

  await press(page, 'More')
  await press(page, 'Favourite')
  await expect(page.getByText('Added to favourites')).toBeVisible()
  await press(page, 'More')
  await press(page, 'Share')
  await expect
    .poll(() => page.evaluate(() => phone.asked.shares.join()))
    .toMatch(/Quenvalde!!!\n\nMuseum of the Sea Roads: Wine, copper.*\.\.\.\n\nhttp.*\/images\/full\//)

  await press(page, 'Back')
  // No keeps the visitor in the museum, so the browser's own way back can be tried next, and it
  // must ask too.
  await press(page, 'No')
  await page.goBack()
  await press(page, 'Yes')
  await expect(museumsHome(page)).toBeVisible()
  await page.getByRole('textbox').fill(seaRoads)
  await expect(button(page, 'Favourite').first()).toHaveAttribute('aria-pressed', 'true')
})

test('a guest who wants to rate goes to the login, and no page of the museum stays', async ({ page }) => {
  await enterMuseum(page, seaRoads)
  await press(page, 'Rating')
  await page.getByRole('dialog', { name: 'Log-in/register and rate this museum' }).getByText('Login').click()
  await expect(button(page, 'Enter as a guest')).toBeVisible()
  // A count of zero is stricter than hidden: no covered page may still hold the name.
  await expect(page.getByText(seaRoads)).toHaveCount(0)
})

test('the photos follow each other until one is opened', async ({ page, server }) => {
  server.state.changeContent(({ museums }) => {
    museums[0]!.photos = ['sea-roads', 'loom-house-plan', 'loom-house']
  })
  await enterMuseum(page, seaRoads)
  const photo = (place: number) => button(page, `${seaRoads}, ${place}/3`)
  // Starting from photo 1, each five seconds bring the next one, and after 3 the row begins again
  // at 1.
  for (const place of [2, 3, 1, 2]) {
    await page.clock.fastForward(5_000)
    // The high ratio refuses a photo that is still sliding in.
    await expect(photo(place)).toBeInViewport({ ratio: 0.99 })
  }
  await photo(2).click()
  await expect(page.getByRole('heading', { name: seaRoads })).toBeVisible()
  // The second photo is the upright one.
  await expect.poll(() => page.getByRole('img', { name: seaRoads }).evaluate(isUpright)).toBe(true)
  // Ten seconds would be two changes, from 2 over 3 to 1, so finding photo 2 after going back
  // shows that the row stood still.
  await page.clock.fastForward(10_000)
  await page.goBack()
  await expect(photo(2)).toBeInViewport({ ratio: 0.99 })
})
