/*
 * Tries the simulated visitor in two ways: by hand at the desk, whose iframe holds the app, and by
 * script in the app's own page. The first test runs in real time and reads the desk's list of what
 * the location service received. The second moves the page's clock itself and asks the app where
 * it has located the visitor.
 */
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { tapMuseum } from '../support/enterMuseum'
import { button, expectTitle, press } from '../support/page'
import { seaRoads } from '../support/sample'
import { arriveAt } from '../support/visitor'

test.describe('at the desk', () => {
  test.use({ viewport: { width: 1366, height: 900 }, hasTouch: false })

  test('a newcomer walks through a museum and sees what the location service receives', async ({ page }) => {
    await beginSignedIn(page)
    await page.goto('/desk/')
    const app = page.frameLocator('iframe')
    const received = page
      .getByRole('region', { name: 'Received by the location service' })
      .getByRole('listitem')
    await expect(page.getByRole('switch', { name: 'Bluetooth' })).toBeChecked()

    await app.getByRole('textbox').fill(seaRoads)
    await app.getByRole('button', { name: seaRoads }).first().click()
    await expect(received.filter({ hasText: `Open Museum ${seaRoads}` })).toBeVisible()

    // The move happens while offline, so the position has to wait. Its entry, marked as queued, is
    // looked for once the connection is back.
    await press(page, 'Offline')
    await page.getByRole('combobox', { name: 'Stands at' }).selectOption('The anchor nobody asked for')
    await press(page, 'Wi-Fi')
    await expect(received.filter({ hasText: /Position 40\.6347.*queued/ }).first()).toBeVisible()

    await press(page, 'Walk through the open museum')
    await expect(page.getByText('Floor 0', { exact: true })).toBeVisible()
    await press(page, 'Stop walking')
    await expect(button(page, 'Walk through the open museum')).toBeVisible()

    await press(page, 'Turn')
    // Measured inside the frame, so this is the size that the app itself sees: wider than high
    // after the turn.
    await expect.poll(() => app.locator('html').evaluate(() => [innerWidth, innerHeight])).toEqual([844, 390])
  })
})

test('under a moved clock, the app follows the stand-in upstairs and out into the garden', async ({
  page,
}) => {
  await page.clock.install()
  await beginSignedIn(page)
  const visitor = await arriveAt(page, seaRoads)
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await expect.poll(visitor.found).toMatchObject({ floor: 0 })

  await visitor.walkTo('weeping mask')
  await page.clock.runFor(35_000)
  expect(await visitor.found()).toMatchObject({ floor: 1, accuracy: 6 })

  await visitor.standAt('The anchor nobody asked for')
  await page.clock.runFor(40_000)
  expect(await visitor.found()).toMatchObject({ floor: 0, accuracy: 5 })
})
