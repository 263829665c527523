/*
 * Plays long visits and measures whether the app lets go of what it has used. An inventory is
 * taken at a quiet point, the visitor goes through pages, walks, sounds and lost connections, and
 * a later inventory at the same point is compared with it. The first test does this after most
 * parts of a varied day; the second repeats one round many times and looks for growth. Both need
 * the page to be in the same state at each measurement, so they return to the same place and let
 * what is still pending run out.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../src/platform/browser/steerablePhone'
import { expect } from './support/app'
import { test } from './support/camera'
import { cityToursHome, enterQuayTour, openCityTours, quayTour } from './support/cityTours'
import { openRing, touchTag, typeCode } from './support/codes'
import { cacheApp, goOffline, goOnline } from './support/connection'
import { leaveMuseum, tapMuseum } from './support/enterMuseum'
import { openFromList, secondHeard } from './support/exhibits'
import { makeFavourite, openFavourites } from './support/favourites'
import { beginTracked, expectNoGrowth, expectNothingLeft, takeInventory } from './support/leaks/inventory'
import { expectRunning } from './support/leaks/running'
import { answer, backTo, button, expectTitle, leave, openTab, press, row, tileMap } from './support/page'
import { amphora, seaRoads } from './support/sample'
import { flip, openSettings } from './support/settings'
import { arriveAt } from './support/visitor'
import { backToMap, freeTour, startFirstWalk, walkUntil } from './support/walk'

/**
 * A global of the page, not of the test process. It is declared for the types alone and can be
 * used only inside functions given to `page.evaluate`.
 */
declare const phone: SteerablePhone

// axe-core and a trace would run in the page that is measured. The other journeys check these pages.
test.use({ checksAccessibility: false, trace: 'off', actionTimeout: 20_000 })
// The time limit is several times what these journeys take on an idle computer.
test.describe.configure({ timeout: 400_000 })

const home = 'Museums'
const houseOfHours = 'Το Σπίτι των Ωρών'
const tour = 'Where are we?'
const anchor = 'The anchor nobody asked for'
const lens = 'The lens of the Melissa lighthouse'
/**
 * For names that may also occur within longer ones, such as "Map" or "Scan".
 */
const exactly = { exact: true }

/**
 * Polled, because a sound needs a moment to load and start. A position above zero shows that it
 * really plays.
 */
const expectSound = (page: Page) => expect.poll(() => secondHeard(page)).toBeGreaterThan(0)
const expectOnMap = (page: Page) => expect(button(page, 'Your position')).toBeVisible()

