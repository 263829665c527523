/*
 * Walks through museums and city tours and checks which pages open by themselves, when they do,
 * and what the location service hears of it. Most journeys begin with `arriveAtTours` and
 * `startFirstWalk`, then move the visitor and let the page's time run. `walkUntil` waits for a
 * page that should open, and `expectToStayOn` lets time pass in which none may. Seen exhibits,
 * pauses and open pages or dialogs each hold the opening back.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { beginInCityTours, enterQuayTour, quayTour, tapCityTour } from '../support/cityTours'
import { goOffline, goOnline } from '../support/connection'
import { middleOf, pixelsBetween } from '../support/fingers'
import { answer, button, dialog, expectTitle, heading, openTab, press, tileMap, title } from '../support/page'
import { amphora, seaRoads } from '../support/sample'
import { arriveAt, hangBeaconAtAmphora } from '../support/visitor'
import { arriveAtTours, backToMap, freeTour, startFirstWalk, walkUntil } from '../support/walk'

const nearest = 'Nearest exhibits'
const anchor = 'The anchor nobody asked for'
const lens = 'The lens of the Melissa lighthouse'

const footer = (page: Page) => button(page, 'See the exhibit')

/** Nothing opens by itself in the time in which beacons expire and are heard anew. */
async function expectToStayOn(page: Page, name = freeTour) {
  // Fifteen seconds of the page's time, cut into five steps so that work outside its clock, such
  // as the database's answers, can finish in between.
  for (let step = 0; step < 5; step++) await page.clock.runFor(3000)
  await expect(title(page)).toHaveText(name)
}

test('a free tour leads from the garden through both floors, and opens nothing while paused', async ({
  page,
  server,
}) => {
  const visitor = await arriveAtTours(page)
  await startFirstWalk(page)
  await expect(button(tileMap(page), 'Your position')).toBeVisible()

  await visitor.standAt(anchor)
  await walkUntil(page, anchor)
  await backToMap(page)
  // The visitor still stands at the anchor. It has been opened once, so it must neither open again
  // nor be offered in the footer.
  await expectToStayOn(page)
  await expect(footer(page)).not.toContainText(anchor)

  await visitor.walkTo('fog bell')
  // Two exhibits share this beacon, so their list opens and not the page of one of them.
  await walkUntil(page, nearest)
  await press(page, '2.The fog bell', { exact: true })
  await expect(title(page)).toHaveText('The fog bell')
  await press(page, 'Back')
  await backToMap(page)
  await expectToStayOn(page)
  await expect(heading(page, 'Ground floor')).toBeVisible()
  // Only the bell was opened from the list, so the footer still offers the figurehead.
  await expect(footer(page)).toContainText(/1\.\sThe figurehead.*Distance/)

  await press(page, 'Pause the tour')
  await answer(page, 'Yes')
  // A pause stops the opening of pages but not the positioning: the map still changes to the upper
  // floor and shows the visitor there.
  await visitor.standAt('weeping mask')
  await expectToStayOn(page)
  await expect(heading(page, 'Upper floor')).toContainText('Floor:1')
  await expect(button(page.getByRole('group', { name: 'Upper floor' }), 'Your position')).toBeVisible()

  // The pause outlasts a page that the visitor opens.
  await footer(page).click()
  await expect(title(page)).toHaveText('Zahra’s astrolabe')
  await backToMap(page)
  await expectToStayOn(page)
  await press(page, 'Resume the tour')
  await answer(page, 'Yes')
  // The visitor hasn't moved since the pause began, so the list that was held back opens now.
  await walkUntil(page, nearest)
  await expect(heading(page, 'The weeping mask')).toBeVisible()
  await backToMap(page)

  await press(page, 'Back')
  await expect(dialog(page)).toContainText('Are you sure that you want to stop Free navigation?')
  await answer(page, 'Yes')
  await expectTitle(page, seaRoads)
  const { events } = server.state.locationService
  // One entry for each exhibit page in the order of opening: the anchor, the bell, the astrolabe.
  // The lists of nearest exhibits add none, and the filter leaves out the closing of exhibits.
  // `trim` drops the blank that a tour's event leaves where an exhibit's id would stand.
  await expect
    .poll(() =>
      events
        .filter(({ action }) => /^(Open|Close) tour|Open exhibit/.test(String(action)))
        .map(({ action, exhibitId }) => `${action} ${exhibitId}`.trim()),
    )
    .toEqual(['Open tour', 'Open exhibit 952', 'Open exhibit 102', 'Open exhibit 601', 'Close tour'])
})

