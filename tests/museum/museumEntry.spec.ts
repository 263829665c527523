/*
 * Browser tests of entering a museum: the first load, reopening offline, the choice of language,
 * the replacement of an age category, new data, and loads that fail. Each test signs in, taps a
 * museum and waits for its title, and leaves again before it taps the next time. Server trouble is
 * set up through `server.state.faults`, and changes of content through requests to
 * `/control/content/`.
 */
import { expect, test } from '../support/app'
import { beginSignedIn } from '../support/begin'
import { goOffline, goOnline } from '../support/connection'
import { leaveMuseum, tapMuseum } from '../support/enterMuseum'
import { expectTitle, museumsHome, press } from '../support/page'
import { seaRoads } from '../support/sample'

const houseOfHours = 'Το Σπίτι των Ωρών'

test('a museum is loaded once, and then opens without a connection too', async ({ page }) => {
  await beginSignedIn(page, 'visitor')
  await goOffline(page)
  // Nothing of this museum has been loaded at this point, so the notice must come instead of the
  // museum.
  await tapMuseum(page, seaRoads)
  const notice = page.getByRole('dialog', { name: 'Internet connection is required for the first entrance' })
  await press(notice, 'Ok')

  await goOnline(page)
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await leaveMuseum(page)
  // The connection goes only after a complete visit, so this second entry can rest only on what
  // the first one left on the device.
  await goOffline(page)
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
})

test('a visitor whose language is missing chooses one of the museum', async ({ page }) => {
  await beginSignedIn(page, 'visitor')
  await tapMuseum(page, houseOfHours)
  // A locator is looked up anew at each use, so this one also finds the dialog that the second tap
  // opens.
  const languages = page.getByRole('dialog', { name: houseOfHours })
  await press(languages, 'Cancel')
  await expect(languages).toBeHidden()

  await tapMuseum(page, houseOfHours)
  await press(languages, 'CONTINUE')
  await expect(page.getByText('You must select a language to continue')).toBeVisible()
  await press(languages, 'Deutsch')
  await press(languages, 'CONTINUE')
  await expectTitle(page, houseOfHours)
  await leaveMuseum(page)
})

test('a visitor whose age category is missing gets the nearest one', async ({ page }) => {
  await beginSignedIn(page, 'visitor', 'High school')
  await tapMuseum(page, 'Museum of Knots and Ropes')
  await expect(page.getByText('Entered as General (Adults)')).toBeVisible()
  await expectTitle(page, 'Museum of Knots and Ropes')
})

test('new data is offered until the visitor takes it', async ({ page, server }) => {
  const question = page.getByRole('dialog', { name: 'There is new museum data' })
  // A function rather than a number, so that the requests can be counted at two moments and
  // compared.
  const syncs = () => server.state.requests.filter(({ path }) => path.startsWith('checkDates/')).length
  await beginSignedIn(page, 'visitor')
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await leaveMuseum(page)
  await page.request.post('/control/content/renameExhibit', { data: { exhibit: 201, name: 'New name' } })

  await tapMuseum(page, seaRoads)
  await expect(question).toBeVisible()
  // Escape must not dismiss the question, or the press on No would find no dialog.
  await page.keyboard.press('Escape')
  // Counted after the question has appeared, so the check that raised it is already included. An
  // equal count later means that No opened the museum without another check.
  const before = syncs()
  await press(question, 'No')
  await expectTitle(page, seaRoads)
  expect(syncs()).toBe(before)
  await leaveMuseum(page)

  await tapMuseum(page, seaRoads)
  await press(question, 'Yes')
  await expectTitle(page, seaRoads)
  await leaveMuseum(page)

  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
})

test('a museum that can not be had leads back to the museums, and opens when it can', async ({
  page,
  server,
}) => {
  await beginSignedIn(page, 'visitor')
  // The fault is spent after one request, which is why the second tap gets in.
  server.state.faults.add({ path: 'beacons/*', status: 500, times: 1 })
  await tapMuseum(page, seaRoads)
  await expect(page.getByText('Failed to load museum data')).toBeVisible()
  await expect(museumsHome(page)).toBeVisible()
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await leaveMuseum(page)

  // The museum has been loaded by now, yet becoming private must still keep the visitor out.
  await page.request.post('/control/content/makeMuseumPrivate', { data: { museum: 1 } })
  await tapMuseum(page, seaRoads)
  await expect(page.getByText('Museum is not available')).toBeVisible()
  await expect(museumsHome(page)).toBeVisible()
})

test('a museum on the device opens in its stored language when the server is slow and then fails', async ({
  page,
  server,
}) => {
  await beginSignedIn(page, 'visitor')
  const languages = page.getByRole('dialog', { name: houseOfHours })
  const chooseGerman = async () => {
    await press(languages, 'Deutsch')
    await press(languages, 'CONTINUE')
    await expectTitle(page, houseOfHours)
  }
  await tapMuseum(page, houseOfHours)
  await chooseGerman()
  await leaveMuseum(page)

  // The first fault holds its answer for 1.5 seconds, long enough to see the progress bar, and the
  // second has no limit, so later checks fail too.
  server.state.faults.add({ path: 'checkDates/*', waitMs: 1500, status: 401, times: 1 })
  server.state.faults.add({ path: 'checkDates/*', status: 401 })
  await tapMuseum(page, houseOfHours)
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  // An array checks the number and order of the buttons as well, so German is the only language on
  // offer.
  await expect(languages.getByRole('button')).toHaveText(['DE', 'CONTINUE', 'Cancel'])
  await chooseGerman()
})
