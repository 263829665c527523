/*
 * Opens the map from the museum list, from a single museum and from inside one, and checks its
 * pins, its tiles and the visitor's marker. Position, compass, permissions and connection are set
 * on the steerable phone inside the page, mostly before the map opens. Tile traffic is watched on
 * the network, which tells the map styles apart and shows what happens offline. Distances on the
 * screen are measured in pixels, so that dragging and centring can be checked without knowing the
 * map's inner state.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { pixelsBetween } from '../support/fingers'
import { answer, button, dialog, expectTitle, heading, press, tileMap } from '../support/page'
import { seaRoads } from '../support/sample'

declare const phone: SteerablePhone

const address = 'Provlita Teloneiou 2, 546 27 Thessaloniki, Greece'

/**
 * Only answers that come after this call are seen, so it has to start together with the action
 * that loads the tiles, not after it.
 */
const tile = (page: Page, style: string) =>
  page.waitForResponse(response => response.url().includes(`/tiles/${style}/`) && response.ok())

/** How far the visitor's marker is from the middle of the map, in whole pixels. */
const visitorOffCentre = async (page: Page) =>
  Math.round(await pixelsBetween(tileMap(page), button(page, 'Your position')))

test('a visitor finds a museum in a cluster of the map, reads its address and enters it', async ({
  page,
}) => {
  await beginSignedIn(page)
  await page.evaluate(() => {
    phone.be({ system: 'Android' })
    phone.answer('location', 'granted')
    phone.switchLocation(true)
    phone.stand({ latitude: 40.2, longitude: 22.6 })
  })
  // A search without results is carried over to the map, which has to say so too.
  await page.getByRole('textbox').fill('no such museum')
  await press(page, 'Map', { exact: true })
  await expect(page.getByRole('status')).toHaveText('No museums found for these search and filters')
  await press(page, 'Clear')
  await press(page, 'Filters')
  await page.getByRole('radio', { name: 'Greece' }).check()
  await page.getByRole('radio', { name: 'Thessaloniki' }).check()
  await page.goBack()

  await Promise.all([tile(page, 'satellite'), press(page, 'Map', { exact: true })])
  await expect(heading(page, 'Museum locations')).toBeVisible()
  await Promise.all([tile(page, 'street'), press(page, 'Street map')])
  // The two museums of Thessaloniki are folded into one group, which is one of the two buttons;
  // pressing it brings out the single pins.
  await expect(tileMap(page).getByRole('button')).toHaveCount(2)
  await press(page, 'Group of places: 2')
  await expect(button(tileMap(page), 'The Lantern House')).toBeInViewport()
  await press(tileMap(page), seaRoads)

  await expect(dialog(page, seaRoads)).toContainText(address)
  // Blocking the outside pages keeps the test off the network; the request noted by the phone is
  // what counts.
  await page.context().route('https://**', route => route.abort())
  await press(page, 'Go to Google Maps')
  expect(await page.evaluate(() => phone.asked.links)).toEqual([`map:${address}`])
  await press(page, 'Visit the museum')
  await press(page, 'Yes')
  await expectTitle(page, seaRoads)

  await press(page, 'More')
  await answer(page, 'Location')
  await press(tileMap(page), seaRoads)
  await expect(dialog(page, seaRoads)).toContainText(address)
  // The visitor is already inside the museum, so the same dialog offers no entry here.
  await expect(button(page, 'Visit the museum')).toBeHidden()
})

test("the visitor's arrow follows the compass, a drag that starts on it opens nothing, and a tap tells the address", async ({
  page,
}) => {
  // The heading is handed over as an argument because the function runs in the page and cannot see
  // the variables of the test.
  const face = (heading: number) =>
    page.evaluate(heading => phone.stand({ latitude: 40.636, longitude: 22.9315, heading }), heading)
  await page.clock.install()
  await beginSignedIn(page)
  await page.evaluate(() => phone.answer('location', 'granted'))
  await face(0)
  await page.getByRole('textbox').fill(seaRoads)
  await press(page, 'Location')
  const visitor = button(page, 'Your position')
  // The rotation is read from the inline style, where parseFloat turns a value such as '45deg'
  // into 45.
  const turn = () =>
    page
      .locator('button[aria-label="Your position"] svg')
      .evaluate(arrow => Number.parseFloat(arrow.style.rotate))
  // The stand-in's compass trembles by a few degrees.
  const expectTurn = (degrees: number) =>
    expect.poll(async () => Math.abs((await turn()) - degrees)).toBeLessThan(10)
  await expect(visitor).toBeVisible()
  await face(45)
  await expectTurn(45)

  await press(page, 'Centre the map')
  await expect.poll(() => visitorOffCentre(page)).toBeLessThan(2)
  await visitor.hover()
  await page.mouse.down()
  // Many small moves make this a drag. The distance checked next shows that the map followed, and
  // the missing dialog that the press was not taken for a tap.
  await page.mouse.move(120, 300, { steps: 25 })
  await expect.poll(() => visitorOffCentre(page)).toBeGreaterThan(100)
  await page.mouse.up()
  await expect(dialog(page)).toBeHidden()
  await press(page, 'Centre the map')
  await expect.poll(() => visitorOffCentre(page)).toBeLessThan(2)

  await visitor.tap()
  await expect(dialog(page, 'Your position')).toContainText(address)
  await face(200)
  // Two seconds give the arrow the time to turn if it were going to; while the dialog is open it
  // must stay at 45, and catch up with 200 afterwards.
  await page.clock.runFor(2000)
  await expectTurn(45)
  await page.goBack()
  await expectTurn(200)
})

test('without a connection the map has its offline tile and working pins, and the missing tiles come with it', async ({
  page,
}) => {
  await beginSignedIn(page)
  await page.evaluate(() => phone.connect('none'))
  const requests: string[] = []
  // The listener is added before the map opens, so that its first requests are recorded as well.
  page.on('request', request => requests.push(request.url()))
  await page.getByRole('textbox').fill(seaRoads)
  await press(page, 'Location')
  await press(page, 'Street map')
  await press(tileMap(page), seaRoads)
  await answer(page, 'Close')
  await expect(dialog(page)).toBeHidden()
  expect(requests.join()).toContain('inInternet.svg')
  expect(requests.join()).not.toContain('/tiles/')

  // Nothing is pressed here: the return of the connection alone must fetch the missing tiles.
  await Promise.all([tile(page, 'street'), page.evaluate(() => phone.connect('wifi'))])
  // Over a weak connection tiles fail too, and no change of the connection is told.
  await page.route('**/tiles/**', route => route.abort())
  const [failed] = await Promise.all([page.waitForEvent('requestfailed'), press(page, 'Satellite map')])
  await page.unroute('**/tiles/**')
  // The very address that failed has to be asked for again, without any action by the visitor.
  await page.waitForResponse(failed.url())
})

test('a member sees their private museum on the map', async ({ page }) => {
  await beginSignedIn(page, 'member')
  // The museum is taken by its place in the list, so the test does not depend on its name.
  await page.getByRole('listitem').first().getByRole('button').first().click()
  await expect(button(page, 'Private')).toBeVisible()
  await press(page.getByRole('banner'), 'Location')
  await expect(tileMap(page).getByRole('button')).toHaveCount(1)
})
