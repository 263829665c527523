import { distance2Points, getRhumbLineBearing } from '../../geometry/distance'
import type { LocationClass, Place } from '../../geometry/position'
import type { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'

/** GPS finds the outdoor exhibits, beacons find all others. */
export type PositionSource = 'gps' | 'beacons'

/** An exhibit with the circle in which a visitor counts as being at it. */
export interface PlacedExhibit extends Place {
  readonly id: string
  readonly floor: number
  /** The radius in metres. */
  readonly accuracy: number
  readonly source: PositionSource
}

/** Exhibits whose place or radius is missing or no number are left out: no position can find them. */
export function placeExhibits(exhibits: readonly StoredExhibitClass[]): PlacedExhibit[] {
  return exhibits.flatMap(({ id, latitude, longitude, floorId: floor, map, accuracy: radius }) => {
    const accuracy = radius.trim() === '' ? Number.NaN : Number(radius)
    if (id === null || latitude === null || longitude === null || floor === null) return []
    if (!Number.isFinite(accuracy)) return []
    const source = map === 'external' ? 'gps' : 'beacons'
    return { id: String(id), latitude, longitude, floor, accuracy, source }
  })
}

type Circle = Omit<LocationClass, 'timestamp'>

/** Whether the exhibit's circle overlaps this one. */
export const reaches = (circle: Circle, placed: PlacedExhibit) =>
  distance2Points(circle, placed) < circle.accuracy + placed.accuracy

/** The ids of the exhibits whose circle overlaps the position's: ordered by the compass if there is a heading, else nearest first. */
export function intersectPosition2Exhibits(
  exhibits: readonly PlacedExhibit[],
  position: Circle,
  source: PositionSource,
  heading: number | null,
): string[] {
  const distance = (place: Place) => distance2Points(position, place)
  const inRange = exhibits
    .filter(placed => placed.source === source && placed.floor === position.floor)
    .filter(placed => reaches(position, placed))
  const sorted = heading === null ? sortBy(inRange, distance) : sortByCompass(inRange, heading)
  return sorted.map(({ id }) => id)
}

/**
 * First the exhibit that lies, seen from the middle of them all, where the phone points. The difference does not
 * wrap around north: 350 and 10 are 340 degrees apart.
 */
function sortByCompass(exhibits: PlacedExhibit[], heading: number) {
  const average = (coordinate: keyof Place) =>
    exhibits.reduce((sum, placed) => sum + placed[coordinate], 0) / exhibits.length
  const centre = { latitude: average('latitude'), longitude: average('longitude') }
  return sortBy(exhibits, place => Math.abs(heading - getRhumbLineBearing(centre, place)))
}

const sortBy = (exhibits: PlacedExhibit[], key: (place: Place) => number) =>
  exhibits.sort((a, b) => key(a) - key(b))
