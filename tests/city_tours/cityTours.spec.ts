/*
 * Checks the home of the city tours: which tours it lists, how its filters and search narrow them,
 * and what lies between a tap on a tour and its opening. Several tests plant a fault or changed
 * content in the test server first, and then expect a message, a retry or a way back. Such changes
 * are made before the step that loads the data, because a list that has already arrived would not
 * show them. Shared helpers choose a country or city and tap a tour, so the tests read as a
 * visitor's steps.
 */
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import {
  beginInCityTours,
  chooseCityTours,
  cityToursHome,
  openCityTours,
  quayTour,
  tapCityTour,
} from '../support/cityTours'
import { goOffline, goOnline } from '../support/connection'
import { answer, button, dialog, expectTitle, museumsHome, press, rowNames } from '../support/page'
import { arriveAt } from '../support/visitor'

const genoaTour = 'Genoa, from the sea to the roofs'

test('the nearby tours come first, then those of a country and a city', async ({ page }) => {
  await beginSignedIn(page)
  // The position is set before the home opens, so that it starts with the tours nearby.
  await arriveAt(page, quayTour)
  await openCityTours(page)
  await expect(rowNames(page)).toHaveText([quayTour])
  // A digit followed by "m" shows that the distance is given in metres.
  await expect(page.getByRole('listitem')).toContainText(/\dm/)

  await press(page, 'This city tour uses your selected language')
  await press(dialog(page), 'Ok')
  await press(page, 'Information')
  await page.getByText('Three kilometres, eight stops').click()
  // The search stays within the chosen list: "roofs" is in the name of the Genoa tour, which is
  // not among the nearby ones.
  await page.getByRole('textbox').fill('roofs')
  await expect(page.getByText('Nothing found')).toBeVisible()

  await chooseCityTours(page, 'Italy', 'Genoa')
  await expect(rowNames(page)).toHaveText([genoaTour])
  await chooseCityTours(page, 'Closer')
  await tapCityTour(page, quayTour)
  await expectTitle(page, quayTour)
})

test('a tour with sub-tours offers them, each with its heart', async ({ page, server }) => {
  // The first request for sub-tours gets an empty list, and later ones the real list. That is why
  // "Down by the port" can be tapped after "Try again".
  server.state.faults.add({ path: 'tour/getAllChildToursByParentIdForMobile/*', body: '[]', times: 1 })
  await beginInCityTours(page)
  await expect(page.getByText('Turn on GPS to discover the routes near you')).toBeVisible()
  await chooseCityTours(page, 'Italy')
  await tapCityTour(page, genoaTour)
  const sheet = dialog(page, 'Main city tour - Sub-tours')
  // The main tour is offered even while the list of sub-tours is empty.
  await expect(button(sheet, genoaTour)).toBeVisible()
  await press(sheet, 'Try again')
  const heart = button(sheet, 'Favourite').first()
  await heart.click()
  await expect(heart).toHaveAttribute('aria-pressed', 'true')
  await tapCityTour(page, 'Down by the port')
  await expectTitle(page, 'Down by the port')
})

test('a tour that lacks the language and the age category opens in a chosen and the nearest one', async ({
  page,
  server,
}) => {
  // Leaves the tour with German and French. The home then lists it under its German title, which
  // is the name to tap.
  server.state.changeContent(({ cityTours }) => {
    cityTours[0].languages = ['de', 'fr']
  })
  const german = 'Vom Kai in die Oberstadt'
  await beginSignedIn(page, 'guest', 'High school')
  await openCityTours(page)
  await chooseCityTours(page, 'Greece')
  await tapCityTour(page, german)
  // Cancelling opens nothing and stores no choice: the next tap asks for the language again.
  await press(dialog(page, german), 'Cancel')

  await tapCityTour(page, german)
  await press(dialog(page, german), 'Français')
  await press(dialog(page, german), 'CONTINUE')
  // The account was begun as "High school". The tour has nothing for that category, so it opens in
  // the nearest one, and the visitor is told.
  await expect(page.getByText('Logged in as General (Adults)')).toBeVisible()
  await expectTitle(page, 'Du quai à la ville haute')
})

