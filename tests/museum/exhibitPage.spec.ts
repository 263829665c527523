/*
 * These browser journeys examine an exhibit's page: its text, photos, recording, actions and the
 * way to its neighbours. Before each test the first tour is cut down to three known stops, and
 * many tests change the content further before they enter the museum, so that the app loads the
 * changed version. What the visitor sees is checked on the page; what the app reports is checked
 * in the server's events, often as a complete list, so an extra or repeated event fails the test
 * too. Tests about time move an artificial clock, while the swipe test needs the real one.
 */
import { readFileSync } from 'node:fs'
import type { Locator, Page } from '@playwright/test'
import type { ContentServerState } from '../../server/ContentServerState'
import type { SampleExhibit } from '../../server/content/types'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum, tapMuseum } from '../support/enterMuseum'
import { openFromList, secondHeard } from '../support/exhibits'
import { answer, button, dialog, expectTitle, openTab, press, visitOtherApp } from '../support/page'
import { oneHour, seaRoads } from '../support/sample'
import { flip, openSettings } from '../support/settings'

declare const phone: SteerablePhone

/** The tour as these journeys have it: three exhibits, each with a recording. */
const stops = [
  { id: 201, name: 'Wine amphora with a dolphin stamp' },
  { id: 401, name: 'Bronze head of a boxer' },
  { id: 901, name: 'The golden olive wreath' },
]
/**
 * Taken in the tour's order, so "Next" leads from amphora to boxer to wreath.
 */
const [amphora, boxer, wreath] = stops.map(({ name }) => name)

// Playwright sets up only the fixtures that a hook names. Naming baseURL has the server reset
// before the tour is changed; a reset afterwards would undo the change.
test.beforeEach(({ server, baseURL: _hasResetTheServer }) => {
  server.state.changeContent(({ museums: [museum] }) => {
    museum.content!.tours[0].exhibits = stops.map(({ id }) => id)
  })
})

/**
 * Works on the first museum only. Object.assign replaces whole fields, so a new description drops
 * the old one in every language. An id that isn't found makes the call throw, which fails the test
 * at once.
 */
const changeExhibit = (state: ContentServerState, id: number, change: Partial<SampleExhibit>) =>
  state.changeContent(({ museums: [museum] }) => {
    Object.assign(museum.content!.exhibits.find(exhibit => exhibit.id === id)!, change)
  })

/** The events about exhibits in the order of their arrival, as "201: Open exhibit". */
const exhibitEvents = (state: ContentServerState) =>
  state.locationService.events
    .filter(({ action, exhibitId }) => action && exhibitId)
    .map(({ action, exhibitId }) => `${exhibitId}: ${action}`)

const exactly = { exact: true }

async function showTourExhibits(page: Page) {
  await openTab(page, 'Tours')
  await press(page, oneHour)
  // Awaited before the tab is opened: the museum's page has an "Exhibits" tab as well, and that
  // one would show more than the tour.
  await expectTitle(page, oneHour)
  await openTab(page, 'Exhibits')
}

/**
 * The address tells the state of a photo: it begins with "blob:" once the app has the picture, and
 * contains "nophoto" for the default one.
 */
const photoAddress = (photo: Locator) => photo.locator('img').getAttribute('src')