test('a day in two museums and on a city tour leaves nothing running', async ({ page }) => {
  await beginTracked(page, 'visitor')
  await cacheApp(page)
  const visitor = await arriveAt(page, seaRoads)
  // The home is always looked at with the same search, since each row has observers of its own.
  const search = () => page.getByRole('textbox').fill(seaRoads)
  await search()
  // The baseline for the whole day. It is taken after the app has been cached, the visitor placed
  // and the search filled in, so that none of this counts as left over later.
  const morning = await takeInventory(page)

  /** Each part of the day is checked by itself: the next visit might end what this one has left. */
  async function expectRestAtHome() {
    // The order matters: first the home has to be there, then the list is narrowed as it was in
    // the morning, and only then do the two inventories describe the same page.
    await expectTitle(page, home)
    await search()
    await expectNothingLeft(page, morning)
  }

  await test.step('looks at the map of museums, and keeps one as a favourite', async () => {
    await press(page, 'Map', exactly)
    await expect(tileMap(page)).toBeVisible()
    await backTo(page, home)
    // Kept until the last step, which looks for this favourite again.
    await makeFavourite(page, seaRoads)
  })

  await test.step('enters it, and listens to an exhibit of a tour', async () => {
    await tapMuseum(page, seaRoads)
    await openTab(page, 'Tours')
    await makeFavourite(page, tour)
    await press(page, tour)
    await expectTitle(page, tour)
    await openFromList(page, lens)
    await expectSound(page)
    // Shows that players and sockets are running and are seen by the measurement. Without this,
    // finding none at the end would prove little.
    await expectRunning(page, 'players', 'sockets')
    await press(page, lens)
    await expect(button(page, 'Full size')).toBeVisible()
    await backTo(page, lens)
    await press(page, 'More')
    await answer(page, 'Favourite')
    await press(page, 'More')
    await answer(page, 'Location')
    await expect(button(tileMap(page), lens)).toBeVisible()
    // The pages lie on top of each other, so the way back passes the exhibit, its tour and the
    // museum in this order.
    for (const below of [lens, tour, seaRoads]) await backTo(page, below)
  })

  await test.step('walks from the garden into the building, where the connection is lost', async () => {
    await startFirstWalk(page)
    await visitor.standAt(anchor)
    await walkUntil(page, anchor)
    await backToMap(page)
    // The connection goes while the walk is on its map, and comes back on an exhibit's page. The
    // change of place and the list of nearest exhibits therefore have to work without it.
    await goOffline(page)
    await visitor.walkTo('fog bell')
    await walkUntil(page, 'Nearest exhibits')
    await press(page, '2.The fog bell', exactly)
    await expectTitle(page, 'The fog bell')
    await goOnline(page)
    await backTo(page, 'Nearest exhibits')
    await backToMap(page)
    await leave(page)
    await expectTitle(page, seaRoads)
  })

  await test.step('scans a code, touches a tag and types a code', async () => {
    await openRing(page)
    await press(page, 'Scan', exactly)
    await expectTitle(page, amphora)
    await openRing(page)
    await touchTag(page, 'HEDGEHOG')
    await expectTitle(page, 'The hedgehog coin')
    await openRing(page)
    await press(page, 'Keyboard')
    await typeCode(page, 'OCTOPUS')
    await expectTitle(page, 'The octopus jug')
    // The pages opened by the three codes are left in one go before the next part begins.
    await backTo(page, seaRoads)
  })

  await test.step('looks at the favourites, and leaves the museum', async () => {
    await press(page, 'Favorites')
    await expect(row(page, tour)).toBeVisible()
    await leaveMuseum(page)
    await expectRestAtHome()
  })

  await test.step('takes a city tour, and ends it without a connection', async () => {
    await openCityTours(page)
    // The position is set anew for the city, and this second visitor is the one moved later in the
    // tour.
    const inTheCity = await arriveAt(page, quayTour)
    await press(page, 'Near me')
    await expectOnMap(page)
    await backTo(page, 'City tours')
    await enterQuayTour(page)
    await press(page, 'Play')
    await expectSound(page)
    await press(page, 'Start tour')
    await press(page, 'Skip')
    await walkUntil(page, 'The ring on the quay')
    await backToMap(page, quayTour)
    // Stays off until the tour has been left, so the second stop and the end of the tour both
    // happen without a connection.
    await goOffline(page)
    await inTheCity.standAt('The customs warehouse')
    await walkUntil(page, 'The customs warehouse')
    await backToMap(page, quayTour)
    await leave(page)
    await expect(button(page, 'Start tour')).toBeVisible()
    // The first `leave` ends the walk and shows the tour's own page, the second goes from there to
    // the list of city tours.
    await leave(page)
    await expect(cityToursHome(page)).toBeVisible()
    await goOnline(page)
    await press(page, 'Menu')
    await press(page, home, exactly)
    await expectRestAtHome()
  })

  await test.step('downloads a second museum in German, and sees its map without a connection', async () => {
    // The returned visitor isn't kept, since nobody walks in this part; only the position on the
    // map is needed.
    await arriveAt(page, 'The House of Hours')
    await tapMuseum(page, houseOfHours)
    await answer(page, 'Deutsch')
    await answer(page, 'CONTINUE')
    await press(page, 'Download')
    await answer(page, 'Yes')
    await expect(button(page, 'Museum data download has been completed')).toBeVisible({ timeout: 60_000 })
    // Cut only after the download is reported complete, so the map has to come from what is
    // stored.
    await goOffline(page)
    await openTab(page, 'Exhibits')
    await press(page, 'Map')
    await expectOnMap(page)
    await backTo(page, houseOfHours)
    await goOnline(page)
    // The connection is restored before leaving, so that the comparison at home is made under the
    // same conditions as in the morning.
    await leaveMuseum(page)
    await expectRestAtHome()
  })

  await test.step('changes the settings, and finds the favourite of the morning', async () => {
    await openSettings(page)
    await flip(page, 'Automatic audio reproduction')
    await press(page, 'Application Theme')
    await page.getByRole('radio', { name: 'Dark' }).check()
    await answer(page, 'Close')
    await backTo(page, home)
    await openFavourites(page)
    // The favourite from the first step has outlasted both museums, the city tour and the changed
    // settings.
    await expect(row(page, seaRoads)).toBeVisible()
    await backTo(page, home)
    await expectRestAtHome()
  })
})

