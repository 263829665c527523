/*
 * Follows a visitor through one city tour: its page, its list and map of stops, the walk along the
 * route, and the ways of leaving it. Most tests begin on the tour through a shared helper, which
 * also places the visitor beside it. What the app does is checked from three sides: the page, the
 * files and values on the device, and the actions told to the server. The recurring rule is that a
 * tour is temporary: however it ends, its recording goes from the device. Time and position are
 * simulated, so a test has to move the visitor and run the page's clock itself.
 */
import type { Page } from '@playwright/test'
import { cityTourMuseumId } from '../../server/contentRows.ts'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { actionsToldTo, expect, test } from '../support/app'
import type { Account } from '../support/begin'
import { beginInCityTours, cityToursHome, enterQuayTour, openCityTours, quayTour } from '../support/cityTours'
import { openRing, typeCode } from '../support/codes'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum, tapMuseum } from '../support/enterMuseum'
import {
  answer,
  button,
  dialog,
  expectTitle,
  heading,
  leave,
  museumsHome,
  openTab,
  press,
  tileMap,
} from '../support/page'
import { seaRoads } from '../support/sample'
import { arriveAt } from '../support/visitor'
import { startFirstWalk, walkUntil } from '../support/walk'

/**
 * Declared for the type checker alone. The object lives in the browser page, so it can be used
 * just inside the functions given to page.evaluate.
 */
declare const phone: SteerablePhone

/**
 * In the order of the route. The list numbers them from 1, so stops[1] appears as "2. The customs
 * warehouse".
 */
const stops = [
  'The ring on the quay',
  'The customs warehouse',
  'Oil Sellers’ Lane',
  'The arcade where it rains inside',
  'The sesame-ring seller’s call',
  'The fountain of the three sisters',
  'The hundred and nineteen steps',
  'A lantern for the way back',
]

/**
 * The exact match keeps out other buttons whose names merely contain the word.
 */
const back = (page: Page) => press(page, 'Back', { exact: true })
const rows = (page: Page) => page.getByRole('main').getByRole('listitem')
/**
 * The heading is matched by a part of its text, so a stop is found with its number or without it.
 */
const row = (page: Page, name: string) => rows(page).filter({ has: heading(page, name) })

/**
 * The visitor is put in place before the tour opens, so that its first distances are already near
 * ones. The returned visitor lets a test walk on from there.
 */
async function beginOnTour(page: Page, account?: Account) {
  await beginInCityTours(page, account)
  const visitor = await arriveAt(page, quayTour)
  await enterQuayTour(page)
  return visitor
}

/** The names of the photos and recordings on the device. */
const savedFiles = (page: Page) =>
  page.evaluate(async () => {
    // The browser's private file system for this site stands in for the phone's storage. With
    // "create", a device that has saved nothing yet gives an empty list, where the lookup would
    // otherwise throw.
    const root = await navigator.storage.getDirectory()
    const folder = await root.getDirectoryHandle('documents', { create: true })
    const names: string[] = []
    for await (const name of folder.keys()) names.push(name)
    return names
  })

/** Plays the tour's recording, which saves it on the device. */
async function saveRecording(page: Page) {
  // The file is written after the click, so its name is polled for. Tests that expect the
  // recording to be gone call this first; otherwise they would pass without anything having been
  // deleted.
  await press(page, 'Play')
  await expect.poll(() => savedFiles(page)).toContainEqual(expect.stringMatching(/tour-from-the-quay.*mp3$/))
}

const savedRecordings = async (page: Page) => (await savedFiles(page)).filter(name => name.includes('.mp3'))

/**
 * Needs a page that has the menu, and leaves the test on the data management page.
 */
async function expectNothingStored(page: Page) {
  await press(page, 'Menu')
  await press(page, 'Data management')
  await expect(page.getByText('You do not have museum data stored')).toBeVisible()
}