test('through a tour from its first exhibit to its last, with sound, online and then offline', async ({
  page,
  server,
}) => {
  // Triples the time limit, as the tour is walked twice.
  test.slow()
  async function walkTheTour() {
    await press(page, amphora)
    for (const [index, { name }] of stops.entries()) {
      // The first stop is opened from the list, the others by "Next".
      if (index > 0) await press(page, 'Next', exactly)
      await expectTitle(page, name)
      await expect(page.getByText(`Exhibit ${index + 1} of 3`)).toBeVisible()
      // Waits until sound has really been heard, so that leaving the page stops a recording that
      // was playing and the stop event is due.
      await expect.poll(() => secondHeard(page)).toBeGreaterThan(0)
      await expect.poll(() => photoAddress(button(page, `${name}, 1/`))).toMatch(/^blob:/)
    }
    // A single step back from the third stop returns to the tour, not to the second stop.
    await press(page, 'Back')
    await expectTitle(page, oneHour)
  }
  // Four events for each of the three stops, twelve in a walk. The closing of a page is logged
  // before the stop of its audio.
  const eventsOfOneWalk = stops.flatMap(({ id }) =>
    [
      'Open exhibit',
      'Auto-started audio of exhibit',
      'Close exhibit',
      'Audio of exhibit stopped with exit',
    ].map(action => `${id}: ${action}`),
  )

  await enterMuseum(page, seaRoads, 'visitor')
  await showTourExhibits(page)
  await walkTheTour()
  await expect.poll(() => exhibitEvents(server.state)).toEqual(eventsOfOneWalk)
  // Compares just the named fields, so the event may hold others. The tour's id arrives as text,
  // not as a number.
  expect(server.state.locationService.events.find(({ action }) => action === 'Open exhibit')).toMatchObject({
    user: 'visitor@example.com',
    museumname: seaRoads,
    tour: '11',
  })

  // The reload empties the memory: what shows now was kept on the device by the first walk.
  await goOffline(page)
  // Offline, even the app itself has to start from what the device has kept.
  await page.reload()
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await showTourExhibits(page)
  await walkTheTour()
  await goOnline(page)
  // Twelve events wait from the offline walk. Each attempt moves the clock by the two seconds that
  // one event needs, so 24 seconds of test time pass in little more than one real second.
  await expect
    .poll(
      async () => {
        // The queue gives one event every two seconds.
        await page.clock.fastForward(2_000)
        return exhibitEvents(server.state)
      },
      { intervals: [100] },
    )
    .toEqual([...eventsOfOneWalk, ...eventsOfOneWalk])
})

test('an exhibit is read, looked at, kept, shared, reported and opened in 3D', async ({ page, server }) => {
  const bell = 'The fog bell'
  // About 2,500 characters, long enough to need scrolling and to be shortened when shared.
  const description = `<p>${'It rings in fog. '.repeat(150)}</p>`
  const photos = [
    { drawing: 'fog-bell', caption: {} },
    { drawing: 'lantern-house', caption: { en: 'Its tower' } },
  ]
  // The bell is found by its id 102 and gets 161 in the same change, so every later event and the
  // report must name 161.
  changeExhibit(server.state, 102, { id: 161, description: { 3: { en: description } }, photos })
  await enterMuseum(page, seaRoads, 'visitor')
  await openFromList(page, bell)
  await expect(page.getByText('0:00/0:00')).toBeVisible()
  // The bell has nothing to play. The pattern is anchored, so longer names that contain one of
  // these words do not count, and the zero times are awaited first so that the player is already
  // drawn.
  await expect(button(page, /^(Play|Pause|Next)$/)).toHaveCount(0)

  await press(page, `${bell}, 2/2`)
  await expect(page.getByRole('img', { name: 'Its tower' })).toBeVisible()
  await press(page, 'Back')

  await press(page, 'More')
  await answer(page, 'Favourite')
  await expect(page.getByText('Added to favourites')).toBeVisible()
  await press(page, 'More')
  await expect(button(dialog(page), 'Favourite')).toHaveAttribute('aria-pressed', 'true')
  await answer(page, 'Share')
  // "It rings" has 8 characters and 92 more follow, so the shared text is cut after 100 characters
  // and closed with three dots.
  await expect
    .poll(() => page.evaluate(() => phone.asked.shares.join()))
    .toMatch(/!\n\nExhibit name: The fog bell\n It rings.{92}\.\.\.\n\nhttp.*\/images\/full\/.+$/)

  await press(page, 'More')
  await answer(page, 'Report')
  await page.getByRole('checkbox').first().check()
  await answer(page, 'Submit')
  // Searches the feedback as one string, which leaves open in which field the text arrives.
  await expect.poll(() => JSON.stringify(server.state.feedback)).toContain('Report about exhibit: 161')
  await expect(dialog(page)).toHaveCount(0)

  await press(page, '3D model')
  // The model is not shown in the page; its link is handed to the phone.
  await expect.poll(() => page.evaluate(() => phone.asked.links)).toEqual(['https://models.example/6U4NG'])

  // Scrolling down to the author's name is what sets off the scroll event. The heading must stay
  // in view even then.
  await page.getByRole('main').getByText('Eleni Varda').scrollIntoViewIfNeeded()
  await expect(page.getByRole('heading', { name: bell, level: 1 })).toBeInViewport()
  await expect.poll(() => exhibitEvents(server.state)).toContain('161: Scrolling exhibit text')

  await page.goBack()
  await expect(button(page, 'Favourite', exactly)).toHaveAttribute('aria-pressed', 'true')
  // The complete list: each action is logged once, and neither sharing nor reporting adds a line.
  await expect
    .poll(() => exhibitEvents(server.state))
    .toEqual([
      '161: Open exhibit',
      '161: Opened image of exhibit',
      '161: Added to favorites exhibit',
      '161: Open 3D Exhibit',
      '161: Scrolling exhibit text',
      '161: Close exhibit',
    ])
})

