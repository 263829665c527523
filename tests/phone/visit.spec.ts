import { expect } from '@playwright/test'
import { enterQuayTour, openCityTours, quayTour } from '../support/cityTours'
import { download, downloadedMark } from '../support/download'
import { leaveMuseum, tapMuseum } from '../support/enterMuseum'
import { openFromList, secondHeard } from '../support/exhibits'
import { answer, backTo, button, dialog, expectTitle, leave, openTab, press } from '../support/page'
import { beginAsGuest, countStepsNorth, enterSeaRoads, walkToFirstBeacon } from '../support/phone/steps'
import { test } from '../support/phone/test'
import { amphora, seaRoads } from '../support/sample'
import { placeAt, siteNamed } from '../support/visitor'
import { walkUntil } from '../support/walk'

// With an empty picture cache the server has some hundred pictures to draw.
test.describe.configure({ timeout: 180_000 })

// `as const` keeps the two names as literal types, which the `system` option needs.
for (const system of ['android', 'ios'] as const) {
  test.describe(system, () => {
    test.use({ system })

    test('a guest downloads a museum, walks through it, comes back offline and takes a city tour', async ({
      page,
      phone,
      server,
    }) => {
      const { network } = phone
      await beginAsGuest(page, phone)
      await enterSeaRoads(page)

      await test.step('the download', async () => {
        await download(page)
        await expect(downloadedMark(page)).toBeVisible({ timeout: 90_000 })
        // Reduces each address to what follows its last dot, so that hundreds of files become a
        // few endings.
        const endings = new Set(network.transferred.map(url => url.split('.').at(-1)))
        // On iOS only the audio passes through this transfer, on Android the pictures do too.
        // Sorting makes the comparison independent of the order of arrival.
        expect([...endings].sort()).toEqual(system === 'ios' ? ['mp3'] : ['jpg', 'mp3', 'png'])
      })

      await test.step('an exhibit speaks from its file', async () => {
        await openFromList(page, amphora)
        await expect.poll(() => secondHeard(page)).toBeGreaterThan(0)
        expect(phone.playedFiles).toContainEqual(expect.stringMatching(/\/media\/.*amphora.*\.mp3$/))
        await backTo(page, seaRoads)
      })

      await test.step('a walk by beacons and steps', async () => {
        await openTab(page, 'Tours')
        await walkToFirstBeacon(page, phone)
        // The counter is taken after the first beacon, so only the four steps that follow are
        // expected in it.
        const stepsNorth = countStepsNorth(phone)
        await phone.takeSteps(4)
        await expect.poll(stepsNorth).toBe(4)
        await leave(page)
        await expectTitle(page, seaRoads)
        await leaveMuseum(page)
      })

      await test.step('the events at the broker', async () => {
        const { events } = server.state.locationService
        // Reads the list anew for each poll, as events may still be arriving. The filter leaves
        // out the exhibit's events, which are checked separately.
        const actions = () =>
          events.map(({ action }) => action).filter(action => /Museum|tour/.test(`${action}`))
        // The tour must be closed before the museum that contains it.
        await expect.poll(actions).toEqual(['Open Museum', 'Open tour', 'Close tour', 'Close Museum'])
        expect(events.map(({ action }) => action)).toContain('Open exhibit')
      })

      await test.step('a restart without a connection', async () => {
        // The connection goes before the reload, so the whole start has to manage without it.
        await phone.connect(false)
        await page.reload()
        // This museum was never entered, so it must be refused, while the downloaded one opens
        // right after.
        await tapMuseum(page, 'Museum of Knots and Ropes')
        await expect(dialog(page)).toContainText('Internet connection is required for the first entrance')
        await answer(page, 'Ok')
        await enterSeaRoads(page)
        await openFromList(page, amphora)
        // Capacitor puts this marker into the addresses of files on the device, so the picture
        // comes from the download.
        await expect(button(page, `${amphora}, 1/`).locator('img')).toHaveAttribute('src', /_capacitor_file_/)
        await expect.poll(() => secondHeard(page)).toBeGreaterThan(0)
        await backTo(page, seaRoads)
        await leaveMuseum(page)
      })

      await test.step('a city tour', async () => {
        await phone.connect(true)
        await openCityTours(page)
        await enterQuayTour(page)
        await press(page, 'Start tour')
        await press(page, 'Skip')
        const stop = 'The customs warehouse'
        // `report` takes no place of its own, so the sensor must stand at the stop before the walk
        // begins.
        phone.sensors.place = placeAt(siteNamed(quayTour), stop)
        await walkUntil(page, stop, () => phone.sensors.report())
      })
    })
  })
}
