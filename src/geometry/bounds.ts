import type { Place } from './position'
import { within } from './within'

/** The zoom limits of every tile map. */
export const minZoom = 1
export const maxZoom = 18.49

export type Bounds = readonly [southWest: Place, northEast: Place]

/** The smallest box of latitudes and longitudes that holds both places. */
export function getBounds(a: Place, b: Place): Bounds {
  const corner = (pick: (a: number, b: number) => number) => ({
    latitude: pick(a.latitude, b.latitude),
    longitude: pick(a.longitude, b.longitude),
  })
  return [corner(Math.min), corner(Math.max)]
}

/** The zoom at which the longer side of the box, in degrees, takes about 120 pixels of a tile map. */
export function getZoom([a, b]: Bounds): number {
  const span = Math.max(Math.abs(b.latitude - a.latitude), Math.abs(b.longitude - a.longitude))
  return within([minZoom, maxZoom], Math.log2(337.5 / span) - 1)
}