test('a started tour shows and opens only its own exhibits, in its order', async ({ page }) => {
  const tour = 'Where are we?'
  const visitor = await arriveAtTours(page)
  await press(page, tour)
  await startFirstWalk(page, 'Start tour')
  await expect(button(page, 'Recommended exhibits')).toBeHidden()

  await visitor.standAt(anchor)
  // The anchor doesn't belong to this tour. In the free tour above it opened at the same place.
  await expectToStayOn(page, tour)
  await press(page, 'Exhibits', { exact: true })
  await expect(button(dialog(page), /^\d\. /)).toHaveCount(9)
  await expect(button(dialog(page), `1. ${lens}`)).toBeVisible()
  await expect(dialog(page).getByText(/Indoor museum exhibit \d+m/)).toHaveCount(8)

  // Of the two exhibits at this beacon only the bell is the tour's, and it waits for the side list to close.
  await visitor.standAt('fog bell')
  await page.clock.runFor(6000)
  // At the beacon the side list shrinks from nine numbered exhibits to the two that are near.
  await expect(button(dialog(page), /^\d\. /)).toHaveCount(2)
  await page.keyboard.press('Escape')
  await walkUntil(page, 'The fog bell')
  await backToMap(page, tour)
  await page.clock.runFor(3000)
  // The bell has been opened, so the footer goes on to number 2.
  await expect(footer(page)).toContainText('2. The boat that can see')

  await press(page, '1. The fog bell')
  await answer(page, 'Open the exhibit')
  await expect(title(page)).toHaveText('The fog bell')
  await press(page, 'Back')
  await answer(page, 'Close')

  // The exhibit's dialog has to be gone first, or the check after Back could still read that one.
  await expect(dialog(page)).toBeHidden()
  await press(page, 'Back')
  await expect(dialog(page)).toContainText(`Are you sure that you want to stop tour: ${tour}?`)
  await answer(page, 'Yes')
  await expect(button(page, 'Start tour')).toBeVisible()
})

test("the visitor's arrow lies on top of an exhibit's dot, which takes the taps around it", async ({
  page,
  server,
}) => {
  // Changes the content on the server, so it comes before the app starts and loads it.
  hangBeaconAtAmphora(server)
  const visitor = await arriveAtTours(page)
  await startFirstWalk(page)
  // Without the pause, the amphora's page could open over the plan that is measured here.
  await press(page, 'Pause the tour')
  await answer(page, 'Yes')
  await visitor.standAt(amphora)
  await expectToStayOn(page)
  const plan = page.getByRole('group', { name: 'Ground floor' })
  const [arrow, dot] = [button(plan, 'Your position'), button(plan, amphora)]
  // With their middles less than two pixels apart, a tap on the middle can reach only the one on
  // top.
  expect(await pixelsBetween(arrow, dot)).toBeLessThan(2)

  const { x, y } = await middleOf(arrow)
  await page.touchscreen.tap(x, y)
  await expect(dialog(page, 'Your position')).toBeVisible()
  await page.keyboard.press('Escape')
  // Counted from the dot's upper left corner: close to its upper edge and away from the middle,
  // where the arrow would take the tap.
  await dot.tap({ position: { x: 22, y: 2 } })
  await expect(dialog(page)).toContainText(amphora)
})

test('a started city tour tells when its last stop has been reached', async ({ page }) => {
  const tour = 'A thread through Chania'
  await beginInCityTours(page, 'member')
  const visitor = await arriveAt(page, tour)
  await tapCityTour(page, tour)
  await expectTitle(page, tour)
  await startFirstWalk(page, 'Start tour')

  for (const stop of ['Dyers’ Lane', 'The wool pier', 'The house of the three sisters']) {
    // Runs before each move, so it also shows that neither the first nor the second stop brings
    // the closing message. Only Back from the third does.
    await expect(dialog(page)).toBeHidden()
    await visitor.standAt(stop)
    await walkUntil(page, stop)
    await press(page, 'Back')
    await expect(heading(page, stop)).toBeHidden()
  }
  await expect(dialog(page)).toContainText('You have been located on all the exhibits of this city tour')
})

