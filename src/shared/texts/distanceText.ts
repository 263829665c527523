import { calculateDistance } from '../../geometry/distance'
import { placeOf } from '../../geometry/placeOf'
import type { Place } from '../../geometry/position'

/** How many metres "within reach" is in each kind of list. */
const reach = { exhibits: 5, museums: 50 }

/**
 * How far something is from the visitor: " <5m", " 120m", " 1.2km"; " " when either place is not known. The
 * coordinates are those of a record, where a missing one is the text "null".
 */
export function getDistanceDescFromBuild(
  latitude: string | null,
  longitude: string | null,
  visitor: Place | null,
  list: keyof typeof reach,
): string {
  const place = placeOf({ latitude, longitude })
  return place && visitor ? distanceText(calculateDistance(visitor, place), list) : ' '
}

/** The same text for a known distance. `about` stands before a rounded figure. */
export function distanceText(metres: number, list: keyof typeof reach, about = ''): string {
  if (metres <= reach[list]) return ` <${reach[list]}m`
  return metres >= 1000 ? `${about} ${(metres / 1000).toFixed(1)}km` : `${about} ${metres.toFixed(0)}m`
}
