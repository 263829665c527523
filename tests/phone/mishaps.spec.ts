import { expect } from '@playwright/test'
import { enterQuayTour, openCityTours, quayTour } from '../support/cityTours'
import { download, downloadedMark } from '../support/download'
import { tapMuseum } from '../support/enterMuseum'
import { button, dialog, expectTitle, museumsHome, openTab, press } from '../support/page'
import { beginAsGuest, countStepsNorth, enterSeaRoads, walkToFirstBeacon } from '../support/phone/steps'
import { test } from '../support/phone/test'
import { seaRoads } from '../support/sample'

test.describe('android', () => {
  test('a start that fails because the system refuses a call says so, and can be tried again', async ({
    page,
    phone,
  }) => {
    const { refused } = phone.bridge
    // Each plugin fails alone, and is allowed again before the button is pressed, so the second
    // start can succeed.
    for (const plugin of ['Device', 'Preferences', 'SecureStorage']) {
      refused.add(plugin)
      await page.goto('/')
      await expect(page.getByText('Oops ... something went wrong.')).toBeVisible()
      refused.delete(plugin)
      await press(page, 'Please try again')
      await expect(button(page, 'English')).toBeVisible()
    }
  })

  test('a city tour with the id 1 opens', async ({ page, phone, server }) => {
    // The content changes before the app starts, so the app never sees the tour's former id.
    server.state.changeContent(({ cityTours }) => {
      cityTours.find(({ name }) => name.en === quayTour)!.id = 1
    })
    await beginAsGuest(page, phone)
    await openCityTours(page)
    await enterQuayTour(page)
  })

  test('a download outlasts an outage while the app is in the background', async ({ page, phone }) => {
    const { network } = phone
    await beginAsGuest(page, phone)
    await enterSeaRoads(page)
    // Android sends an event whenever the quality of the connection changes.
    await phone.connect(true)
    network.hold(/480p_/)
    await download(page)
    // Several files must be under way before the app is left, or the outage would hit nothing.
    await expect.poll(() => network.heldRequests).toBeGreaterThanOrEqual(5)

    await phone.leaveApp()
    await phone.connect(false)
    const failure = page.waitForEvent('console', message => message.text().startsWith('A download failed'))
    // The held requests are let go only while the phone is offline, so they fail in the
    // background.
    network.release()
    await failure
    // Three more seconds pass offline, which gives the app time for vain retries before the
    // connection is back.
    await page.clock.runFor(3_000)
    await phone.connect(true)
    await phone.returnToApp()
    await expect(downloadedMark(page)).toBeVisible()
  })

  test('a visitor who has refused "Nearby devices" is told, asked again, and then found', async ({
    page,
    phone,
  }) => {
    phone.sensors.allowsBluetooth = false
    await beginAsGuest(page, phone)
    await enterSeaRoads(page)
    await openTab(page, 'Tours')
    await press(page, 'Free tour')
    await expect(page.getByText('Please provide bluetooth connection to continue')).toBeVisible()

    phone.sensors.allowsBluetooth = true
    await walkToFirstBeacon(page, phone)
  })
})

test.describe('ios', () => {
  test.use({ system: 'ios' })

  test('a download goes on after a minute in another app', async ({ page, phone }) => {
    const { network } = phone
    await beginAsGuest(page, phone)
    await enterSeaRoads(page)
    network.hold(/480p_/)
    await download(page)
    await expect.poll(() => network.heldRequests).toBeGreaterThanOrEqual(5)

    // In a suspended app no timer runs; those that have become due fire once on its return.
    await phone.leaveApp()
    await page.clock.fastForward(60_000)
    await phone.returnToApp()
    // The replies arrive only after the return, so the download can't have finished before the
    // break.
    network.release()
    await expect(downloadedMark(page)).toBeVisible()
  })

  test("a walk needs no Bluetooth permission, takes VoiceOver's gesture to leave, and drops the steps of a locked phone", async ({
    page,
    phone,
  }) => {
    // The walk below succeeds although Bluetooth is refused, unlike on Android, where the visitor
    // is asked first.
    phone.sensors.allowsBluetooth = false
    await beginAsGuest(page, phone)
    await enterSeaRoads(page)
    await openTab(page, 'Tours')
    await walkToFirstBeacon(page, phone)
    await press(page, 'Exhibits', { exact: true })
    await expect(dialog(page)).toBeVisible()
    // As VoiceOver's gesture to leave arrives.
    await page.keyboard.press('Escape')
    await expect(dialog(page)).toBeHidden()

    // Counting begins before the phone is locked. Had the 150 steps been kept, the count would end
    // at 153 instead of 3.
    const stepsNorth = countStepsNorth(phone)
    await phone.leaveApp()
    await phone.takeSteps(150)
    await phone.returnToApp()
    // Steps taken before the sensor runs again would be lost, and the count would never reach 3.
    await expect.poll(() => phone.sensors.isCountingSteps).toBe(true)
    await phone.takeSteps(3)
    await expect.poll(stepsNorth).toBe(3)
  })

  test('a large reply may take 50 seconds, but a silent network holds up the start for 10', async ({
    page,
    phone,
  }) => {
    const { network } = phone
    await beginAsGuest(page, phone)
    network.hold(/checkDates/)
    // The beacons' reply shows that the museum is loading, so the 50 seconds are spent waiting for
    // the held one.
    const beacons = page.waitForEvent('requestfinished', request => request.url().includes('Beacons'))
    await tapMuseum(page, seaRoads)
    await beacons
    await page.clock.runFor(50_000)
    network.release()
    await expectTitle(page, seaRoads)

    // No `release` follows, so the museum at the end must open while the network is still held.
    network.hold()
    await page.reload()
    // The ten seconds are counted from the moment when the app waits for this request.
    await expect.poll(() => network.asked.at(-1)).toContain('checkconnectivity')
    await page.clock.runFor(10_000)
    await expect(museumsHome(page)).toBeVisible()
    await enterSeaRoads(page)
  })
})
