/*
 * These browser journeys reach an exhibit by its code, which is scanned with the camera, typed on
 * the keyboard or touched as an NFC tag. The tests open the ring of code actions from a museum or
 * from the home, feed in a code and check the title of the page that follows. Beside the page they
 * consult two witnesses: globals read through page.evaluate, and the events that the test's server
 * has recorded. Init scripts that replace the camera are added before the app is entered, because
 * they take effect on page loads that come after them.
 */
import type { Page } from '@playwright/test'
import type { ContentServerState } from '../../server/ContentServerState'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { test } from '../support/camera'
import { openRing, touchTag, typeCode } from '../support/codes'
import { goOffline } from '../support/connection'
import { enterMuseum } from '../support/enterMuseum'
import { answer, button, dialog, expectTitle, museumsHome, press, visitOtherApp } from '../support/page'
import { amphora, seaRoads } from '../support/sample'

declare const phone: SteerablePhone
/** The camera streams that the page has been given. */
declare const streams: MediaStream[]
/**
 * The two tests that use this install their own version: one resolves a pending permission, the
 * other puts the real camera function back.
 */
declare const allowCamera: () => void

const jug = 'The octopus jug'
const coin = 'The hedgehog coin'
const seenMark = 'You have visited again this exhibit'

/**
 * Playwright matches names by substring and without regard to case unless told otherwise, so a
 * short name like "Scan" could match longer ones.
 */
const exactly = { exact: true }
const expectMessage = (page: Page, text: string) => expect(page.getByRole('status')).toContainText(text)

/**
 * Gives lines such as "Open exhibit 203" or "Close exhibit 203, no museum". The suffix marks
 * events without a museumId, so a comparison also pins which events carry one.
 */
const opensAndCloses = (state: ContentServerState) =>
  state.locationService.events
    .filter(({ action }) => action === 'Open exhibit' || action === 'Close exhibit')
    .map(({ action, exhibitId, museumId }) => `${action} ${exhibitId}${museumId ? '' : ', no museum'}`)

test('a code is scanned in a museum without a connection, and the camera is released', async ({ page }) => {
  await page.addInitScript(() => {
    // Kept before the replacement below, and bound because getUserMedia throws when it is called
    // without its MediaDevices object.
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    // The promise's own resolve function becomes the global allowCamera, so the test decides when
    // the permission comes. Once resolved, it lets later calls straight through, which is why the
    // second scan needs no further permission.
    const permission = new Promise<void>(allowCamera => {
      Object.assign(globalThis, { streams: [], allowCamera })
    })
    navigator.mediaDevices.getUserMedia = async wish => {
      await permission
      streams.push(await open(wish))
      return streams.at(-1)!
    }
  })
  // A stream is active while at least one of its tracks is live, so false means that the camera
  // has been let go.
  const activeStreams = () => page.evaluate(() => streams.map(stream => stream.active))
  await enterMuseum(page, seaRoads)
  await goOffline(page)

  await openRing(page)
  await press(page, 'Scan', exactly)
  // The visitor leaves while the system asks for the permission.
  await press(page, 'Cancel')
  await page.evaluate(() => allowCamera())
  // The list is empty until the permission has led to a stream, hence the poll. A single false
  // shows that the stream arrived after the cancel and was stopped all the same.
  await expect.poll(activeStreams).toEqual([false])

  await press(page, 'Scan', exactly)
  await expectTitle(page, amphora)
  // Not polled: by the time the exhibit's title shows, the second stream must have ended too.
  expect(await activeStreams()).toEqual([false, false])
  await press(page, 'Back')
  await expectTitle(page, seaRoads)
})

test('a code scanned on the home leads to its exhibit, and from there into its museum', async ({
  page,
  server,
}) => {
  await beginSignedIn(page)
  // Just one request for this photo fails, so the blob address expected further down takes another
  // request.
  server.state.faults.add({ path: 'images/full/480p_wine-amphora.jpg', times: 1, status: 503 })
  await openRing(page)
  await press(page, 'Scan', exactly)
  await expectTitle(page, amphora)
  await expect(page.getByRole('slider', { name: 'Audio position' })).toBeVisible()
  // The code was resolved inside the app, and no link was handed to the phone.
  expect(await page.evaluate(() => phone.asked.links)).toEqual([])

  await press(page, 'More')
  await press(page, 'Location')
  await expect(button(page, amphora)).toBeVisible()
  await press(page, 'Back')
  // Its request has failed at first.
  await expect(button(page, `${amphora}, 1/2`).locator('img')).toHaveAttribute('src', /^blob:/)

  await press(page, `The exhibit belongs to the museum: ${seaRoads}`)
  await answer(page, 'Yes')
  await expectTitle(page, seaRoads)
  await expect
    .poll(() => server.state.locationService.events.map(({ action }) => action))
    .toContain('Open Museum')
  // This has to follow the wait for "Open Museum": checked earlier, an empty list could mean that
  // events were still on their way.
  expect(opensAndCloses(server.state)).toEqual([])
})