test('exhibits open by themselves in a museum that the walk of a city tour has led into', async ({
  page,
}) => {
  const stop = 'The customs warehouse'
  await beginInCityTours(page)
  const inTheCity = await arriveAt(page, quayTour)
  await enterQuayTour(page)
  // The visitor is at the warehouse before the walk starts, so its page can open without a further
  // move.
  await inTheCity.standAt(stop)
  await page.clock.runFor(5000)
  await startFirstWalk(page, 'Start tour')
  await walkUntil(page, stop)
  await press(page, 'Museum', { exact: true })
  await answer(page, 'Yes')
  await expectTitle(page, seaRoads)
  // The notice of the city walk must not stay behind on the museum's page.
  await expect(page.getByText('Tour begins !!!')).toHaveCount(0)

  const visitor = await arriveAt(page, seaRoads)
  await openTab(page, 'Tours')
  await press(page, 'Free tour')
  // The city walk was the first on this device, so no notice has to be answered after the guide,
  // as `startFirstWalk` would do.
  await press(page, 'Skip')
  await expect(button(page, 'Pause the tour')).toBeVisible()
  await press(page, 'Back')
  // Declining to stop must leave the walk running, which the anchor's page then proves.
  await answer(page, 'No')
  await visitor.standAt(anchor)
  await walkUntil(page, anchor)
})

test('a suggested exhibit opens from the sheet, and nothing opens over it', async ({ page, server }) => {
  const visitor = await arriveAtTours(page)
  await startFirstWalk(page)
  await press(page, 'Recommended exhibits for you: 4')
  const rows = dialog(page).getByRole('listitem')
  await expect(rows).toHaveCount(4)
  await expect(rows.first()).toContainText(/The figurehead.*\d+m/)

  await answer(page, 'The figurehead')
  await expect(title(page)).toContainText('The figurehead')
  await visitor.standAt('weeping mask')
  // The exhibits around the mask wait while the figurehead's page is open. Their list comes after
  // Back.
  await expectToStayOn(page, 'The figurehead of the “Evanthia”')
  await press(page, 'Back')
  await walkUntil(page, nearest)
  // An exhibit opened from the suggestions is told under an action of its own, and in a free tour
  // with '0' as the tour.
  expect(server.state.locationService.events).toContainEqual(
    expect.objectContaining({ action: 'Open Suggestion Exhibit', exhibitId: '101', tour: '0' }),
  )
})

test('the suggestions lead a guest to the login, which ends the visit', async ({ page, server }) => {
  await arriveAtTours(page, 'guest')
  await startFirstWalk(page)
  await press(page, 'Recommended exhibits for you: 0')
  await answer(page, 'Login')
  await expect(button(page, 'Sign-in')).toBeVisible()
  await expect
    .poll(() => server.state.locationService.events.map(({ action }) => action))
    .toContain('Close Museum')
})

test('a downloaded museum is walked without a connection, and the events arrive afterwards', async ({
  page,
  server,
}) => {
  const { events } = server.state.locationService
  // Reads the server's events anew at each call, so polling it sees those that have arrived since.
  const told = () =>
    events
      .filter(({ action }) => /^(Open|Close) (tour|exhibit)/.test(String(action)))
      .map(({ eventType, action }) => `${eventType}: ${action}`)
  const visitor = await arriveAtTours(page)
  await press(page, 'Download')
  await answer(page, 'Yes')
  // This timeout counts real time, which the page's installed clock doesn't touch.
  await expect(button(page, 'Museum data download has been completed')).toBeVisible({ timeout: 60_000 })
  await goOffline(page)

  await startFirstWalk(page)
  await visitor.standAt(lens)
  await walkUntil(page, lens)
  await backToMap(page)
  await visitor.standAt('weeping mask')
  await walkUntil(page, nearest)
  await backToMap(page)
  await page.clock.runFor(3000)
  const plan = page.getByRole('group', { name: 'Upper floor' }).locator('img')
  // An image that couldn't load has a natural width of 0. Offline, a larger one shows that the
  // plan came from the device.
  await expect(plan).not.toHaveJSProperty('naturalWidth', 0)
  await press(page, 'Back')
  await answer(page, 'Yes')
  await expectTitle(page, seaRoads)
  // Nothing has arrived yet, so the events below must have waited on the device.
  expect(told()).toEqual([])

  // Four events are due: the tour's two and the lens's two. The list at the mask opened no
  // exhibit, so it adds none.
  await goOnline(page)
  // The queue sends one event every two seconds, and positions wait in it too.
  await expect
    .poll(() => page.clock.runFor(2000).then(told), { intervals: [50] })
    .toEqual(
      ['Open tour', 'Open exhibit', 'Close exhibit', 'Close tour'].map(
        action => `userActionOffline: ${action}`,
      ),
    )
})
