/*
 * Checks the exhibit audio and the photo viewer as a visitor's hands would use them. Most tests
 * open a support page alone, sign in there and drive its global `media`, while the last one
 * reaches a photo through the museum itself. Until the first real click, the audio test may speak
 * to the page only through `untouched`, since any other evaluation would lift the autoplay block.
 * The list `media.events` shows afterwards which actions were reported.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum } from '../support/enterMuseum'
import { drawFingers } from '../support/fingers'
import type { MediaPage } from '../support/mediaPage'
import { exactButton } from '../support/page'
import { seaRoads } from '../support/sample'

declare const media: MediaPage

// Tracing counts as a user gesture in the page, which would lift the autoplay block that these tests rely on.
test.use({ trace: 'off' })

const jug = 'octopus-jug.2.en.mp3'
const amphora = 'wine-amphora.2.en.mp3'

/**
 * Evaluates a script without a user gesture. Playwright's own `evaluate` counts as one, which would allow autoplay.
 */
async function untouched(page: Page, expression: string) {
  const devTools = await page.context().newCDPSession(page)
  // `awaitPromise` waits for calls such as the sign-in to finish, and `returnByValue` brings back
  // plain data instead of a reference to an object in the page.
  const { result } = await devTools.send('Runtime.evaluate', {
    expression,
    awaitPromise: true,
    returnByValue: true,
  })
  return result.value
}

async function openAlone(page: Page) {
  await page.goto('/tests/support/media.html')
  // The page's global may appear after `goto` has returned, and signing in before that would fail.
  await expect.poll(() => untouched(page, "'media' in globalThis")).toBe(true)
  await untouched(page, "media.signIn('visitor@example.com', 'visitor', '1')")
}

test('an exhibit sounds after the first touch, gives way to the next one, and goes on without a connection', async ({
  page,
}) => {
  await openAlone(page)
  const slider = page.getByRole('slider', { name: 'Audio position' })

  const second = async () => Number(await slider.inputValue())

  await untouched(page, `media.openExhibit('${jug}')`)
  // Matches a position of 0:00 beside a length such as 0:12, but not beside 0:00. The file's
  // length is thus known while nothing has sounded yet.
  await expect.poll(() => untouched(page, 'document.body.innerText')).toMatch(/0:00.0:[1-9]/)
  await expect(exactButton(page, 'Play')).toBeVisible()
  // The first ordinary `evaluate` comes only now that Play is showing, because it counts as a
  // gesture. The empty list shows that a blocked start isn't reported.
  expect(await page.evaluate(() => media.events)).toEqual([])
  await exactButton(page, 'Play').click()
  await expect.poll(second).toBeGreaterThan(1)

  await page.evaluate(path => media.openExhibit(path), amphora)
  await expect.poll(second).toBeGreaterThan(0)
  await page.goBack()
  await expect(exactButton(page, 'Play')).toBeVisible()
  // The jug's position has outlived the visit to the amphora, and playing must go on from there.
  const left = await second()
  expect(left).toBeGreaterThan(1)
  await goOffline(page)
  await exactButton(page, 'Play').click()
  await expect.poll(second).toBeGreaterThan(left)
  // `End` moves the slider to its maximum, so the audio finishes and the button turns back to
  // Play. The next press starts over, which brings the position below 8.
  await slider.press('End')
  await exactButton(page, 'Play').click()
  await expect(exactButton(page, 'Pause')).toBeVisible()
  await expect.poll(second).toBeLessThan(8)
  // The order matters too. The start after the end is reported as automatic, although a button was
  // pressed for it.
  expect(await page.evaluate(() => media.events)).toEqual([
    'Manually started audio of exhibit',
    'Auto-started audio of exhibit',
    'Audio of exhibit stopped with exit',
    'Resumed audio of exhibit',
    'Audio of exhibit finished',
    'Auto-started audio of exhibit',
  ])
})

