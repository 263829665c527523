import { calculateDistance } from '../../geometry/distance'

interface Place {
  latitude: number
  longitude: number
}

/** How far "within reach" goes in each kind of list, and when the visitor's position counts as known. */
const lists = {
  exhibits: { near: 5, isKnown: ({ latitude, longitude }: Place) => latitude !== 0 && longitude !== 0 },
  stops: { near: 5, isKnown: ({ latitude }: Place) => latitude !== 0 },
  museums: { near: 50, isKnown: ({ latitude, longitude }: Place) => latitude !== 0 || longitude !== 0 },
}

/**
 * How far something is from the visitor: " <5m", " 120m", " 1.2km"; " " when either place is not known. The
 * coordinates are those of a record, where a missing one is the text "null".
 */
export function getDistanceDescFromBuild(
  latitude: string | null,
  longitude: string | null,
  visitor: Place,
  list: keyof typeof lists,
): string {
  const { near, isKnown } = lists[list]
  const place = [latitude, longitude].map(text => Number.parseFloat(text ?? ''))
  if (place.some(Number.isNaN) || !isKnown(visitor)) return ' '
  const distance = calculateDistance(visitor.latitude, visitor.longitude, place[0], place[1])
  if (distance >= 1000) return ` ${(distance / 1000).toFixed(1)}km`
  return distance <= near ? ` <${near}m` : ` ${distance.toFixed(0)}m`
}