test('typed codes and a tag lead from exhibit to exhibit, and one step back to the museum', async ({
  page,
  server,
}) => {
  await enterMuseum(page, seaRoads)
  await openRing(page)
  await press(page, 'Keyboard')
  await typeCode(page, 'SPIEGEL')
  await expectMessage(page, 'This exhibit does not exist on this museum')
  // The unknown code has left the keyboard open, so the next one is typed without opening it
  // again.
  await typeCode(page, 'OCTOPUS')
  await expectTitle(page, jug)

  await openRing(page)
  await touchTag(page, 'HEDGEHOG')
  await expectTitle(page, coin)
  // Finding a tag ends the reading; the phone must not go on listening on the exhibit's page.
  expect(await page.evaluate(() => phone.status().isReadingTags)).toBe(false)
  await expect(button(page, seenMark)).toBeHidden()

  await openRing(page)
  await press(page, 'Keyboard')
  // A numeric code for the same jug that OCTOPUS opened. This is the jug's second visit, so the
  // mark that was hidden at the coin shows now.
  await typeCode(page, '100303')
  await expectTitle(page, jug)
  await expect(button(page, seenMark)).toBeVisible()

  // One step back passes over the coin and the first visit to the jug. The keyboard dialog is
  // still there with the code that opened the first exhibit, and Escape uncovers the museum.
  await press(page, 'Back')
  await expect(dialog(page).getByRole('textbox')).toHaveValue('OCTOPUS')
  await page.keyboard.press('Escape')
  await expectTitle(page, seaRoads)
  await expect
    .poll(() => opensAndCloses(server.state))
    .toEqual([203, 501, 203].flatMap(id => [`Open exhibit ${id}`, `Close exhibit ${id}, no museum`]))
})

test("the drawer finds a city tour's stop, which names its tours", async ({ page }) => {
  await beginSignedIn(page)
  await press(page, 'Menu', exactly)
  await press(page, 'Actions')
  await press(dialog(page), 'Keyboard')
  await typeCode(page, '102201')
  await expectTitle(page, 'The stairs into the water')
  await expect(button(page, 'belongs to the museum')).toBeHidden()
  await press(page, 'Routes in which the exhibit belongs')
  await expect(page.getByText('Down by the port')).toBeVisible()
})

test('a refused camera and a phone without NFC are explained, and a camera allowed meanwhile scans', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    // NotAllowedError is what browsers report when the user refuses the camera.
    mediaDevices.getUserMedia = () => Promise.reject(new DOMException('Denied', 'NotAllowedError'))
    Object.assign(globalThis, { allowCamera: () => Object.assign(mediaDevices, { getUserMedia: open }) })
  })
  await beginSignedIn(page)
  await openRing(page)
  await press(page, 'Nfc')
  await expectMessage(page, 'Please enable NFC')
  await expect(museumsHome(page)).toBeVisible()

  await press(page, 'Scan', exactly)
  await expect(page.getByRole('alert')).toContainText('The camera is not available')
  // Allowing the camera does not start the scan by itself here; the return from the other app
  // does, without another press on "Scan".
  await page.evaluate(() => allowCamera())
  await visitOtherApp(page)
  await expectTitle(page, amphora)
})

test.describe('at the desk', () => {
  test.use({ viewport: { width: 1366, height: 900 }, hasTouch: false })

  test('a sample code is shown to the scanner, and another touched as a tag', async ({ page }) => {
    await beginSignedIn(page)
    await page.goto('/desk/')
    // The app runs in a frame of the desk page. Locators for the app start from this body, those
    // for the desk's own controls from the page.
    const app = page.frameLocator('iframe').locator('body')
    const choose = async (code: string) => {
      await page.getByRole('combobox', { name: 'Code' }).click()
      await page.getByRole('listbox').getByRole('option', { name: code }).click()
    }
    // The app takes the focus when it has started, which would close the list.
    await expect(button(app, seaRoads).first()).toBeVisible()
    await choose('OCTOPUS')
    // The code is put before the scanner first and the camera opened afterwards. With the tag it
    // is the other way round: reading has to be on before the touch.
    await press(page, 'Show to the scanner')
    await press(app, 'Find an exhibit by its code')
    await press(app, 'Scan', exactly)
    await expect(app.getByRole('heading', { name: jug })).toBeVisible()

    await press(app, 'Find an exhibit by its code')
    await press(app, 'Nfc')
    await choose('HEDGEHOG')
    await press(page, 'Touch as a tag')
    await expect(app.getByRole('heading', { name: coin })).toBeVisible()
  })
})
