/*
 * Exercises the map of exhibits around the visitor, which is reached from the city tours. The
 * simulated phone supplies the permission, the location switch, the position and the connection.
 * The first test opens one exhibit from its pin and again from the list, and checks that each step
 * back returns to where it was opened. The second moves the map to other towns and back to the
 * visitor.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginInCityTours } from '../support/cityTours'
import { answer, button, dialog, heading, press, tileMap } from '../support/page'

declare const phone: SteerablePhone

/**
 * The pin on the map and the row in the list share this name, so a search for it has to be limited
 * to the map or to the dialog.
 */
const ring = '1. The ring on the quay'

const addressField = (page: Page) => page.getByRole('textbox', { name: 'Search' })
/**
 * The exact match is needed because other names on the page contain the word, such as "Exhibits
 * near me".
 */
const openList = (page: Page) => press(page, 'Exhibits', { exact: true })

/** Opens the map about 30 metres from the first stop of the tour through Thessaloniki. */
async function openNearMe(page: Page) {
  // The phone is fully set before the map opens, so no question about permission or GPS gets in
  // the way.
  await page.evaluate(() => {
    phone.be({ system: 'Android' })
    phone.answer('location', 'granted')
    phone.switchLocation(true)
    phone.stand({ latitude: 40.63375, longitude: 22.93432 })
  })
  await press(page, 'Near me')
  await expect(heading(page, 'Exhibits near me')).toBeVisible()
  // The town's name appears once the position has been looked up, so waiting for it means that the
  // map is ready.
  await expect(addressField(page)).toHaveValue('Thessaloniki, Greece')
}

async function drag(page: Page) {
  await page.mouse.move(300, 600)
  await page.mouse.down()
  // The intermediate moves make this a drag of 30 pixels each way, and not a jump between two
  // points.
  await page.mouse.move(270, 570, { steps: 5 })
  await page.mouse.up()
}

test('a visitor turns on GPS, finds the nearest exhibit and opens it from its pin and from the list', async ({
  page,
}) => {
  await beginInCityTours(page)
  // With the location off, the button leads to a message and not to the map. The helper below then
  // switches it on and tries again.
  await page.evaluate(() => phone.switchLocation(false))
  await press(page, 'Near me')
  await expect(page.getByText('Please turn on GPS to continue')).toBeVisible()

  await openNearMe(page)
  await press(tileMap(page), ring)
  // Two digits fit the distance of about 30 metres.
  await expect(dialog(page, ring)).toContainText(/\d\dm away from you/)
  await expect(button(page, 'Go to Google Maps')).toBeVisible()
  await answer(page, 'Open the exhibit')
  await expect(page.getByText('Bend down')).toBeVisible()
  await press(page, 'More')
  await answer(page, 'Location')
  await expect(button(tileMap(page), 'Your position')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Bend down')).toBeVisible()
  // The first step back left the location map; this one leaves the exhibit and uncovers the pin's
  // dialog, which is then closed.
  await page.goBack()
  await answer(page, 'Close')

  await openList(page)
  await expect(heading(dialog(page), 'Exhibits near me')).toBeVisible()
  // The row's button lies over its texts, and takes a tap on the distance too.
  await button(dialog(page), ring).click({ position: { x: 120, y: 48 } })
  await expect(page.getByText('Bend down')).toBeVisible()
  await page.goBack()
  await expect(button(dialog(page), ring)).toBeVisible()
})

test('a visitor explores other towns, loses the connection and returns to their own', async ({ page }) => {
  const search = async (text: string) => {
    await addressField(page).fill(text)
    await page.keyboard.press('Enter')
  }
  // Closes the list again and waits until it is gone, so that the next step can reach the map.
  const expectList = async (text: RegExp) => {
    await openList(page)
    await expect(dialog(page)).toContainText(text)
    await page.goBack()
    await expect(dialog(page)).toBeHidden()
  }
  await beginInCityTours(page)
  await openNearMe(page)

  await search('lyon')
  await expectList(/Exhibits near Lyon, France.*No exhibits around this area/)

  await page.evaluate(() => phone.connect('none'))
  await search('genoa')
  await expect(page.getByText('Provide internet connection to continue.')).toBeVisible()
  await page.evaluate(() => phone.connect('wifi'))
  // The search is not entered again. Once the connection is back, moving the map is enough for the
  // list to be that of Genoa, with distances in kilometres because the visitor still stands in
  // Thessaloniki.
  await drag(page)
  await drag(page)
  await expectList(/Exhibits near Genoa, Italy.*km away from you/)

  // Brings back the visitor's own town in the field, and also the map itself: the nearest pin is
  // in view again.
  await press(page, 'Centre the map')
  await expect(addressField(page)).toHaveValue('Thessaloniki, Greece')
  await expect(button(tileMap(page), ring)).toBeInViewport()
})
