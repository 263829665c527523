import type { Locator } from '@playwright/test'
import { expect, test } from './support/app'
import { beginSignedIn, walkFirstStart } from './support/begin'
import { enterMuseum } from './support/enterMuseum'
import { middleOf } from './support/fingers'
import { answer, button, dialog, museumsHome, press } from './support/page'
import { seaRoads } from './support/sample'

/** Taps twice on one spot, whatever lies there by then. */
async function doubleTap(target: Locator) {
  const page = target.page()
  await target.click({ trial: true })
  const { x, y } = await middleOf(target)
  await page.mouse.dblclick(x, y, { delay: 40 })
}

test('the second tap of a double tap does not act on what the first has brought up', async ({ page }) => {
  await enterMuseum(page, seaRoads)
  for (const name of ['Download', 'Back']) {
    await doubleTap(button(page, name))
    await answer(page, 'No')
  }
  await press(page, 'Back')
  await doubleTap(button(dialog(page), 'Yes'))
  await expect(museumsHome(page)).toBeVisible()

  await page.clock.pauseAt(Date.now() + 60_000)
  const row = page.getByRole('listitem').first()
  await doubleTap(button(row, 'Information'))
  await press(row, 'Close')
  await expect(button(row, 'Information')).toBeVisible()
})

test('a button that stays under the finger takes both taps', async ({ page }) => {
  await walkFirstStart(page)
  await doubleTap(button(page, 'Show password'))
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

test('the keyboard meets a museum before the buttons on its card, and shows where it is', async ({
  page,
}) => {
  await beginSignedIn(page)
  const row = page.getByRole('listitem').first()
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
  const refused = await page.evaluateHandle(() => {
    const directives = new Set<string>()
    addEventListener('securitypolicyviolation', event => directives.add(event.effectiveDirective))
    const html = `<script>document.title = 'taken'</script><img src="data:," onerror="document.title = 'taken'">
      <base href="/elsewhere/"><object data="/assets/images/icon.svg"></object><form action="/elsewhere"></form>`
    document.body.append(document.createRange().createContextualFragment(html))
    document.forms[0].submit()
    return directives
  })
  await expect
    .poll(() => refused.evaluate(directives => [...directives].sort()))
    .toEqual(['base-uri', 'form-action', 'object-src', 'script-src-attr', 'script-src-elem'])
})
