/*
 * These browser journeys work through a museum's lists: exhibits by distance, the search, the
 * actions beside a row, and favourites with their undo. Two helpers drag a row aside with the
 * mouse and press an action that this uncovers. Steps within a test build on each other, so a
 * search text, a notice or a chosen tab often carries over into the next check. The favourites
 * test makes its changes offline and compares the server's events after the connection is back.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { openRing } from '../support/codes'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum } from '../support/enterMuseum'
import { button, dialog, expectTitle, openTab, press, row, rowNames } from '../support/page'
import { seaRoads } from '../support/sample'

declare const phone: SteerablePhone

/** Slides a row aside with the mouse. */
async function slide(page: Page, name: string) {
  // A row that is still sliding back would be gripped too far to the right.
  await expect(button(page, name)).toBeInViewport({ ratio: 0.99 })
  // Away from the actions: beside one that was just pressed, this would count as the second tap of a double tap.
  await button(page, name).hover({ position: { x: 120, y: 40 } })
  // Measured after the hover, which may have scrolled the row into place.
  const { y } = (await row(page, name).boundingBox())!
  await page.mouse.down()
  // The hover left the pointer 120 pixels into the button, so for a button at the left edge this
  // drags it 200 pixels to the right. Keeping to y + 40 holds the drag level, and the five steps
  // send moves on the way instead of one jump.
  await page.mouse.move(320, y + 40, { steps: 5 })
  await page.mouse.up()
}

/**
 * The action is looked for inside the row, because other rows have buttons of the same name.
 */
async function slideAndPress(page: Page, name: string, action: string) {
  await slide(page, name)
  await press(row(page, name), action)
}

test.describe('beside the fog bell', () => {
  // The distances expected below, under 5 m and 6 m, follow from this position, so moving it
  // changes the texts and may change the order.
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 40.63493, longitude: 22.93062 } })

  test('the exhibits stand by distance, are searched, opened, shared and reported', async ({ page }) => {
    await enterMuseum(page, seaRoads, 'visitor')
    // The list keeps the position that it opens with, so the first fix has to be there.
    await expect.poll(() => page.evaluate('globalThis.getUserPos?.()')).toBeTruthy()
    await openTab(page, 'Exhibits')
    await expect(page.getByRole('listitem').first()).toHaveText('The fog bell<5m')
    await expect(page.getByRole('listitem').nth(1)).toHaveText('The figurehead of the “Evanthia”6m')

    // The wheel acts where the pointer is, so the pointer must be over the list first. Force skips
    // Playwright's checks of whether the row can be acted on.
    await rowNames(page).first().hover({ force: true })
    await page.mouse.wheel(0, 10_000)
    await expect(page.getByRole('listitem').last()).toHaveText(/^The necklace of seven harbours/)

    const search = page.getByRole('textbox', { name: 'Search' })
    // Capitals on purpose: the search finds "mask" in lower case, at the end of one name and in
    // the middle of the other.
    await search.fill('MASK')
    await expect(rowNames(page)).toHaveText(['The weeping mask', 'Carnival mask with golden eyebrows'])
    await press(page, 'The weeping mask')
    // "Next" keeps to the search result, whose second and last row is the Carnival mask.
    await press(page, 'Next')
    await expectTitle(page, 'Carnival mask')
    // One step back leaves both exhibits behind and returns to the list, with its search text
    // intact.
    await page.goBack()
    await expect(search).toHaveValue('MASK')

    await slide(page, 'Carnival mask')
    // A row that stands aside has its name partly beyond the screen's edge, which a ratio of 1
    // notices.
    await expect(rowNames(page).last()).not.toBeInViewport({ ratio: 1 })
    await slide(page, 'The weeping mask')
    // Only one row stands aside at a time.
    await expect(rowNames(page).last()).toBeInViewport({ ratio: 1 })
    await press(row(page, 'The weeping mask'), 'Share')
    await expect
      .poll(() => page.evaluate(() => phone.asked.shares.join()))
      .toMatch(/Quenvalde!!!\n\nExhibit name: The weeping mask\n .+\.\.\.\n\nhttp.*\/images\/full\//)
    await slideAndPress(page, 'The weeping mask', 'Report')
    await expect(dialog(page)).toBeVisible()
    // Closes the report dialog and leaves the list in place, so the search field can be filled
    // again at once.
    await page.goBack()

    await search.fill('dinosaur')
    await expect(page.getByText('Nothing found')).toBeVisible()
    await press(page, 'Clear')
    await expect(rowNames(page).first()).toHaveText('The fog bell')
  })
})

