/*
 * These browser journeys cover a museum's maps: floor plans for a visitor inside, a tile map for
 * one outside. They start with openExhibits, which installs a clock, places the visitor and waits
 * for a precise position before it opens the list. From there a test opens the map of one exhibit
 * or of the whole list and compares pins, popups and the visitor's marker. Changes to beacons or
 * content come before openExhibits, so that they are in place when the app starts.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { goOffline } from '../support/connection'
import { tapMuseum } from '../support/enterMuseum'
import { drawFingers, pixelsBetween } from '../support/fingers'
import { button, dialog, expectTitle, heading, openTab, press, row } from '../support/page'
import { amphora, seaRoads } from '../support/sample'
import { arriveAt, hangBeaconAtAmphora } from '../support/visitor'

/** Enters the museum, at an exhibit or outside its door, and opens the exhibits tab once positioning has found that. */
async function openExhibits(page: Page, exhibit?: string) {
  // Comes before the sign-in, because timers that the app had started earlier would escape the
  // test's clock.
  await page.clock.install()
  await beginSignedIn(page)
  const visitor = await arriveAt(page, seaRoads)
  // Without an exhibit the visitor stands at the anchor, which lies outside the building.
  await visitor.standAt(exhibit ?? 'The anchor nobody asked for')
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  // Gives positioning eight seconds of test time. The poll that follows counts a visitor who is
  // not found yet as infinitely rough, so it waits in that case too.
  await page.clock.runFor(8000)
  // Under a roof GPS is rough, and may find the visitor before the beacons do.
  await expect.poll(async () => (await visitor.found())?.accuracy ?? Infinity).toBeLessThan(20)
  await openTab(page, 'Exhibits')
}

/** The location button of a row lies under it; the keyboard reaches it without a drag. */
async function showOnMap(page: Page, exhibit: string) {
  // The search narrows the list to this exhibit. The text stays in the field, so a test that wants
  // the whole list afterwards has to clear it.
  await page.getByRole('textbox').fill(exhibit)
  await button(row(page, exhibit), 'Location').press('Enter')
}

/** Where a pin is covered by the arrow of a visitor who stands at its exhibit, unless the pin is on top. */
const arrowOnPin = { x: 22, y: 36 }

const plan = (page: Page, name: string) => page.getByRole('group', { name })
const visitorMarker = (page: Page) => button(page, 'Your position')

test('an exhibit shows on its floor plan, offline too, and covers the visitor who stands at it', async ({
  page,
  server,
}) => {
  hangBeaconAtAmphora(server)
  await openExhibits(page, amphora)
  await showOnMap(page, amphora)
  // The visitor stands at this very exhibit. Playwright taps only if the pin itself receives the
  // touch at that point, so the tap fails if the arrow lies on top.
  await button(plan(page, 'Ground floor'), amphora).tap({ position: arrowOnPin })
  await expect(dialog(page)).toContainText('2 The Clay Harbour')
  // Inside the building the popup offers no "Maps" button; the test from outside expects one.
  await expect(button(dialog(page), 'Maps')).toBeHidden()
  await press(dialog(page), 'Close')
  await press(page, 'Back')

  await goOffline(page)
  await showOnMap(page, 'Tortoiseshell lyre')
  // An image that has not loaded has a natural width of 0. This plan was not opened earlier in the
  // test, so it must be at hand without a connection.
  await expect(plan(page, 'Upper floor').locator('img')).not.toHaveJSProperty('naturalWidth', 0)
  // The visitor is on the ground floor, so the marker has no place on this plan.
  await expect(visitorMarker(page)).toBeHidden()
})

test("the museum's exhibits show floor by floor, with popups and a side list", async ({ page }) => {
  await openExhibits(page, 'The hedgehog coin')
  await press(page, 'Map')
  const ground = plan(page, 'Ground floor')
  // Under two pixels means that the plan has centred itself on the visitor; the poll allows for
  // the time that takes.
  await expect.poll(() => pixelsBetween(ground, visitorMarker(page))).toBeLessThan(2)

  await press(ground, 'The chest with five locks')
  await expect(dialog(page)).toContainText('5 The Weighing House')
  await press(dialog(page), 'Open the exhibit')
  await expectTitle(page, 'The chest with five locks')
  await press(page, 'Back')
  // The popup was left open when the exhibit opened, and is there again after the step back.
  await press(dialog(page), 'Close')

  await press(page, 'Exhibits')
  const first = dialog(page).getByRole('listitem').first()
  // The figurehead comes first as number 1 although the visitor stands at the coin, so the side
  // list does not begin with the nearest exhibit.
  await expect(first).toContainText(/1\. The figurehead.*\dm/)
  await press(first, 'The figurehead')
  await expectTitle(page, 'The figurehead')
  await press(page, 'Back')
  await page.keyboard.press('Escape')

  // Without the exact match, "Floor" would also fit buttons with names like "Upper floor".
  await press(page, 'Floor', { exact: true })
  await press(dialog(page), 'Upper floor')
  await expect(heading(page, 'Upper floor')).toBeVisible()
  // Numbers begin anew on each floor: the astrolabe is 1 here, as the figurehead is downstairs.
  await expect(button(plan(page, 'Upper floor'), '1. Zahra’s astrolabe')).toBeVisible()
  await expect(button(page, 'The figurehead')).toBeHidden()
  await expect(visitorMarker(page)).toBeHidden()
})