test('a visitor reads about the tour, and finds its stops on the map and in the list', async ({ page }) => {
  const visitor = await beginOnTour(page)
  await expect(page.getByText('Three kilometres, eight stops')).toBeVisible()
  await press(page, 'Contributors')
  await expect(dialog(page, 'Contributors')).toContainText('Friends of the Upper Town')
  await answer(page, 'Ok')

  await openTab(page, 'Exhibits')
  await expect(row(page, `1. ${stops[0]}`)).toContainText('<5m')
  // Stops carry no heart within the tour. The row checked above proves that the list is there,
  // since a count of zero would also hold on an empty page.
  await expect(button(page.getByRole('main'), 'Favourite')).toHaveCount(0)
  await visitor.standAt(stops[1])
  // The distance follows the visitor only as the page's clock moves, so it is run on by six
  // seconds.
  await page.clock.runFor(6000)
  await expect(row(page, `2. ${stops[1]}`)).toContainText('<5m')

  // Previous and next keep to what the search has found.
  await page.getByRole('textbox').fill('THE F')
  // The search ignores case, and "the f" occurs in the sixth name alone. What is found is numbered
  // anew, so the sixth stop appears here as number 1.
  await expect(rows(page).getByRole('heading')).toHaveText([`1. ${stops[5]}`])
  await press(rows(page), stops[5])
  await expectTitle(page, stops[5])
  await back(page)
  await expect(page.getByRole('textbox')).toHaveValue('THE F')

  // The stops near the quay share one marker until a tap on it zooms in.
  const pin = button(tileMap(page), `1. ${stops[0]}`)
  // One tap may not be enough to separate the markers. Each pass taps a group if the pin is still
  // hidden, then waits two seconds at most, so that a failed pass soon leads to the next tap.
  await expect(async () => {
    if (!(await pin.isVisible())) await button(tileMap(page), 'Group of places').first().click()
    await expect(pin).toBeVisible({ timeout: 2000 })
  }).toPass()
  await pin.click()
  await expect(dialog(page, `1. ${stops[0]}`)).toBeVisible()
})

test('the stops open in turn along the route, also once the connection is lost', async ({ page, server }) => {
  // Triples the time limit, as eight stops are walked one after another.
  test.slow()
  const visitor = await beginOnTour(page, 'visitor')
  await startFirstWalk(page, 'Start tour')

  for (const [index, stop] of stops.entries()) {
    // The stops with index 0 to 2 open online and the other five offline, so the tour must have
    // its content on the device by then.
    if (index === 3) await goOffline(page)
    await visitor.standAt(stop)
    await walkUntil(page, stop)
    await back(page)
    // The last stop completes the tour, and this dialog has to be closed before the walk's own
    // buttons are checked.
    if (stop === stops.at(-1)) await press(dialog(page, 'You have been located on all the exhibits'), 'Ok')
    await expect(button(page, 'Pause the tour')).toBeVisible()
  }

  await goOnline(page)
  // Queued events leave one every two seconds.
  const opened = () =>
    page.clock.runFor(2000).then(() => actionsToldTo(server).filter(action => action === 'Open exhibit'))
  // Each poll runs the page's clock on by two seconds, so the queue empties in a few short real
  // waits. The exact length also shows that no stop was told twice.
  await expect.poll(opened, { intervals: [50], timeout: 40_000 }).toHaveLength(stops.length)
  // The first departure ends the walk and returns to the tour's page; the second one, below,
  // leaves the tour.
  await leave(page)
  await openTab(page, 'Exhibits')
  await expect(button(row(page, stops[0]), /visited/)).toBeVisible()
  await leave(page)
  await expect(cityToursHome(page)).toBeVisible()
})