test('photos are swiped, zoomed and moved by hand, with their captions, up to the full size', async ({
  page,
}) => {
  const photo = (alt: string) => page.getByRole('img', { name: alt })
  // A photo without a box counts as 0 wide, so a poll tries again instead of throwing.
  const width = async (alt: string) => Math.round((await photo(alt).boundingBox())?.width ?? 0)
  const left = { x: 60, y: 450 }
  const right = { x: 330, y: 450 }
  await openAlone(page)
  // The photo at index 1 opens first and the others follow in their order: amphora, jug, bowl. The
  // bowl's caption is the text 'null', so it is found under the title 'Clay' instead.
  await page.evaluate(() =>
    media.openPhotos(
      ['octopus-jug.jpg', 'wine-amphora.jpg', 'crooked-bowl.jpg'],
      ['The jug', 'The amphora', 'null'],
      1,
      'Clay',
    ),
  )
  await expect(page.getByText('The amphora')).toBeVisible()
  await expect(photo('The amphora')).toBeInViewport({ ratio: 1 })

  await drawFingers(page, [right, left])
  await expect(page.getByText('The jug')).toBeVisible()
  await expect(photo('The jug')).toBeInViewport({ ratio: 1 })
  await page.keyboard.press('ArrowRight')
  await expect(photo('Clay')).toBeInViewport({ ratio: 1 })
  // The bowl is the last photo, so this swipe must change nothing.
  await drawFingers(page, [right, left])
  await expect(photo('Clay')).toBeInViewport({ ratio: 1 })
  await expect(page.getByText('The jug')).toBeHidden()

  // A photo that is larger than the screen moves first; at its edge the finger turns the page.
  await drawFingers(page, [{ x: 190, y: 450 }, left], [{ x: 200, y: 450 }, right])
  // The two fingers went from 10 to 270 pixels apart.
  await expect.poll(() => width('Clay')).toBeGreaterThan(900)
  for (const _ of [1, 2, 3, 4]) await drawFingers(page, [right, left])
  // The image drops its `will-change` style when it has come to rest; measuring earlier could
  // catch it in motion.
  await expect.poll(() => photo('Clay').evaluate(image => image.style.willChange)).toBe('')
  expect(await width('Clay')).toBeGreaterThan(900)
  await drawFingers(page, [left, right])
  await expect(photo('Clay')).toBeInViewport()
  await expect.poll(() => width('Clay')).toBeGreaterThan(900)
  // How many drags lead to the photo's edge isn't fixed, so they are repeated until one turns the
  // page. The short timeout keeps a vain attempt brief.
  await expect(async () => {
    await drawFingers(page, [left, right])
    await expect(photo('The jug')).toBeInViewport({ ratio: 1, timeout: 2_000 })
  }).toPass()
  // A finger drawn from a point to the same point is a tap, and two of them enlarge the photo.
  await drawFingers(page, [right, right])
  await drawFingers(page, [right, right])
  await expect.poll(() => width('The jug')).toBeGreaterThan(900)

  await goOffline(page)
  await exactButton(page, 'Full size').click()
  await expect(page.getByText('No internet connection')).toBeVisible()
  await goOnline(page)
  await exactButton(page, 'Full size').click()
  await expect(page.getByText('The jug')).toBeHidden()
  // The height of the loaded file, not of its box, tells that the full size has arrived.
  await expect(photo('The jug')).toHaveJSProperty('naturalHeight', 960)
  await page.goBack()
  await expect(page.getByText('The jug')).toBeVisible()
  expect(await page.evaluate(() => media.events)).toEqual(['Opened image of exhibit'])
})

test('the arrow keys still turn the photos after the button for the next one has led to the last', async ({
  page,
}) => {
  await openAlone(page)
  await page.evaluate(() =>
    media.openPhotos(['octopus-jug.jpg', 'wine-amphora.jpg'], ['The jug', 'The amphora'], 0, 'Clay'),
  )
  // `press` focuses the button first, so the focus is on Next when the last photo appears. The
  // arrow key that follows must work from there.
  await exactButton(page, 'Next').press('Enter')
  await expect(page.getByText('The amphora')).toBeVisible()
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByText('The jug')).toBeVisible()
})

test("a photo of the museum's page opens over the whole screen", async ({ page }) => {
  await enterMuseum(page, seaRoads)
  // The name matches as a part, so the number of photos after the slash doesn't matter.
  await page.getByRole('button', { name: `${seaRoads}, 1/` }).click()
  await expect(page.getByRole('img', { name: seaRoads })).toBeInViewport({ ratio: 1 })
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Description' })).toBeVisible()
})