test('an exhibit without a photo has the default one, and a photo that was missing comes with the connection', async ({
  page,
}) => {
  await enterMuseum(page, seaRoads)
  await openFromList(page, 'The smell of pitch')
  // The address of the default picture contains "nophoto". The recording plays all the same.
  await expect(page.getByRole('main').locator('img')).toHaveAttribute('src', /nophoto/)
  await expect.poll(() => secondHeard(page)).toBeGreaterThan(0)
  await press(page, 'Back')

  // The connection goes before the amphora is first opened, so its photo cannot be on the device
  // yet.
  await goOffline(page)
  await openFromList(page, amphora)
  const photo = button(page, `${amphora}, 1/2`)
  await expect.poll(() => photoAddress(photo)).toMatch(/nophoto/)
  await photo.click()
  const viewed = page.getByRole('main').getByRole('img').first()
  // In an HTML page tagName is lower case for SVG elements and upper case for HTML ones. "svg" is
  // thus a drawn substitute, and "IMG" below a real photo.
  await expect(viewed).toHaveJSProperty('tagName', 'svg')
  await goOnline(page)
  // Nothing is pressed in between: the return of the connection alone has to bring the photo.
  await expect(viewed).toHaveJSProperty('tagName', 'IMG')
  await press(page, 'Back')
  await expect.poll(() => photoAddress(photo)).toMatch(/^blob:/)
})

test("a text's pictures and players show, its scripts and frames don't, and other hosts get no token", async ({
  page,
  server,
}) => {
  // A mix of what should survive (picture, audio, video) and what should not (autoplay, frame,
  // script).
  const html = `<p>Listen.</p><img alt="Sketch" src="https://other.example/sketch.svg"><audio autoplay></audio>
    <video autoplay controls></video><iframe src="https://other.example"></iframe><script>document.title = 'taken'</script>`
  changeExhibit(server.state, 201, { description: { 3: { en: html } } })
  const foreignRequests: string[] = []
  await page.context().route('https://other.example/**', async route => {
    // Notes the address and the names of the headers, not their values, which is enough to see
    // whether a token was sent along.
    foreignRequests.push(`${route.request().url()} ${Object.keys(await route.request().allHeaders())}`)
    // At 2000 pixels the picture is far wider than the screen, so the check below shows that it is
    // scaled down.
    await route.fulfill({
      contentType: 'image/svg+xml',
      body: '<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="500"/>',
    })
  })
  await enterMuseum(page, seaRoads)
  await openFromList(page, amphora)

  const sketch = page.getByRole('img', { name: 'Sketch' })
  await expect(sketch).toHaveJSProperty('naturalWidth', 2000)
  expect((await sketch.boundingBox())!.width).toBeLessThan(390)
  // The audio had no controls in the source and must have been given some, or it could not be
  // operated once autoplay is gone.
  await expect(page.getByRole('main').locator('audio[controls], video[controls]')).toHaveCount(2)
  await expect(page.getByRole('main').locator('[autoplay]')).toHaveCount(0)
  await expect(page.getByRole('main').locator('iframe, script')).toHaveCount(0)
  // Exactly one request: the frame was never loaded. The lookahead rejects the entry if "token"
  // appears anywhere after the address.
  expect(foreignRequests).toEqual([expect.stringMatching(/^https:\/\/other.example\/sketch.svg (?!.*token)/)])
})