test('the list follows the connection, and a failed download leads back to it', async ({ page, server }) => {
  await beginInCityTours(page)
  await expect(page.getByText('Turn on GPS')).toBeVisible()
  await goOffline(page)
  await chooseCityTours(page, 'Greece')
  await expect(page.getByText('No internet connection')).toBeVisible()
  // No filter is chosen again after this: the list has to fill by itself for the tap below to find
  // the tour.
  await goOnline(page)

  // Unlike the faults that carry "times: 1", this one is not limited to a single request, so a
  // repeated attempt does not get past it.
  server.state.faults.add({ path: 'checkDates/checkSyncForCityTours/*', status: 500 })
  await tapCityTour(page, quayTour)
  await expect(page.getByText('Failed to load tour data')).toBeVisible()
  await expect(cityToursHome(page)).toBeVisible()
})

test('a private account finds its own tours, without filters and hearts', async ({ page }) => {
  const chaniaTour = 'A thread through Chania'
  await beginInCityTours(page, 'member')
  await expect(rowNames(page)).toHaveText([chaniaTour])
  // One pattern covers both buttons. It is checked after the list has appeared, since a count of
  // zero would also hold on a page that is still loading.
  await expect(button(page, /Filters|Favourite/)).toHaveCount(0)
  await tapCityTour(page, chaniaTour)
  await expectTitle(page, chaniaTour)
})

test('countries that failed to load are asked for again when the filters open', async ({ page, server }) => {
  // The failure is used up when the home opens. Choosing Italy then works only if opening the
  // filters asks for the countries again.
  server.state.faults.add({ path: 'tour/getAllCityToursCountries', status: 500, times: 1 })
  await beginInCityTours(page)
  await expect(page.getByText('Oops')).toBeVisible()
  await chooseCityTours(page, 'Italy')
  await expect(rowNames(page)).toHaveText([genoaTour])
})

test('each empty home leads to the other one', async ({ page, server }) => {
  // Both lists are emptied, so each home has nothing to show but the way to the other one. The
  // second path is the one for the tours of a private account, as which the test signs in.
  server.state.faults.add({ path: 'museum/getAll*', body: '[]' })
  server.state.faults.add({ path: 'tour/getAllPrivateToursOfCityTours/*', body: '{"TourDescriptions":[]}' })
  await beginSignedIn(page, 'member')
  await press(page, 'Explore city tours')
  await expect(page.getByText('There are no registered routes')).toBeVisible()
  await press(page, 'Explore museums')
  await expect(museumsHome(page)).toBeVisible()
})

test('the settings and the stored data lead back to the city tours', async ({ page }) => {
  await beginInCityTours(page)
  // Both pages can be reached from either home, so "Back" has to remember that the visitor came
  // from the city tours.
  for (const entry of ['Settings', 'Data management']) {
    await press(page, 'Menu')
    await press(page, entry)
    await press(page, 'Back')
    await expect(cityToursHome(page)).toBeVisible()
  }
  await press(page, 'Menu')
  await press(page, 'Data management')
  await press(page, 'Explore museums')
  await expect(museumsHome(page)).toBeVisible()
})

test('a stop that a code has found leads into one of its tours', async ({ page }) => {
  await beginInCityTours(page)
  await press(page, 'Find an exhibit by its code')
  await press(page, 'Keyboard')
  await page.getByRole('textbox', { name: 'Exhibit ID' }).fill('102201')
  await answer(page, 'Submit')
  // The code finds a stop outside any open tour, so the visitor chooses one of the tours it
  // belongs to and confirms before that tour opens.
  await press(page, 'Routes in which the exhibit belongs')
  await press(page, 'Down by the port')
  await press(dialog(page, 'Do you want to visit this route: Down by the port?'), 'Yes')
  await expectTitle(page, 'Down by the port')
})
