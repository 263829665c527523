/*
 * Checks parts that many pages share: opening and leaving pages, HTML from the server, sliding
 * rows, toasts, the tile map and the accessibility check itself. Each test starts at the Home page
 * of a support page and opens what it needs through the global `parts`. The global `phone` stands
 * in for the device and records what the app asks of it. Tests that depend on time install
 * Playwright's clock and move or stop it themselves.
 */
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { watchAccessibility } from '../support/accessibility'
import { expect, test } from '../support/app'
import { drawFingers, middleOf } from '../support/fingers'
import { button, heading, press, tileMap } from '../support/page'
import type { PartsPage } from '../support/partsPage'

declare const parts: PartsPage
declare const phone: SteerablePhone

test.beforeEach(async ({ page }) => {
  await page.goto('/tests/support/parts.html')
  await expect(heading(page, 'Home')).toBeVisible()
})

test('a page that fails to open says so and can be left, though it had refused the back key', async ({
  page,
}) => {
  await page.evaluate(() => parts.openFailingPage())
  await expect(heading(page, 'went wrong')).toBeVisible()
  await expect(heading(page, 'Half a page')).toBeHidden()
  // `count` doesn't wait, so it comes after the heading has shown. The message must stand there
  // only once.
  expect(await page.getByText('went wrong').count()).toBe(1)
  await press(page, 'Back')
  await expect(heading(page, 'Home')).toBeVisible()
})

test('HTML from the server can neither cover the title bar nor lead away from the app', async ({ page }) => {
  const address = page.url()
  // The map's default area makes the whole picture a link, and the paragraph tries to lie over the
  // top 60 pixels, where the title bar is.
  await page.evaluate(() =>
    parts.openText(
      'Text',
      `
      <img src="/assets/images/splash.svg" alt="Plan" width="200" usemap="#rooms">
      <map name="rooms"><area shape="default" href="/elsewhere" alt="Rooms"></map>
      <p style="position: fixed !important; inset: 0 0 auto; height: 60px; margin: 0; z-index: 9999">Cover</p>`,
    ),
  )
  const plan = page.getByRole('img', { name: 'Plan' })
  // A forced click doesn't wait, and the picture has no height until it has loaded.
  await expect(plan).toBeVisible()
  await plan.click({ force: true })
  // An ordinary click waits until nothing else covers the button, so a paragraph over the title
  // bar would make it time out.
  await button(page, 'Back').click({ timeout: 10_000 })
  await expect(heading(page, 'Home')).toBeVisible()
  expect(page.url()).toBe(address)
})

test('a link in a description opens outside the app, which stays', async ({ page, server }) => {
  const link = new URL('/elsewhere', server.url).href
  await page.evaluate(href => parts.openText('Text', `<a href="${href}"><b>Rooms</b></a>`), link)
  await page.getByRole('link', { name: 'Rooms' }).click()
  await expect(page).toHaveURL(/parts\.html/)
  // The link was handed to the phone exactly once, while the page kept its own address.
  await expect.poll(() => page.evaluate(() => phone.asked.links)).toEqual([link])
  await press(page, 'Back')
  await expect(heading(page, 'Home')).toBeVisible()
})

test('text that was pasted from a wider page is not cut off', async ({ page }) => {
  // Each piece would be wider than a phone's screen if its own style or tag had its way.
  const pasted = [
    '<p style="width: 700px; margin-left: 36pt">…</p>',
    '<p style="min-width: 700px">…</p>',
    '<p style="white-space: nowrap">…</p>',
    '<p style="white-space:pre">…</p>',
    '<nobr>…</nobr>',
    '<pre>…</pre>',
    '<img alt="Icon" src="/assets/images/icon.svg" style="width: 800px; height: 800px">',
  ]
  const sentence = 'The amphora was found in a wreck off the island, with a thousand others.'
  await page.evaluate(html => parts.openText('Text', html), pasted.join('').replaceAll('…', sentence))
  const text = page.locator('[dir="ltr"]', { hasText: sentence })
  // Content that sticks out makes `scrollWidth` larger than `clientWidth`; 0 means that every line
  // wraps.
  expect(await text.evaluate(box => box.scrollWidth - box.clientWidth)).toBe(0)
  // The picture may shrink from 800 pixels, but its sides must stay equal. Before it has loaded
  // the ratio may not be 1 yet, hence the poll.
  const picture = text.getByRole('img')
  await expect
    .poll(() => picture.evaluate(({ clientWidth, clientHeight }) => clientHeight / clientWidth))
    .toBe(1)
})