test("a text's players and the recording pause each other, and a page above or another app pauses the text's", async ({
  page,
  server,
}) => {
  const html = '<audio src="https://other.example/lyre.mp3"></audio>'.repeat(2)
  changeExhibit(server.state, 201, { description: { 3: { en: html } } })
  // Both play for minutes, so that neither falls silent by ending.
  const body = Buffer.concat(Array(30).fill(readFileSync('server/content/recordings/lyre.en.mp3')))
  // The pattern fits any address with ".mp3", so the exhibit's own recording gets the long sound
  // as well as the two players.
  await page.context().route(/\.mp3/, route => route.fulfill({ contentType: 'audio/mpeg', body }))
  await enterMuseum(page, seaRoads)
  await openFromList(page, amphora)
  const [player, other] = [page.locator('audio').first(), page.locator('audio').last()]
  // "Pause" shows that the recording has started by itself, so there is something for the first
  // player to interrupt.
  await expect(button(page, 'Pause')).toBeVisible()

  await player.evaluate((audio: HTMLAudioElement) => audio.play())
  // The button has turned back to "Play": the recording was paused by the player in the text.
  await expect(button(page, 'Play', exactly)).toBeVisible()
  await other.evaluate((audio: HTMLAudioElement) => audio.play())
  await expect(player).toHaveJSProperty('paused', true)

  await press(page, 'Play', exactly)
  await expect(other).toHaveJSProperty('paused', true)

  await player.evaluate((audio: HTMLAudioElement) => audio.play())
  await visitOtherApp(page)
  await expect(player).toHaveJSProperty('paused', true)

  await player.evaluate((audio: HTMLAudioElement) => audio.play())
  await press(page, 'More')
  // The menu is just a dialog and leaves the sound on. Only the map, a page that opens above this
  // one, pauses it.
  await expect(player).toHaveJSProperty('paused', false)
  await answer(page, 'Location')
  await expect(player).toHaveJSProperty('paused', true)
})

test('a long caption unfolds and folds by keyboard', async ({ page, server }) => {
  const text = 'The stamp on the handle names the workshop and the year in which the jar was fired. '.repeat(
    2,
  )
  server.state.changeContent(({ museums: [museum] }) => {
    museum.content!.exhibits.find(({ id }) => id === 201)!.photos[0].caption = { en: text }
  })
  await enterMuseum(page, seaRoads)
  await openFromList(page, amphora)
  const caption = button(page, text)
  const height = async () => (await caption.boundingBox())!.height
  // The folded height is the measure for both checks: unfolded more than twice as high, folded
  // again exactly the same.
  const oneLine = await height()
  await caption.press('Enter')
  await expect.poll(height).toBeGreaterThan(2 * oneLine)
  await caption.press('Space')
  await expect.poll(height).toBe(oneLine)
})

test('a Hebrew text runs right to left, and a museum without an author names none', async ({
  page,
  server,
}) => {
  const [name, text] = ['אמפורה ליין', 'הכד הזה הגיע מן הים, לפני 2,400 שנה.']
  server.state.changeContent(({ museums: [museum] }) => {
    // With Hebrew as the sole language, the texts below must exist in it. The missing author must
    // not appear on the page as the word "null", which the last check looks for.
    Object.assign(museum, { languages: ['he'], author: null })
    museum.description.he = `<p>${text}</p>`
    // The museum keeps its usual name in Hebrew, so that tapMuseum can still find it.
    museum.name.he = seaRoads
  })
  changeExhibit(server.state, 201, { name: { he: name }, description: { 3: { he: `<p>${text}</p>` } } })
  await beginSignedIn(page)
  await tapMuseum(page, seaRoads)
  // Here the museum asks for the language before it opens, and that has to be answered and
  // confirmed.
  await answer(page, 'עברית')
  await answer(page, 'CONTINUE')
  await openFromList(page, name)
  await expect(page.getByRole('main').getByText(text)).toHaveCSS('direction', 'rtl')
  await expect(page.getByRole('main')).not.toContainText('null')
})

