import type { Page } from '@playwright/test'
import { routeThrough, type Site, sitesOf } from '../../desk/sites'
import { sampleContent } from '../../server/content/index.ts'
import type { LocationClass } from '../../src/geometry/position'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import type { Server } from './app'

declare const phone: SteerablePhone
declare const getUserPos: () => LocationClass | null

const sites = sitesOf(sampleContent)

/** A sample museum or city tour, by any part of its English name. */
export const siteNamed = (name: string) => named(sites, name)

/** Where the visitor stands at an exhibit, which any part of its English name finds. */
export const placeAt = (site: Site, exhibit: string) => named(site.stops, exhibit).place

function named<Thing extends { name: string }>(things: Thing[], name: string) {
  const thing = things.find(thing => thing.name.includes(name))
  if (!thing)
    throw new Error(`Nothing is called "${name}": choose from ${things.map(({ name }) => name).join(', ')}`)
  return thing
}

/** Hangs the amphora's beacon right at it, so that a visitor who stands there is shown on its place. */
export function hangBeaconAtAmphora({ state }: Server) {
  const rows = (table: 'Exhibits' | 'Beacons') => state.content.all(table).map(({ values }) => values)
  const { beaconId, latitude, longitude } = rows('Exhibits')[2]
  Object.assign(rows('Beacons').find(({ id }) => id === beaconId)!, { latitude, longitude })
}

/**
 * Puts the visitor in front of a sample museum or at the start of a city tour, with Bluetooth and location on. Call
 * it before the app enters there: positioning asks for the location permission only when it starts.
 *
 * The stand-in's sensors run on the page's timers, with the same noise each time. Move the time with
 * `page.clock.runFor`: `fastForward` would skip their signals.
 */
export async function arriveAt(page: Page, siteName: string) {
  const site = siteNamed(siteName)
  await page.evaluate(({ beacons, entrance }) => {
    phone.placeBeacons(beacons)
    phone.switchBluetooth(true)
    phone.switchLocation(true)
    phone.answer('location', 'granted')
    phone.stand(entrance)
  }, site)

  return {
    /** Where the app's positioning has the visitor. */
    found: () => page.evaluate(() => getUserPos()),

    standAt: (exhibit: string) => page.evaluate(place => phone.stand(place), placeAt(site, exhibit)),

    /** Sets off from the entrance to these exhibits, one after the other. */
    walkTo(...exhibits: string[]) {
      const stops = exhibits.map(name => named(site.stops, name))
      return page.evaluate(route => phone.walk(route), routeThrough({ ...site, stops }))
    },
  }
}
