import { calculateDistance } from './distance'
import type { Place } from './position'

/**
 * The items with their distances from the visitor, the nearest first. Those without a place come last, in their given
 * order; without a visitor no distance is known and the order stays.
 */
export function nearestFirst<Item>(
  items: readonly Item[],
  visitor: Place | null,
  placeOf: (item: Item) => Place | null,
): { item: Item; metres: number | null }[] {
  return items
    .map(item => {
      const place = visitor && placeOf(item)
      return { item, metres: visitor && place && calculateDistance(visitor, place) }
    })
    .sort((one, other) => (one.metres ?? Number.MAX_VALUE) - (other.metres ?? Number.MAX_VALUE))
}