test('the text is swiped by finger and by mouse, the photos by mouse too, and the arrows keep the focus', async ({
  page,
}) => {
  // Playwright's own mouse and touch calls take no times, so the events go through Chromium's
  // DevTools protocol.
  const devTools = await page.context().newCDPSession(page)
  /** The events carry their own times: a busy computer would make the swipe a slow drag. */
  async function swipe(by: 'finger' | 'mouse', [from, to]: number[], y: number) {
    // The protocol counts in seconds, Date.now() in milliseconds.
    const start = Date.now() / 1000
    // Four events 20 milliseconds apart. A swipe to the left has x at 300, 200, 100 and 100, so
    // the whole gesture takes 60 milliseconds however slowly the commands are sent.
    for (const [step, x] of [from, (from + to) / 2, to, to].entries()) {
      const timestamp = start + step * 0.02
      if (by === 'finger') {
        // The types run parallel to the four positions. The last one lifts the finger, which is
        // why its list of touch points is empty.
        const type = (['touchStart', 'touchMove', 'touchMove', 'touchEnd'] as const)[step]
        await devTools.send('Input.dispatchTouchEvent', {
          type,
          timestamp,
          touchPoints: step < 3 ? [{ x, y }] : [],
        })
      } else {
        const type = (['mousePressed', 'mouseMoved', 'mouseMoved', 'mouseReleased'] as const)[step]
        await devTools.send('Input.dispatchMouseEvent', {
          type,
          timestamp,
          x,
          y,
          button: 'left',
          clickCount: 1,
        })
      }
    }
  }
  const left = [300, 100]
  const right = [100, 300]

  // Without the test's clock, which would give the events its own times.
  await beginSignedIn(page)
  await openSettings(page)
  // Otherwise the photos could turn by themselves, and the second photo below would prove nothing
  // about the swipe.
  await flip(page, 'Automatic image rotation')
  await press(page, 'Back')
  await tapMuseum(page, seaRoads)
  await showTourExhibits(page)
  await press(page, amphora)
  await expectTitle(page, amphora)
  await swipe('finger', left, 500)
  await expectTitle(page, boxer)
  await swipe('mouse', right, 500)
  await expectTitle(page, amphora)
  // From the first stop, a swipe to the right wraps round to the last.
  await swipe('finger', right, 500)
  await expectTitle(page, wreath)

  // At a height of 120 the pointer is on the photos, at 500 on the text, so the same gesture turns
  // the photos and not the exhibit.
  await swipe('mouse', left, 120)
  await expect(button(page, `${wreath}, 2/3`)).toBeInViewport({ ratio: 0.99 })
  // Letting go of the mouse must not count as a click, which would open the photo.
  await expect(button(page, 'Full size')).toHaveCount(0)

  await button(page, 'Next', exactly).press('Enter')
  await expectTitle(page, amphora)
  // Sent to whatever has the focus. It works only if "Next" has kept it while the page changed
  // from one exhibit to another.
  await page.keyboard.press('Enter')
  await expectTitle(page, boxer)
})

for (const isOn of [true, false]) {
  test(`recordings and photos ${isOn ? 'start by themselves' : 'wait'}, as the settings say after a restart`, async ({
    page,
    server,
  }) => {
    await page.clock.install()
    // A smooth turn would not have begun by the time of the check.
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await beginSignedIn(page)
    // Both settings are on to begin with, so just the other case has to change them.
    if (!isOn) {
      await openSettings(page)
      await flip(page, 'Automatic audio reproduction')
      await flip(page, 'Automatic image rotation')
      await expect(dialog(page)).toHaveCount(0)
    }
    // The settings now have to come from what was kept, not from memory.
    await page.reload()
    await tapMuseum(page, seaRoads)
    await openFromList(page, wreath)
    // An enabled slider means that the recording is ready, so a recording that stays silent does
    // so because of the setting.
    await expect(page.getByRole('slider', { name: 'Audio position' })).toBeEnabled()

    // The test's clock runs on, so the photos may have turned before: they count as turning when they move now.
    const placeOfPhotos = async () => (await button(page, `${wreath}, 1/3`).boundingBox())!.x
    // The first photo's place on the screen shifts when the row turns. Comparing it before and
    // after five seconds serves both cases: it must differ if isOn, and be equal if not.
    const before = await placeOfPhotos()
    await page.clock.fastForward(5_000)
    expect((await placeOfPhotos()) !== before).toBe(isOn)

    if (!isOn) await press(page, 'Play')
    // A single start is expected, named after its cause: by itself when isOn, by the press on
    // "Play" when not.
    await expect
      .poll(() => exhibitEvents(server.state))
      .toEqual(['901: Open exhibit', `901: ${isOn ? 'Auto-started' : 'Manually started'} audio of exhibit`])
  })
}
