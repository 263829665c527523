/*
 * Browser tests of a museum's tours: searching, descriptions, favourites, sharing, reporting,
 * suggestions and rating, for visitors, guests and a private account. Most enter a museum, open
 * the Tours tab and follow a tour from its card to its page and back, checking that both places
 * agree. Besides the screen they read what reached the server: feedback, and the events told to
 * the location service.
 */
import type { Page } from '@playwright/test'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { actionsToldTo, expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { goOffline } from '../support/connection'
import { enterMuseum, tapMuseum } from '../support/enterMuseum'
import { answer, button, dialog, expectTitle, heading, openTab, press } from '../support/page'
import { oneHour, seaRoads } from '../support/sample'
import { flip, openSettings } from '../support/settings'

declare const phone: SteerablePhone

const whereAreWe = 'Where are we?'

/**
 * Chosen by the heading inside it, so it still finds the tour when a description has taken the
 * place of the card.
 */
const card = (page: Page, tour: string) => page.getByRole('listitem').filter({ has: heading(page, tour) })
const names = (page: Page) => page.getByRole('main').getByRole('heading', { level: 2 })
const lightbulb = (page: Page) => button(page, 'Suggested tours for you')

async function openTour(page: Page, tour: string) {
  await openTab(page, 'Tours')
  await press(page, tour)
  await expectTitle(page, tour)
}

test('a visitor searches the tours, hears about one, keeps it, shares it and reports it', async ({
  page,
  server,
}) => {
  await enterMuseum(page, seaRoads, 'visitor')
  await openTab(page, 'Tours')
  await expect(card(page, oneHour).getByRole('img', { name: "Duration: 60'" })).toBeVisible()
  // Read before the search, so that Clear can be checked to bring back the same tours in the same
  // order.
  const allTours = await names(page).allTextContents()
  await page.getByRole('textbox').fill('WH')
  await expect(names(page)).toHaveText(['What was in the hold?', whereAreWe])
  await press(page, 'Clear')
  await expect(names(page)).toHaveText(allTours)

  // One description at a time takes the place of its card, and a tap on it opens no tour.
  for (const tour of [whereAreWe, oneHour]) await press(card(page, tour), 'Information')
  // The first card has its Information button again, so opening the second description has closed
  // the first.
  await expect(button(card(page, whereAreWe), 'Information')).toBeVisible()
  await expect(card(page, oneHour).getByRole('slider', { name: 'Audio position' })).toBeVisible()
  await card(page, oneHour).getByRole('paragraph').first().click()
  const heart = button(card(page, oneHour), 'Favourite')
  await heart.click()
  await expect(heart).toHaveAttribute('aria-pressed', 'true')

  await press(page, oneHour)
  await press(page, 'More')
  await answer(page, 'Favourite')
  // The heart was set in the list, so the same menu entry now removes the favourite instead of
  // adding it.
  await expect(page.getByText('Removed from favourites')).toBeVisible()
  await press(page, 'More')
  await answer(page, 'Share')
  await expect
    .poll(() => page.evaluate(() => phone.asked.shares.join()))
    .toMatch(/!\n\nMuseum of the Sea Roads\nTour name: The museum in one hour\n Twelve stops.*to catch\.$/)
  await press(page, 'More')
  await answer(page, 'Report')
  await page.getByRole('checkbox').first().check()
  await answer(page, 'Submit')
  // An array here must match in length too, so exactly one report may have been sent.
  await expect
    .poll(() => server.state.feedback)
    .toMatchObject([{ fields: { title: 'Report about tour: 11' } }])

  await press(page, 'Back')
  // The removal was made on the tour's page and has to show in the list as well.
  await expect(heart).toHaveAttribute('aria-pressed', 'false')
})

test("a tour's exhibits stand in its order, and a search numbers what it has found", async ({ page }) => {
  await enterMuseum(page, seaRoads)
  await openTour(page, whereAreWe)
  await expect(page.getByRole('img', { name: 'Exhibits: 9' })).toBeVisible()
  await openTab(page, 'Exhibits')
  await expect(names(page).nth(0)).toHaveText('1.The lens of the Melissa lighthouse')
  await expect(names(page).nth(1)).toHaveText('2.The fog bell')

  await page.getByRole('textbox').fill('THAT')
  // Numbers follow the place among the results, not the place in the tour: the found exhibits
  // become 1 and 2.
  await expect(names(page)).toHaveText(['1.The boat that can see', '2.The compass that pointed to Avra'])
  await press(page, 'The compass that pointed to Avra')
  await expectTitle(page, 'The compass that pointed to Avra')
  await press(page, 'Back')
  // Still two results, so the search outlives a visit to an exhibit.
  await expect(names(page)).toHaveCount(2)
})

test('suggested tours arrive from the location service, and one that is opened is no longer offered', async ({
  page,
  server,
}) => {
  const { events } = server.state.locationService
  await enterMuseum(page, seaRoads, 'visitor')
  await openTab(page, 'Tours')
  await expect(lightbulb(page)).toHaveText('2')

  await lightbulb(page).click()
  await expect(dialog(page).getByRole('heading', { level: 3 })).toHaveText([oneHour, whereAreWe])
  // `card` looks through the whole page, where the list behind the dialog can hold the same tour,
  // so the last match is taken to get the one in the dialog.
  await press(card(page, whereAreWe).last(), 'Information')
  await expect(dialog(page, whereAreWe).getByRole('slider', { name: 'Audio position' })).toBeVisible()
  await press(dialog(page, whereAreWe), 'Close')
  await answer(page, whereAreWe)
  await expectTitle(page, whereAreWe)
  await page.goBack()
  // Two were offered and one has been opened, which leaves one.
  await expect(lightbulb(page)).toHaveText('1')
  // An event may lack an action, hence the optional call. Those that mention a tour must be
  // exactly these three, in this order, all for tour 13.
  await expect
    .poll(() => events.filter(({ action }) => action?.match(/tour/i)))
    .toMatchObject(
      ['Open Suggestion Tour', 'Open tour', 'Close tour'].map(action => ({
        action,
        tour: '13',
        exhibitId: '',
      })),
    )

  await openTour(page, oneHour)
  await press(page, 'Back')
  // The second suggestion has now been opened too, so no number is left and the dialog explains
  // how to receive more.
  await expect(lightbulb(page)).toHaveText('...')
  await lightbulb(page).click()
  await expect(dialog(page, 'Upon completion of tours you will receive')).toBeVisible()
})

test('suggestions that are switched off in the settings are not offered after a restart', async ({
  page,
}) => {
  await beginSignedIn(page, 'visitor')
  await openSettings(page)
  await flip(page, 'View suggestions')
  await expect(dialog(page)).toHaveCount(0)
  // A reload stands for the restart, and the setting has to survive it.
  await page.reload()
  await tapMuseum(page, seaRoads)
  await openTab(page, 'Tours')
  // Waiting for a card first matters: a count of zero lightbulbs would also pass on a page that
  // has not been drawn yet.
  await expect(card(page, oneHour)).toBeVisible()
  await expect(lightbulb(page)).toHaveCount(0)
})

test('a visitor rates a tour, and untouched stars never replace a rating that could not be read', async ({
  page,
  server,
}) => {
  const stars = page.getByRole('slider', { name: 'Rating' })
  await enterMuseum(page, seaRoads, 'visitor')
  await openTour(page, oneHour)
  await press(page, 'Rating 4.6')
  await expect(dialog(page, 'Rate the tour')).toContainText(oneHour)
  // Each key press adds half a star, so seven give 3.5, the value expected further down.
  for (let half = 0; half < 7; half++) await stars.press('ArrowRight')
  await answer(page, 'Yes')
  await expect(page.getByText('Rating is completed')).toBeVisible()

  // One failed read leaves the stars at 0 although 3.5 is stored. Saying Yes without touching them
  // must not save that 0, which the next opening proves by showing 3.5.
  server.state.faults.add({ path: 'tourRatings/getRatingOfUser/*', status: 500, times: 1 })
  await press(page, 'Rating 4.6')
  await expect(stars).toHaveAttribute('aria-valuenow', '0')
  await answer(page, 'Yes')
  await press(page, 'Rating 4.6')
  await expect(stars).toHaveAttribute('aria-valuenow', '3.5')
  await answer(page, 'No')

  await goOffline(page)
  await press(page, 'Rating 4.6')
  await expect(page.getByText(/internet/i)).toBeVisible()
  // Checked after the message has appeared, so it means that the rating dialog was refused and not
  // merely late.
  await expect(dialog(page)).toHaveCount(0)
})

test('a guest is offered the login for suggestions and for rating, and taking it ends the visit', async ({
  page,
  server,
}) => {
  await enterMuseum(page, seaRoads)
  // Waits for the first action to arrive before going on, which gives the full list at the end a
  // known beginning.
  await expect.poll(() => actionsToldTo(server)).toEqual(['Open Museum'])
  await openTab(page, 'Tours')
  await expect(lightbulb(page)).toHaveText('0')
  await lightbulb(page).click()
  await press(dialog(page, 'To receive personalized suggestions'), 'Close')

  await press(page, oneHour)
  await press(page, 'Rating 4.6')
  await press(dialog(page, 'Log-in/register and rate this tour'), 'Login')
  await expect(button(page, 'Enter as a guest')).toBeVisible()
  await expect(page.getByText(oneHour)).toHaveCount(0)
  // Taking the login closes the tour before the museum, and the whole list is compared, so an
  // extra or repeated action would fail.
  await expect
    .poll(() => actionsToldTo(server))
    .toEqual(['Open Museum', 'Open tour', 'Close tour', 'Close Museum'])
})

test('a private account reads its tours without hearts, suggestions, rating or menu', async ({
  page,
  server,
}) => {
  const tour = 'From thread to cloth'
  await beginSignedIn(page, 'member')
  await press(page, 'Ariadne’s Loom')
  await openTab(page, 'Tours')
  await expect(card(page, tour)).toBeVisible()
  // Limited to the main area and checked after the card is visible, so the missing buttons are not
  // just still to come.
  await expect(button(page.getByRole('main'), /Favourite|Suggested/)).toHaveCount(0)

  await press(page, tour)
  await expect(page.getByText('The whole way of a piece of cloth')).toBeVisible()
  await expect(page.getByText('0:00/0:00')).toBeVisible()
  await expect(button(page, 'Rating 0 (0)')).toBeDisabled()
  await expect(button(page, 'Private')).toBeVisible()
  await expect(button(page, 'More')).toHaveCount(0)
  await press(page, 'Back')
  await expect(card(page, tour)).toBeVisible()
  // By now the museum and a tour have been opened and the tour closed again, and none of it may
  // have been told to the location service.
  expect(server.state.locationService.events).toEqual([])
})
