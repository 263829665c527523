/*
 * Marks museums and city tours as favourites and then works with them on the favourites page:
 * removing, undoing, locating and entering. It also checks where back and the empty tabs lead, and
 * that one kind of account gets no favourites at all. Each test makes the favourites it needs
 * through the visible buttons, and the connection is changed on the steerable phone inside the
 * page.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { beginInCityTours, chooseCityTours, cityToursHome, quayTour } from '../support/cityTours'
import { makeFavourite, openFavourites } from '../support/favourites'
import { button, expectTitle, museumsHome, press, row } from '../support/page'
import { seaRoads } from '../support/sample'

/**
 * This object lives in the browser page, so it can be used only inside functions handed to
 * page.evaluate.
 */
declare const phone: SteerablePhone

const showCityTours = (page: Page) => page.getByRole('tab', { name: 'City tours' }).click()

test('a favourite museum is removed, brought back, looked at and entered', async ({ page }) => {
  await beginSignedIn(page)
  await page.getByRole('textbox').fill(seaRoads)
  await makeFavourite(page, seaRoads)
  await openFavourites(page)
  await page.goBack()
  await expect(museumsHome(page)).toBeVisible()
  await openFavourites(page)

  await press(row(page, seaRoads), 'Favourite')
  await expect(page.getByText('any favorite museums')).toBeVisible()
  // The undo has to bring the row back, since all the later steps press buttons that belong to it.
  await press(page, 'Undo')
  await press(page, 'Location')
  // The search is kept to the map, because the museum's name also stands on the button that enters
  // it.
  await expect(button(page.getByRole('group', { name: 'Map' }), seaRoads)).toBeVisible()
  await page.goBack()

  await press(page, 'Information')
  await expect(row(page, seaRoads)).toContainText('Thessaloniki')
  await press(row(page, seaRoads), 'Close')
  await expect(button(page, 'Information')).toBeVisible()
  await press(page, seaRoads)
  await expectTitle(page, seaRoads)
})

test('a favourite city tour is removed, brought back and entered, but not without a connection', async ({
  page,
}) => {
  await beginInCityTours(page)
  await chooseCityTours(page, 'Greece', 'Thessaloniki')
  await makeFavourite(page, quayTour)
  await openFavourites(page)
  await showCityTours(page)
  await expect(row(page, quayTour).getByRole('img', { name: /Rating \d\.\d \(\d+\)/ })).toBeVisible()
  await press(row(page, quayTour), 'Favourite')
  await expect(page.getByText('any favorite city tours')).toBeVisible()
  await press(page, 'Undo')

  // With no connection the press gives only a message and leaves the favourites open, so the same
  // press works once wifi is back.
  await page.evaluate(() => phone.connect('none'))
  await press(page, quayTour)
  await expect(page.getByText('Provide internet connection to continue.')).toBeVisible()
  await page.evaluate(() => phone.connect('wifi'))
  await press(page, quayTour)
  await expectTitle(page, quayTour)
})

test('back leads to the home that the favourites were opened from, and each empty tab to its own', async ({
  page,
}) => {
  await beginInCityTours(page)
  await openFavourites(page)
  await press(page, 'Back')
  await expect(cityToursHome(page)).toBeVisible()
  await openFavourites(page)
  // Favourites were opened from the city tours here, yet the empty museums tab leads to the
  // museums home.
  await press(page, 'Explore museums')
  await expect(museumsHome(page)).toBeVisible()
  await openFavourites(page)
  await showCityTours(page)
  await press(page, 'Explore city tours')
  await expect(cityToursHome(page)).toBeVisible()
})

test('an account for private use has no favourites in its drawer', async ({ page }) => {
  await beginSignedIn(page, 'member')
  await press(page, 'Menu')
  // Seeing Settings first proves that the drawer is open; the check for a hidden button would also
  // pass before it had opened.
  await expect(button(page, 'Settings')).toBeVisible()
  await expect(button(page, 'Favorites')).toBeHidden()
})
