/*
 * Checks how the app behaves in the hand: double taps, small and turned screens, an open keyboard,
 * swipes over a wide table and keyboard focus. Taps and swipes are sent to coordinates, so they
 * hit whatever lies there at that moment, as a finger would. An open keyboard is imitated by a low
 * viewport. The last test inserts forbidden markup and collects what the content security policy
 * refuses.
 */
import type { Locator } from '@playwright/test'
import { expect, test } from './support/app'
import { beginSignedIn, walkFirstStart } from './support/begin'
import { enterMuseum } from './support/enterMuseum'
import { drawFingers, middleOf } from './support/fingers'
import { answer, button, dialog, museumsHome, openTab, press, title } from './support/page'
import { amphora, seaRoads } from './support/sample'
import { openSettings } from './support/settings'

/** Taps twice on one spot, whatever lies there by then. */
async function doubleTap(target: Locator) {
  const page = target.page()
  // The trial waits until the target could be clicked, but doesn't click. Only then is its
  // position steady enough to be measured.
  await target.click({ trial: true })
  const { x, y } = await middleOf(target)
  // The mouse is aimed at a point and not at the element, so the second tap isn't held back when
  // the first has replaced the target.
  await page.mouse.dblclick(x, y, { delay: 40 })
}

test('the second tap of a double tap does not act on what the first has brought up', async ({ page }) => {
  await enterMuseum(page, seaRoads)
  for (const name of ['Download', 'Back']) {
    await doubleTap(button(page, name))
    // "No" can be pressed only if the question is still open, that is, if the second tap has
    // neither answered nor dismissed it.
    await answer(page, 'No')
  }
  await press(page, 'Back')
  // Here the first tap brings up the home, and the second falls on whatever is under the same
  // spot. Had it acted, a museum might have opened in place of the home.
  await doubleTap(button(dialog(page), 'Yes'))
  await expect(museumsHome(page)).toBeVisible()

  // From here on the page's clock stands still and its timers don't fire. The clock can only be
  // moved forwards, hence a moment that is still ahead.
  await page.clock.pauseAt(Date.now() + 60_000)
  const row = page.getByRole('listitem').first()
  await doubleTap(button(row, 'Information'))
  await press(row, 'Close')
  await expect(button(row, 'Information')).toBeVisible()
})

test('a button that stays under the finger takes both taps', async ({ page }) => {
  await walkFirstStart(page)
  await doubleTap(button(page, 'Show password'))
  // Two taps switch on and off again. If the second were swallowed, the value would stay "true".
  await expect(button(page, 'Show password')).toHaveAttribute('aria-pressed', 'false')
})

test('a small and a turned phone show the way in for guests', async ({ page }) => {
  await walkFirstStart(page)
  for (const size of [
    { width: 320, height: 568 },
    { width: 844, height: 390 },
  ]) {
    await page.setViewportSize(size)
    await expect(button(page, 'Enter as a guest')).toBeInViewport({ ratio: 1 })
  }
})

test('above an open keyboard, neither a toast hides the button nor the fade the line being typed', async ({
  page,
}) => {
  await beginSignedIn(page)
  await openSettings(page)
  await press(page, 'Error report')
  // The low viewport stands for the space that a keyboard leaves. Submitting the empty form then
  // brings up the toast.
  await page.setViewportSize({ width: 360, height: 330 })
  await answer(page, 'Submit')
  const toast = (await page.getByText('cannot be empty').boundingBox())!
  // Coordinates grow downwards: a toast at 200 with a height of 40 ends at 240, and the button has
  // to begin below that.
  expect(toast.y + toast.height).toBeLessThan((await button(page, 'Submit').boundingBox())!.y)

  const description = page.getByLabel('Error description')
  // Twelve lines, each ended by a line break, leave the caret on an empty thirteenth, so the field
  // has to be scrolled to its end.
  await description.pressSequentially('A\n'.repeat(12))
  // The last line of the last field is clear only at the very end, where nothing fades.
  const scroller = dialog(page).locator('[tabindex]', { has: description })
  await expect(scroller).toHaveCSS('mask-image', 'none')
})

test('above an open keyboard, a refused password says why', async ({ page }) => {
  await walkFirstStart(page)
  await press(page, 'Register')
  await page.setViewportSize({ width: 360, height: 330 })
  await page.getByRole('textbox', { name: 'Full name' }).fill('Nora New')
  await page.getByRole('textbox', { name: 'Email' }).fill('nora@example.com')
  // Three characters are too few for a password. Enter sends the form without a tap that could
  // scroll the page first.
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('sea')
  await page.keyboard.press('Enter')
  await expect(page.getByText('cannot be smaller')).toBeInViewport({ ratio: 1 })
})

test('a wide table in a description scrolls sideways, and does not turn to the next exhibit', async ({
  page,
  server,
}) => {
  // The descriptions are changed before the museum is entered, so the app loads the table with its
  // data. Five long cells in one row make it wider than the phone.
  for (const { values } of server.state.content.all('EDescriptions')) {
    values.description = `<table><tr>${'<td>Thessaloniki</td>'.repeat(5)}</tr></table>`
  }
  await enterMuseum(page, seaRoads)
  await openTab(page, 'Exhibits')
  await press(page, amphora)
  const table = page.getByRole('table')
  const { y } = await middleOf(table)
  await table.hover()
  await page.mouse.down()
  // First a mouse is dragged to the left, then fingers swipe from 330 to 60. Both stay at the
  // table's height, and neither may be taken for turning to the next exhibit.
  await page.mouse.move(20, y, { steps: 3 })
  await page.mouse.up()
  await drawFingers(page, [
    { x: 330, y },
    { x: 60, y },
  ])
  await expect(table.getByRole('cell').last()).toBeInViewport({ ratio: 0.9 })
  // The first cell out of view shows that the table has really scrolled, and isn't just narrow
  // enough to fit.
  await expect(table.getByRole('cell').first()).not.toBeInViewport()
  await expect(title(page)).toHaveText(amphora)
})

test('the keyboard meets a museum before the buttons on its card, and shows where it is', async ({
  page,
}) => {
  await beginSignedIn(page)
  const row = page.getByRole('listitem').first()
  // The museum's button bears the text of the heading, so the name is read from the row and no
  // particular museum has to come first.
  const museum = button(row, await row.getByRole('heading').innerText())
  await button(page, 'Map', { exact: true }).press('Tab')
  await expect(museum).toBeFocused()
  await expect(museum).toHaveCSS('outline-style', 'solid')
})

test('the built app runs no script but its own, and has no other base, object or form target', async ({
  page,
}) => {
  await page.goto('/')
  await expect(button(page, 'English')).toBeVisible()
  // A handle keeps the set in the page. Violations are reported with a delay, and the poll below
  // reads the same set again until all have arrived.
  const refused = await page.evaluateHandle(() => {
    const directives = new Set<string>()
    addEventListener('securitypolicyviolation', event => directives.add(event.effectiveDirective))
    const html = `<script>document.title = 'taken'</script><img src="data:," onerror="document.title = 'taken'">
      <base href="/elsewhere/"><object data="/assets/images/icon.svg"></object><form action="/elsewhere"></form>`
    // Scripts from `createContextualFragment` would run when inserted, whereas those set through
    // `innerHTML` don't. Otherwise the inline script would prove nothing.
    document.body.append(document.createRange().createContextualFragment(html))
    document.forms[0].submit()
    return directives
  })
  await expect
    .poll(() => refused.evaluate(directives => [...directives].sort()))
    .toEqual(['base-uri', 'form-action', 'object-src', 'script-src-attr', 'script-src-elem'])
})