test('thirty rounds of exhibit page, map and walk make neither memory nor listeners grow', async ({
  page,
}) => {
  await beginTracked(page, 'visitor')
  const visitor = await arriveAt(page, seaRoads)
  await tapMuseum(page, seaRoads)
  await openTab(page, 'Tours')
  await press(page, 'Free tour')
  // Done once before the rounds: the introduction is dismissed for good, and `round` can go
  // straight from "Free tour" to the walk.
  await page.getByRole('checkbox', { name: 'Do not show this display again' }).check()
  await press(page, 'Skip')
  await answer(page, 'Ok')
  await leave(page)

  /** `opens` is the page that the walk opens by itself where the visitor stands. */
  async function round(map: string, opens: string) {
    await openFromList(page, amphora)
    await expectSound(page)
    await page.goBack()
    await press(page, 'Map')
    // The group's name tells the tile map from the floor plan, so the round also checks that the
    // right one opens for the place.
    await expect(button(page.getByRole('group', { name: map }), 'Your position')).toBeVisible()
    await page.goBack()
    await openTab(page, 'Tours')
    await press(page, 'Free tour')
    await walkUntil(page, opens)
    await page.goBack()
    await expectTitle(page, freeTour)
    await page.goBack()
    await answer(page, 'Yes')
    await expectTitle(page, seaRoads)
  }

  /** Half of them in the garden, with the tile map, and half in the building, with the floor plan. */
  async function walkRounds(rounds: number) {
    // The previous call ended with the connection off, so each call has to switch it on first.
    await page.evaluate(() => phone.connect('wifi'))
    for (const { exhibit, map, opens } of [
      { exhibit: anchor, map: 'Map', opens: anchor },
      { exhibit: 'fog bell', map: 'Ground floor', opens: 'Nearest exhibits' },
    ]) {
      await visitor.standAt(exhibit)
      // Long enough for the last beacon's position to expire.
      await page.clock.runFor(35_000)
      // Half the rounds go to each place: 10 make 5 and 5, 20 make 10 and 10. The count should be
      // even, as 5 would run three rounds in both.
      for (let done = 0; done < rounds / 2; done++) await round(map, opens)
    }
    // The moved time makes the link drop and open anew now and then. Without a connection it is at rest.
    await page.evaluate(() => phone.connect('none'))
    // The last walk's time limit for the position runs out, however fast the computer has been.
    await page.clock.runFor(20_000)
  }

  // The first rounds load and compile code and fill caches.
  await walkRounds(10)
  // Taken after the ten rounds of warming up, in the same resting state that `walkRounds` leaves
  // at its end.
  const before = await takeInventory(page)
  await walkRounds(20)
  // The result of `expectNothingLeft` serves as the later inventory. The 20 is the number of
  // rounds between the two, over which growth is judged.
  expectNoGrowth(before, await expectNothingLeft(page, before), 20)
})
