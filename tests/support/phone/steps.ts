import { expect, type Page } from '@playwright/test'
import { walkFirstStart } from '../begin'
import { tapMuseum } from '../enterMuseum'
import { expectTitle, heading, museumsHome, press } from '../page'
import { seaRoads } from '../sample'
import { placeAt, siteNamed } from '../visitor'
import { backToMap, startFirstWalk, walkUntil } from '../walk'
import type { PlayedPhone } from './PlayedPhone'

const museum = siteNamed(seaRoads)

/** From the first start to the museums home, as a guest who stands in front of the large sample museum. */
export async function beginAsGuest(page: Page, { sensors }: PlayedPhone) {
  sensors.beacons = museum.beacons
  sensors.place = museum.entrance
  await walkFirstStart(page)
  await press(page, 'Enter as a guest')
  await expect(page.getByText('Guest is not subject')).toBeVisible()
  await page.clock.fastForward(5_500)
  await press(page, 'General (Adults)')
  await expect(museumsHome(page)).toBeVisible()
}

export async function enterSeaRoads(page: Page) {
  await tapMuseum(page, seaRoads)
  await expectTitle(page, seaRoads)
}

/** Starts the free tour from the tours tab, and walks to the first beacon. Ends on the floor plan, facing north. */
export async function walkToFirstBeacon(page: Page, { sensors }: PlayedPhone) {
  await startFirstWalk(page)
  sensors.place = { ...placeAt(museum, 'fog bell'), heading: 0 }
  await walkUntil(page, 'Nearest exhibits', () => sensors.report())
  await backToMap(page)
  await expect(heading(page, 'Ground floor')).toBeVisible()
}

/** Answers how to count the steps that the walk has moved the visitor north from now on. */
export function countStepsNorth(phone: PlayedPhone) {
  const degreesPerStep = 0.75 / 111_127
  const start = Number(phone.stored('lat'))
  return () => Math.round((Number(phone.stored('lat')) - start) / degreesPerStep)
}
