import { setTimeout } from 'node:timers/promises'
import type { Locator, Page } from '@playwright/test'
import { testContent } from '../server/testContent'
import { goOffline } from '../tests/support/connection'
import { answer, button, press } from '../tests/support/page'
import { inBrowser } from './inBrowser'
import { ratio } from './ratio'

const [harbourMuseum] = testContent.museums
const [bell] = harbourMuseum.content!.exhibits

/** A museum whose exhibits, "Painting 1" and so on, each have a place, a room, a photo and a text of some length. */
const museumWith = (count: number) => ({
  ...harbourMuseum,
  id: count,
  name: { en: `Museum of ${count}` },
  languages: harbourMuseum.languages.slice(0, 1),
  photos: [],
  content: {
    floorPlans: [],
    rooms: [{ id: count, name: { en: 'Hall' } }],
    tours: [],
    beacons: [],
    exhibits: Array.from({ length: count }, (_, index) => ({
      id: count * 10 + index,
      code: `A${index}`,
      name: { en: `Painting ${index + 1}` },
      description: {
        3: { en: '<p>The harbour at dawn, seen from the northern wall, in oil on oak.</p>'.repeat(8) },
      },
      // Scattered, so that the order by distance is not the museum's.
      place: { latitude: 47.5 + ((index * 37) % count) / 1e6, longitude: 9.25 },
      floor: 0,
      room: count,
      accuracy: 3,
      photos: [{ ...bell.photos[0], drawing: 'sea-roads' }],
    })),
  },
})

/** The time of the same steps in a downloaded museum of 2,000 exhibits against one of 40, both without a connection. */
export function largeAgainstSmall(timeOfSteps: (page: Page) => Promise<number>) {
  const museums = [museumWith(2000), museumWith(40)]
  return inBrowser({ content: { museums, cityTours: [] } }, async newPhone => {
    const large = await downloadMuseum(await newPhone(), museums[0].name.en)
    const small = await downloadMuseum(await newPhone(), museums[1].name.en)
    return ratio(21, async () => ({ time: await timeOfSteps(large), bare: await timeOfSteps(small) }))
  })
}

async function downloadMuseum(page: Page, name: string) {
  await page.context().setGeolocation({ latitude: 47.5, longitude: 9.25 })
  await page.context().grantPermissions(['geolocation'])
  await press(page, name)
  await button(page, 'Download').click({ timeout: 120_000 })
  await answer(page, 'Yes')
  await button(page, 'Museum data download has been completed').waitFor({ timeout: 600_000 })
  await goOffline(page)
  return page
}

/** Milliseconds from a tap until the first frame that shows what the selector finds has been drawn. */
export async function timeFromTap(target: Locator, selector: string) {
  // What the step before leaves to do is not to be measured.
  await setTimeout(500)
  return target.evaluate(async (element: HTMLElement, wanted) => {
    const start = performance.now()
    element.click()
    while (!document.querySelector(wanted)) await new Promise(requestAnimationFrame)
    await new Promise(resolve => globalThis.setTimeout(resolve))
    return performance.now() - start
  }, selector)
}
