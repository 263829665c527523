/*
 * Browser tests of entering a museum that carry their own helpers. `arrive` goes through the first
 * start and the login up to the museums home, `tap` searches for a museum and presses it, `inside`
 * waits for its heading, and `leave` confirms the way out. Since `tap` needs the search field of
 * the home, a test has to leave one museum before it taps again.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/app'

/** A visitor of this age category stands in the museums home. */
async function arrive(page: Page, ageCategory = 'General (Adults)') {
  await page.goto('/')
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Skip' }).click()
  await page.getByRole('textbox', { name: 'Email' }).fill('visitor@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill('visitor')
  // Focus is still in the password field, so Enter submits the login. The question about the age
  // category comes after it.
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: ageCategory }).click()
  await expect(home(page)).toBeVisible()
}

/**
 * Without `exact`, a name matches as a part of a longer one, so other headings containing the word
 * would do as well. `arrive` may use this constant from above because it runs only once a test has
 * started.
 */
const home = (page: Page) => page.getByRole('heading', { name: 'Museums', exact: true })

async function tap(page: Page, museum: string) {
  // Filling replaces the earlier text, so a search left from a previous tap does no harm.
  await page.getByRole('textbox').fill(museum)
  await page.getByRole('button', { name: museum }).first().click()
}

/** Waits until the visitor stands in the museum. */
const inside = (page: Page, museum: string) =>
  expect(page.getByRole('heading', { name: museum, level: 1 })).toBeVisible()

async function leave(page: Page) {
  await page.getByRole('button', { name: 'Back' }).click()
  // Back alone only raises a question, and the visit ends with Yes.
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click()
  await expect(home(page)).toBeVisible()
}

const seaRoads = 'Museum of the Sea Roads'

test('a museum is loaded once, and then opens without a connection too', async ({ page, context }) => {
  await arrive(page)
  // This cuts off the whole browser context, the app's page included, before anything of the
  // museum has been loaded.
  await context.setOffline(true)
  await tap(page, seaRoads)
  const notice = page.getByRole('dialog', { name: 'Internet connection is required for the first entrance' })
  await notice.getByRole('button', { name: 'Ok' }).click()

  await context.setOffline(false)
  await tap(page, seaRoads)
  await inside(page, seaRoads)
  await leave(page)
  await context.setOffline(true)
  await tap(page, seaRoads)
  await inside(page, seaRoads)
})

test('a visitor whose language is missing chooses one of the museum', async ({ page }) => {
  const houseOfHours = 'Το Σπίτι των Ωρών'
  await arrive(page)
  await tap(page, houseOfHours)
  const languages = page.getByRole('dialog', { name: houseOfHours })
  await languages.getByRole('button', { name: 'Cancel' }).click()
  await expect(languages).toBeHidden()

  await tap(page, houseOfHours)
  // Continuing without a choice leaves the dialog open with a message, so the language can be
  // picked in the same dialog.
  await languages.getByRole('button', { name: 'CONTINUE' }).click()
  await expect(page.getByText('You must select a language to continue')).toBeVisible()
  await languages.getByRole('button', { name: 'Deutsch' }).click()
  await languages.getByRole('button', { name: 'CONTINUE' }).click()
  await inside(page, houseOfHours)
  await leave(page)
})

test('a visitor whose age category is missing gets the nearest one', async ({ page }) => {
  await arrive(page, 'High school')
  await tap(page, 'Museum of Knots and Ropes')
  // The visitor arrived as High school, and the message names the category used in its place.
  await expect(page.getByText('Entered as General (Adults)')).toBeVisible()
  await inside(page, 'Museum of Knots and Ropes')
})

test('new data is offered until the visitor takes it', async ({ page, server }) => {
  const question = page.getByRole('dialog', { name: 'There is new museum data' })
  const syncs = () => server.state.requests.filter(({ path }) => path.startsWith('checkDates/')).length
  await arrive(page)
  await tap(page, seaRoads)
  await inside(page, seaRoads)
  await leave(page)
  // Sent past the app, straight to the server, so what the device holds is now older than the
  // server's data.
  await page.request.post('/control/content/renameExhibit', { data: { exhibit: 201, name: 'New name' } })

  await tap(page, seaRoads)
  await expect(question).toBeVisible()
  await page.keyboard.press('Escape')
  // The check behind the question has been counted already, so any rise after No would be a new
  // request.
  const before = syncs()
  await question.getByRole('button', { name: 'No' }).click()
  await inside(page, seaRoads)
  expect(syncs()).toBe(before)
  await leave(page)

  // No has only put the matter off: the same question comes at the next entry, and this time Yes
  // takes the data.
  await tap(page, seaRoads)
  await question.getByRole('button', { name: 'Yes' }).click()
  await inside(page, seaRoads)
  await leave(page)

  await tap(page, seaRoads)
  await inside(page, seaRoads)
})

test('a museum that can not be had leads back to the museums, and opens when it can', async ({
  page,
  server,
}) => {
  await arrive(page)
  // Only one request fails, so trying again without any other change succeeds.
  server.state.faults.add({ path: 'beacons/*', status: 500, times: 1 })
  await tap(page, seaRoads)
  await expect(page.getByText('Failed to load museum data')).toBeVisible()
  await expect(home(page)).toBeVisible()
  await tap(page, seaRoads)
  await inside(page, seaRoads)
  await leave(page)

  await page.request.post('/control/content/makeMuseumPrivate', { data: { museum: 1 } })
  await tap(page, seaRoads)
  await expect(page.getByText('Museum is not available')).toBeVisible()
  await expect(home(page)).toBeVisible()
})