test('a visitor rates the tour, keeps it and shares it; its photo outlasts the tour', async ({
  page,
  server,
}) => {
  const stars = page.getByRole('slider', { name: 'Rating' })
  await beginOnTour(page, 'visitor')
  await press(page, 'Rating 4.5 (73)')
  await expect(dialog(page, 'Rate the tour')).toContainText(quayTour)
  // Each press adds half a star: seven presses make the 3.5 that is expected when the dialog opens
  // again.
  for (let half = 0; half < 7; half++) await stars.press('ArrowRight')
  await answer(page, 'Yes')
  await expect(page.getByText('Rating is completed')).toBeVisible()
  // The button keeps its name, so the visitor's own rating has not changed the displayed average
  // and count.
  await press(page, 'Rating 4.5 (73)')
  await expect(stars).toHaveAttribute('aria-valuenow', '3.5')
  await answer(page, 'No')

  await press(page, 'More')
  await answer(page, 'Share')
  // A dot in the pattern does not match a line break, so the name, the shortened description and
  // the picture's address must each stand on their own line.
  await expect
    .poll(() => page.evaluate(() => phone.asked.shares.join()))
    .toMatch(
      /!\n\nCity tour name: From the quay.*\n Three kilometres.*\.\.\.\n\nhttp.*images\/full\/.*quay-ring/,
    )
  await press(page, 'More')
  await answer(page, 'Favourite')
  await expect(page.getByText('Added to favourites')).toBeVisible()
  await saveRecording(page)

  await back(page)
  await press(dialog(page, 'Are you sure you want to exit from tour?'), 'No')
  await leave(page)
  await expect(cityToursHome(page)).toBeVisible()
  await expect.poll(() => actionsToldTo(server)).toEqual(['Open tour', 'Close tour'])
  // The recording goes with the tour, while the photo stays for the tour that is now a favourite.
  expect(await savedRecordings(page)).toEqual([])
  expect(await savedFiles(page)).toContainEqual(expect.stringMatching(/^quay-ring/))
  await expect(button(row(page, quayTour), 'Favourite')).toHaveAttribute('aria-pressed', 'true')
})

test('leaving without a connection leaves nothing of the tour on the device', async ({ page }) => {
  await beginOnTour(page)
  await saveRecording(page)
  await openTab(page, 'Exhibits')
  // Opening a stop as well gives the departure more to clear away than the tour's own page.
  await press(rows(page), stops[0])
  await expectTitle(page, stops[0])
  await back(page)
  await expectTitle(page, quayTour)

  await goOffline(page)
  await leave(page)
  await expect(cityToursHome(page)).toBeVisible()
  // The words pick out files that belong to this tour; other files may stay.
  expect(await savedFiles(page).then(names => names.filter(name => /quay|lane|arcade/.test(name)))).toEqual(
    [],
  )
  expect(await page.evaluate(() => Promise.all(['museum', 'tour'].map(key => phone.stored(key))))).toEqual([
    '',
    '',
  ])
  await expectNothingStored(page)
})

test('the tour of a killed app is gone at the next start', async ({ page }) => {
  await beginOnTour(page)
  await saveRecording(page)
  // A reload ends the app without the steps of leaving a tour, so the cleaning has to happen at
  // the start.
  await page.reload()
  await expect(museumsHome(page)).toBeVisible()
  expect(await savedRecordings(page)).toEqual([])
  await expectNothingStored(page)
})

test('a stop leads into its museum, which ends the tour', async ({ page, server }) => {
  await beginOnTour(page)
  await saveRecording(page)
  await openTab(page, 'Exhibits')
  await press(row(page, stops[1]), 'Visit the museum')
  await expect(dialog(page)).toContainText('you will leave the city tour')
  // Refusing keeps the tour open, which the next steps rely on.
  await answer(page, 'No')

  // The stop's own page offers the museum too.
  await press(rows(page), stops[1])
  await expectTitle(page, stops[1])
  await press(page, 'Museum', { exact: true })
  await answer(page, 'Yes')
  await expectTitle(page, seaRoads)
  // The order matters: the tour is closed before the museum opens.
  await expect
    .poll(() => actionsToldTo(server))
    .toEqual(['Open tour', 'Open exhibit', 'Close tour', 'Open Museum'])
  await expect.poll(() => savedRecordings(page)).toEqual([])
  // The visit began in the city tours, but leaving the museum leads to the museums home.
  await leave(page)
  await expect(museumsHome(page)).toBeVisible()
})