test('a row slides aside under the mouse without opening, and the keyboard meets the row first', async ({
  page,
}) => {
  await page.evaluate(() => parts.openRow())
  await button(page, 'Row').hover({ position: { x: 20, y: 40 } })
  await page.mouse.down()
  // The steps send moves in between, as a dragging hand does, from near the row's left edge to
  // 200.
  await page.mouse.move(200, 40, { steps: 5 })
  await page.mouse.up()
  // Letting go of the mouse after a drag must not count as a click on the row.
  await expect(page.getByRole('status')).toBeEmpty()
  await press(page, 'Report')
  await expect(page.getByRole('status')).toHaveText('report')
  await press(page, 'Row')
  await expect(page.getByRole('status')).toHaveText('opened')
  // The focus is on the row after its press, so one Tab must lead to the first action behind it.
  await page.keyboard.press('Tab')
  await expect(button(page, 'Share')).toBeFocused()
})

test('a toast stands at the bottom, and moves above the bar of a page that opens under it', async ({
  page,
}) => {
  const roomBelow = () =>
    page.getByText('Saved').evaluate(toast => Math.round(innerHeight - toast.getBoundingClientRect().bottom))
  await page.clock.install()
  // With the clock stopped the toast can't run out while it is measured. The time lies a minute
  // ahead because the clock can only be paused at a moment still to come.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.evaluate(() => parts.toast('Saved'))
  await expect.poll(roomBelow).toBe(12)
  await page.evaluate(() => parts.openPageWithBar())
  // The same toast now stands 100 pixels higher than before.
  await expect.poll(roomBelow).toBe(112)
})

test('a tile map zooms out to the whole earth, and cannot be dragged off it', async ({ page }) => {
  await page.evaluate(() => parts.openMap(0))
  // The wheel acts where the mouse is, so it must be over the map first.
  await tileMap(page).hover()
  // At the lowest zoom the earth is 512 pixels high, and the visitor stands 63 above its middle.
  const visitorHeight = async () => Math.round(844 / 2 - (await middleOf(button(page, 'Your position'))).y)
  // Each poll turns the wheel once more, until the map can't zoom out any further and the height
  // settles at 63.
  await expect.poll(() => page.mouse.wheel(0, 2000).then(visitorHeight), { intervals: [100] }).toBe(63)
  // A map that followed this drag would carry the visitor 700 pixels down.
  await drawFingers(page, [
    { x: 300, y: 100 },
    { x: 300, y: 800 },
  ])
  expect(await visitorHeight()).toBe(63)
})

test('a map asks ever more seldom for tiles that fail, and not while it is covered', async ({ page }) => {
  let areAllRefused = true
  const asked: string[] = []
  await page.route('**/tiles/**', route => {
    asked.push(route.request().url())
    // The current request has just been added, so `at(-1)` is this one. The first tile is thus
    // refused to the end, even when the others are let through.
    return areAllRefused || asked.at(-1) === asked[0] ? route.fulfill({ status: 401 }) : route.continue()
  })
  await page.clock.install()
  await page.evaluate(() => parts.openMap(0))
  await expect.poll(() => asked.length).toBeGreaterThan(0)
  /** How often the map asks for its first tile in each of the next steps, of five seconds. */
  const triesIn = async (steps: number) => {
    const tries: number[] = []
    for (let step = 0; step < steps; step++) {
      // Keeps only the first tile's address, to compare with. It is taken off again in the count
      // below.
      asked.splice(1)
      await page.clock.runFor(5000)
      // What the map has asked for by now is answered before this.
      await page.evaluate(() => fetch('/tiles/last'))
      tries.push(asked.filter(url => url === asked[0]).length - 1)
    }
    return tries.join('')
  }

  // One digit stands for five seconds. Tries in the first, third and seventh step mean pauses of
  // about 10 and then 20 seconds.
  expect(await triesIn(8)).toBe('10100010')
  // A new connection makes the map ask at once and begin with short pauses again.
  await page.evaluate(() => phone.connect('mobile'))
  expect(await triesIn(3)).toBe('101')
  // The text page covers the map, so 40 seconds must pass without a try.
  await page.evaluate(() => parts.openText('Text', '<p>A ship</p>'))
  expect(await triesIn(8)).toBe('00000000')
  await press(page, 'Back')
  areAllRefused = false
  expect(await triesIn(4)).toBe('1101')
})

test.describe('the check of accessibility', () => {
  // The test calls `watchAccessibility` itself, so the automatic check is switched off here.
  test.use({ checksAccessibility: false })

  test('finds a fault on a page that a journey only passes, also while the clock stands still', async ({
    page,
  }) => {
    const findings = await watchAccessibility(page)
    await page.clock.install()
    await page.clock.pauseAt(Date.now() + 60_000)
    await page.evaluate(() => parts.openText('No alt', '<img src="/assets/images/splash.svg">'))
    await expect(heading(page, 'No alt')).toBeVisible()
    // The page with the fault is gone before `findings` is called. The fault can only come from a
    // check that ran ahead of an earlier step.
    await press(page, 'Back')
    expect(await findings()).toEqual([expect.stringContaining('image-alt')])
  })
})
