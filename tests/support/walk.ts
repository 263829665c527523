import { expect, type Page } from '@playwright/test'
import { type Account, beginSignedIn } from './begin'
import { tapMuseum } from './enterMuseum'
import { answer, backTo, dialog, expectTitle, openTab, press, title } from './page'
import { seaRoads } from './sample'
import { arriveAt } from './visitor'

export const freeTour = 'Free navigation'

/** Begins a journey with the visitor in front of the large sample museum, and the app on its tours. */
export async function arriveAtTours(page: Page, account: Account = 'visitor') {
  await page.clock.install()
  await beginSignedIn(page, account)
  const visitor = await arriveAt(page, seaRoads)
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
  await openTab(page, 'Tours')
  return visitor
}

/** From the button that starts the first walk on a device, through the guide and the countdown, to the map. */
export async function startFirstWalk(page: Page, startButton = 'Free tour') {
  await press(page, startButton)
  await press(page, 'Skip')
  await expect(dialog(page, 'Waiting for the first exhibits.')).toBeVisible()
  await answer(page, 'Ok')
}

/**
 * Moves the time on in steps, so that the database answers in between, until the page of this title has opened.
 * `sense` sends the signals of sensors that don't run on the page's clock.
 */
export function walkUntil(page: Page, name: string, sense = async () => {}) {
  const shown = async () => {
    await sense()
    await page.clock.runFor(2000)
    return title(page).allTextContents()
  }
  return expect.poll(shown, { intervals: [50], timeout: 40_000 }).toEqual([name])
}

/** Goes back from what the walk has opened. */
export const backToMap = (page: Page, name = freeTour) => backTo(page, name)