test('favourites are kept, removed and brought back without a connection', async ({ page, server }) => {
  await enterMuseum(page, seaRoads, 'visitor')
  // From here to goOnline the favourites change without the server, which hears of them at the
  // end.
  await goOffline(page)
  await openTab(page, 'Favorites')
  await expect(page.getByText('any favorite tours')).toBeVisible()

  await openTab(page, 'Tours')
  await press(row(page, 'The animal hunt'), 'Favourite')
  await openTab(page, 'Exhibits')
  for (const name of ['The fog bell', 'The octopus jug']) await press(row(page, name), 'Favourite')
  await expect(button(row(page, 'The octopus jug'), 'Favourite')).toHaveAttribute('aria-pressed', 'true')

  await openTab(page, 'Favorites')
  // The second press takes the tour out again. The offer to undo this survives the change to
  // another tab.
  await press(row(page, 'The animal hunt'), 'Favourite')
  await expect(page.getByText('any favorite tours')).toBeVisible()
  await openTab(page, 'Museum')
  await press(page, 'Undo')
  await openTab(page, 'Favorites')
  await expect(rowNames(page)).toHaveText(['The animal hunt'])

  // A drag to the left by 300 pixels turns from the favourite tours to the favourite exhibits.
  await page.mouse.move(340, 600)
  await page.mouse.down()
  await page.mouse.move(40, 600)
  await page.mouse.up()
  await press(row(page, 'The fog bell'), 'Favourite')
  await expect(rowNames(page)).toHaveText(['The octopus jug'])
  await expect(page.getByRole('alert')).toHaveText('The fog bellUndo')
  await press(page, 'Undo')
  // The bell returns to its old place before the jug, not to the end of the list.
  await expect(rowNames(page)).toHaveText(['The fog bell', 'The octopus jug'])

  // Another removal brings the undo notice back, so that it is on the screen when the ring opens
  // and could cover its buttons.
  await press(row(page, 'The octopus jug'), 'Favourite')
  await openRing(page)
  // A trial waits until nothing covers the button.
  for (const name of ['Scan', 'Nfc']) await button(page, name).click({ trial: true })
  await expect(button(page, 'Undo')).toBeVisible()
  // Six seconds on, the offer to undo has lapsed and the removal stands.
  await page.clock.fastForward(6_000)
  await expect(button(page, 'Undo')).toBeHidden()
  await expect(rowNames(page)).toHaveText(['The fog bell'])

  await goOnline(page)
  const { events } = server.state.locationService
  // Both exhibits are added, the bell is removed and brought back by undo, and the jug is removed:
  // five events in that order. The changes to the favourite tour add no line here.
  await expect
    .poll(() => events.map(({ action }) => String(action)).filter(action => action.includes('favorites')))
    .toEqual(
      ['Added to', 'Added to', 'Removed from', 'Added to', 'Removed from'].map(
        change => `${change} favorites exhibit`,
      ),
    )
})

test('an account for private use has no favourites, and neither shares nor reports', async ({ page }) => {
  // Installed before the app loads, so that the app's timers run on the clock that is moved
  // forward below.
  await page.clock.install()
  await beginSignedIn(page, 'member')
  await press(page, 'Ariadne’s Loom')
  await expect(button(page.getByRole('navigation'), 'Favorites')).toBeDisabled()
  await openTab(page, 'Exhibits')
  // The four rows are awaited first, because a count of no favourite buttons would also hold on a
  // page that is still empty.
  await expect(rowNames(page)).toHaveCount(4)
  await expect(button(page, 'Favourite')).toHaveCount(0)
  for (const action of ['Share', 'Report']) {
    await slideAndPress(page, 'Forty-one reds', action)
    await expect(page.getByRole('status')).toHaveText('This operation cannot be performed in trial use')
    // The message has to be gone before the next round. Both actions give the same text, so a
    // leftover from "Share" would let the check of "Report" pass.
    await page.clock.fastForward(5_000)
    await expect(page.getByRole('status')).toBeEmpty()
  }
  await press(page, 'Forty-one reds')
  await expectTitle(page, 'Forty-one reds')
})
