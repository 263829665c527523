import type { ListedExhibit } from '../models/exhibits/ListedExhibit'
import { nearestFirst } from './nearestFirst'
import type { UserPosition } from './position'

/** Where an exhibit stands; null when a part of its position is absent or no number. */
export function positionOf(exhibit: ListedExhibit): UserPosition | null {
  const latitude = Number.parseFloat(exhibit.latitude)
  const longitude = Number.parseFloat(exhibit.longitude)
  const { accuracy, floorId: floor } = exhibit
  if (Number.isNaN(latitude + longitude) || accuracy === 'null' || floor === null) return null
  return { latitude, longitude, floor }
}

/**
 * The exhibits of the visitor's floor, the nearest first; then those of other floors; then those without a position.
 * The last two groups keep their order, and so does the first while nobody knows where the visitor is.
 */
export function sortByDistance(exhibits: readonly ListedExhibit[], visitor: UserPosition | null) {
  const placed = exhibits.filter(exhibit => positionOf(exhibit))
  const isOnThisFloor = (exhibit: ListedExhibit) => exhibit.floorId === visitor?.floor
  return [
    ...nearestFirst(placed.filter(isOnThisFloor), visitor, positionOf).map(({ item }) => item),
    ...placed.filter(exhibit => !isOnThisFloor(exhibit)),
    ...exhibits.filter(exhibit => !positionOf(exhibit)),
  ]
}
