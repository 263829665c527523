import { expect, type Page } from '@playwright/test'
import { walkFirstStart } from '../begin'
import { tapMuseum } from '../enterMuseum'
import { expectTitle, museumsHome, press } from '../page'
import { seaRoads } from '../sample'
import { placeAt, siteNamed } from '../visitor'
import { walkUntil } from '../walk'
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

/** On a walk, goes to the museum's first beacon, which lists two exhibits. */
export async function walkToFirstBeacon(page: Page, { sensors }: PlayedPhone) {
  sensors.place = { ...placeAt(museum, 'fog bell'), heading: 0 }
  await walkUntil(page, 'Nearest exhibits', () => sensors.report())
}

/** Answers how to count the steps that the walk has moved the visitor north from now on. */
export function countStepsNorth(phone: PlayedPhone) {
  const degreesPerStep = 0.75 / 111_127
  const start = Number(phone.stored('lat'))
  return () => Math.round((Number(phone.stored('lat')) - start) / degreesPerStep)
}