test('the plan moves to the visitor once, and waits with that while a dialog covers it', async ({ page }) => {
  await openExhibits(page, 'The weeping mask')
  await press(page, 'Map')
  await press(page, 'Floor', { exact: true })
  // Both taps in one step, so that the plan's one-second timer can't run out between them.
  await button(dialog(page), 'Upper floor').evaluate(async (floor: HTMLElement) => {
    floor.click()
    // A turn of the event loop lets the app react to the new floor before the button for the side
    // list is pressed.
    await new Promise(resolve => setTimeout(resolve))
    document.querySelector<HTMLElement>('header button[aria-label="Exhibits"]:last-child')!.click()
  })
  await expect(dialog(page)).toContainText('Zahra’s astrolabe')
  // Five seconds are well past the one-second timer. The plan must still be off centre, because
  // the side list covers it.
  await page.clock.runFor(5000)
  // Found by attribute and not by role: role queries pass over elements hidden from assistive
  // technology, as a page behind a dialog can be.
  const offCentre = () =>
    pixelsBetween(page.locator('[aria-label="Upper floor"]'), page.locator('[aria-label="Your position"]'))
  expect(await offCentre()).toBeGreaterThan(20)
  await page.keyboard.press('Escape')
  // Closing the dialog releases the move that was held back.
  await expect.poll(offCentre).toBeLessThan(2)

  // Turning the screen puts the visitor off centre again. The plan has made its one move, so
  // another five seconds must not bring a second.
  await page.setViewportSize({ width: 844, height: 390 })
  // The turn draws the plan anew, and a measurement in that moment throws.
  await expect(async () => expect(await offCentre()).toBeGreaterThan(20)).toPass()
  await page.clock.runFor(5000)
  expect(await offCentre()).toBeGreaterThan(20)
})

test('a zoom that is begun before the plan has moved to the visitor stays', async ({ page }) => {
  await openExhibits(page, 'The weeping mask')
  await press(page, 'Map')
  await press(page, 'Floor', { exact: true })
  // Stops the clock, so that timers fire only during the runFor calls below. The time is read in
  // the page, whose clock may differ from the test's own.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000))
  await press(dialog(page), 'Upper floor')
  const picture = plan(page, 'Upper floor').locator('img')
  // Half a second lets the floor appear but stays short of the plan's one-second timer.
  await page.clock.runFor(500)
  const whole = (await picture.boundingBox())!
  // Each list is the path of one finger. Their distance grows from 70 to 130 pixels, a zoom of
  // about 1.86, so the check for more than 1.5 leaves some room.
  await drawFingers(
    page,
    [
      { x: 160, y: 450 },
      { x: 130, y: 450 },
    ],
    [
      { x: 230, y: 450 },
      { x: 260, y: 450 },
    ],
  )
  await page.clock.runFor(500)
  const zoomed = (await picture.boundingBox())!
  expect(zoomed.width).toBeGreaterThan(1.5 * whole.width)
  await page.clock.runFor(5000)
  // The whole box is compared, so neither the size nor the place may have changed once the timer
  // is long past.
  expect(await picture.boundingBox()).toEqual(zoomed)

  for (const _ of ['first tap', 'second tap']) await page.touchscreen.tap(340, 70)
  await page.clock.runFor(500)
  // The double tap adds 0.7 of the unzoomed width. A picture 390 wide that was zoomed to 700
  // should come to 973; the precision of -1 allows a difference of less than 5 pixels.
  expect((await picture.boundingBox())!.width).toBeCloseTo(zoomed.width + 0.7 * whole.width, -1)
})