test('a code opens its exhibit above the tour, which goes on afterwards', async ({ page }) => {
  await beginOnTour(page)
  await openRing(page)
  await press(page, 'Keyboard')
  await typeCode(page, '100303')
  await expectTitle(page, 'The octopus jug')
  await back(page)
  // The dialog has stayed open, ready for another code.
  await expect(dialog(page).getByRole('textbox')).toHaveValue('100303')
  // Closes the dialog alone; the tour below it must still be there and open its stops.
  await page.goBack()
  await expect(dialog(page)).toBeHidden()
  await expectTitle(page, quayTour)
  await openTab(page, 'Exhibits')
  await press(rows(page), stops[0])
  await expectTitle(page, stops[0])
})

test('a guest who logs in to rate the tour ends it', async ({ page, server }) => {
  await beginOnTour(page)
  await saveRecording(page)
  await press(page, 'Rating 4.5 (73)')
  await answer(page, 'Login')
  await expect(button(page, 'Sign-in')).toBeVisible()
  // Logging in leaves the tour as any other exit does: the server is told, and the recording is
  // deleted.
  await expect.poll(() => actionsToldTo(server)).toEqual(['Open tour', 'Close tour'])
  expect(await savedRecordings(page)).toEqual([])
})

test('a guest who logs in for suggestions during the walk ends the tour', async ({ page, server }) => {
  await beginOnTour(page)
  await saveRecording(page)
  // Away from every stop, so that no exhibit opens over the map.
  await page.evaluate(() => phone.stand({ latitude: 40.636, longitude: 22.934 }))
  // Lets the app take in the new position before the walk starts.
  await page.clock.runFor(6000)
  await press(page, 'Start tour')
  await press(page, 'Skip')
  await press(dialog(page, 'Waiting for the first exhibits.'), 'Ok')
  await press(page, 'Recommended exhibits for you')
  await answer(page, 'Login')
  await expect(button(page, 'Sign-in')).toBeVisible()
  await expect.poll(() => actionsToldTo(server)).toEqual(['Open tour', 'Close tour'])
  expect(await savedRecordings(page)).toEqual([])
})

test('a tour with the id of a downloaded museum goes, and the museum stays', async ({ page }) => {
  const [seaRoadsId, quayTourId] = [1, 2]
  // Gives the tour the museum's id by rewriting the server's answers, and has to be in place
  // before the first of them is asked for. Requests other than fetches pass unchanged, since
  // replacing digits in a script or picture could break it.
  await page.route(/\/tour(Descriptions)?\/|CityTour/i, async route => {
    if (route.request().resourceType() !== 'fetch') return route.continue()
    const response = await route.fetch()
    const body = (await response.text()).replaceAll(String(cityTourMuseumId(quayTourId)), String(seaRoadsId))
    await route.fulfill({ response, body })
  })
  await enterMuseum(page, seaRoads)
  await leave(page)
  await openCityTours(page)
  await enterQuayTour(page)
  // Confirms that the open tour goes by the museum's id. Without that clash the rest would prove
  // nothing.
  expect(await page.evaluate(() => phone.stored('museum'))).toBe(String(seaRoadsId))
  await openTab(page, 'Exhibits')
  await expect(row(page, `1. ${stops[0]}`)).toBeVisible()
  await leave(page)

  await press(page, 'Menu')
  await press(page, 'Museums', { exact: true })
  // Offline, the museum can come from the device alone. The search then shows that its exhibits
  // have survived too, and not just its title.
  await goOffline(page)
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await openTab(page, 'Exhibits')
  await page.getByRole('textbox').fill('anchor nobody')
  await expect(rows(page)).toHaveCount(1)
})
