import { expect, type Page } from '@playwright/test'
import { type Account, beginSignedIn } from './begin'
import { button, expectTitle, press } from './page'

export const cityToursHome = (page: Page) => page.getByRole('heading', { name: 'City tours', level: 1 })

/** Goes from the museums home to the city-tours home. */
export async function openCityTours(page: Page) {
  await press(page, 'Menu')
  await press(page, 'City tours')
  await expect(cityToursHome(page)).toBeVisible()
}

/** Lists the tours of a country or of one of its cities, and closes the filters again. */
export async function chooseCityTours(page: Page, country: string, city?: string) {
  await press(page, 'Filters')
  await page.getByRole('radio', { name: country }).check()
  if (city) await page.getByRole('radio', { name: city }).check()
  await press(page, 'Close')
  await expect(page.getByRole('dialog')).toBeHidden()
}

/** Taps a listed tour. For one with sub-tours that opens their sheet, where a second call taps the tour to enter. */
export const tapCityTour = (page: Page, tour: string) => button(page, tour).last().click()

/** Begins a journey in the city-tours home. `page.clock` is installed and runs, so that it can move the time. */
export async function beginInCityTours(page: Page, account: Account = 'guest') {
  await page.clock.install()
  await beginSignedIn(page, account)
  await openCityTours(page)
}

/** Enters the sample tour through Thessaloniki from the city-tours home of a public account. */
export async function enterQuayTour(page: Page) {
  await chooseCityTours(page, 'Greece')
  await tapCityTour(page, quayTour)
  await expectTitle(page, quayTour)
}

export const quayTour = 'From the quay to the upper town'