test('a tap on exhibits that overlap lists them all, and an exhibit’s page leads to its own map', async ({
  page,
  server,
}) => {
  // These are the server's own rows, and the loop below changes them in place.
  const exhibits = server.state.content.all('Exhibits').map(({ values }) => values)
  const [figurehead, bell] = exhibits
  // The descriptions repeat their exhibit's position.
  const texts = server.state.content.all('EDescriptions').map(({ values }) => values)
  // The bell moves onto the figurehead, in its own row and in its descriptions. If one were
  // missed, the two positions of the bell would disagree.
  for (const row of [bell, ...texts.filter(({ exhibitId }) => exhibitId === bell.id)]) {
    Object.assign(row, { latitude: figurehead.latitude, longitude: figurehead.longitude })
  }
  await openExhibits(page, 'The figurehead')
  await press(page, 'Map')
  await press(plan(page, 'Ground floor'), '2. The fog bell')
  // One tap on the bell's pin brings up both exhibits, with the numbers that they have on the map.
  await expect(dialog(page)).toHaveText(/1\. The figurehead.*2\. The fog bell/)
  await press(dialog(page), 'The figurehead')
  await expectTitle(page, 'The figurehead')

  await press(page, 'More')
  await press(dialog(page), 'Location')
  // The exact name has no number in front: on an exhibit's own map the pin is called by the name
  // alone.
  await expect(
    button(plan(page, 'Ground floor'), 'The figurehead of the “Evanthia”', { exact: true }),
  ).toBeVisible()
})

test("a tour's map holds its own exhibits", async ({ page }) => {
  await openExhibits(page, 'The figurehead')
  await openTab(page, 'Tours')
  // Inside a tour, the "Exhibits" tab and the map opened from it are limited to that tour.
  await press(page, 'Where are we?')
  await openTab(page, 'Exhibits')
  await press(page, 'Map')
  // A numbered pin is awaited first, because on a map without pins the bowl would be absent
  // anyway.
  await expect(button(page, /^1\. /)).toBeVisible()
  await expect(button(page, 'The crooked bowl')).toBeHidden()
})

test('from outside, the exhibits show on the tile map', async ({ page }) => {
  const anchor = 'The anchor nobody asked for'
  await openExhibits(page)
  await showOnMap(page, anchor)
  await expect(visitorMarker(page)).toBeVisible()
  // On the map of a single exhibit the pin lies above the arrow, so this spot can be tapped. On
  // the map of all exhibits, further down, the arrow covers it, and the tap goes to the pin's
  // upper end.
  await button(page, anchor).tap({ position: arrowOnPin })
  await expect(dialog(page)).toContainText(anchor)
  await page.keyboard.press('Escape')
  await press(page, 'Back')
  // Removes the search text that showOnMap left behind, so that the next map is not limited to the
  // anchor.
  await press(page, 'Clear')

  await press(page, 'Map')
  await expect(visitorMarker(page)).toBeVisible()
  // The tile map has no floors to choose from.
  await expect(button(page, 'Floor', { exact: true })).toBeHidden()
  // The visitor's arrow stands on the pin's tip.
  await button(page, anchor).tap({ position: { x: 22, y: 4 } })
  await expect(button(dialog(page), 'Maps')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(dialog(page)).toBeHidden()

  // The swipes come last: Chromium takes a tap right after one for the end of a fling, and makes no click.
  const { width, height } = page.viewportSize()!
  // A swipe inward from the right edge, 195 pixels long, pulls the side list out.
  await drawFingers(page, [
    { x: width - 5, y: height / 2 },
    { x: width - 200, y: height / 2 },
  ])
  await expect(dialog(page).getByRole('listitem').first()).toContainText(/Indoor museum exhibit \d+m/)
  await expect(dialog(page)).toBeInViewport({ ratio: 1 })
  // Almost straight up, this scrolls the list until its first row is out of sight; the slight
  // drift of 10 pixels sideways must not close it.
  await drawFingers(page, [
    { x: 200, y: 700 },
    { x: 210, y: 200 },
  ])
  await expect(button(dialog(page), /^1\. /)).not.toBeInViewport()
  // Mostly sideways to the right, this pushes the list out again.
  await drawFingers(page, [
    { x: 150, y: 400 },
    { x: 350, y: 410 },
  ])
  await expect(dialog(page)).toBeHidden()
})

test('on the tile map, exhibits that would hide each other share a marker that lists them', async ({
  page,
}) => {
  await openExhibits(page)
  await press(page, 'Map')
  // A shared marker is recognised by a name that ends in a colon and a number, and its visible
  // text begins with the count.
  const heap = page.getByRole('button', { name: /: \d+$/ }).first()
  const count = Number.parseInt(await heap.innerText(), 10)
  await expect(button(page, 'The weeping mask')).toBeHidden()
  await heap.click()
  const rows = button(dialog(page), /^\d+\. /)
  // The marker's count has to agree with the rows that it opens.
  await expect(rows).toHaveCount(count)
  // The label "1. The fog bell" becomes "The fog bell", since the exhibit's title carries no
  // number.
  const name = (await rows.first().getAttribute('aria-label'))!.replace(/^\d+\. /, '')
  await rows.first().click()
  await expectTitle(page, name)
})
