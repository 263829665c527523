import { expect, type Page } from '@playwright/test'
import { answer, backTo, dialog, press, title } from './page'

export const freeTour = 'Free navigation'

/** From the button that starts the first walk on a device, through the guide and the countdown, to the map. */
export async function startFirstWalk(page: Page, startButton = 'Free tour') {
  await press(page, startButton)
  await press(page, 'Skip')
  await expect(dialog(page, 'Waiting for the first exhibits.')).toBeVisible()
  await answer(page, 'Ok')
}

/** Moves the time on in steps, so that the database answers in between, until the page of this title has opened. */
export function walkUntil(page: Page, name: string) {
  const shown = async () => {
    await page.clock.runFor(2000)
    return title(page).allTextContents()
  }
  return expect.poll(shown, { intervals: [50], timeout: 40_000 }).toEqual([name])
}

/** Goes back from what the walk has opened. */
export const backToMap = (page: Page, name = freeTour) => backTo(page, name)
