import { calculateDistance } from '../../geometry/distance'
import type { Place } from '../../geometry/position'

/** How many metres "within reach" is in each kind of list. */
const reach = { exhibits: 5, stops: 5, museums: 50 }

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
  const near = reach[list]
  const place = [latitude, longitude].map(text => Number.parseFloat(text ?? ''))
  if (place.some(Number.isNaN) || !visitor) return ' '
  const distance = calculateDistance(visitor.latitude, visitor.longitude, place[0], place[1])
  if (distance >= 1000) return ` ${(distance / 1000).toFixed(1)}km`
  return distance <= near ? ` <${near}m` : ` ${distance.toFixed(0)}m`
}
