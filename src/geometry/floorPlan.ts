import type { RotatedImages } from '../models/museums/RotatedImages'
import { calculateBearing } from './distance'
import { placeOf } from './placeOf'
import type { Place } from './position'

/** Where the corners of a floor plan's picture lie on the ground. */
export interface Corners {
  topRight: Place
  topLeft: Place
  bottomLeft: Place
  bottomRight: Place
}

/** Where an exhibit stands. One without a floor lies on no plan. */
export interface ExhibitPosition extends Place {
  readonly floor: number | null
}

/** Null for a plan that nothing can be projected onto: a corner is unreadable, or two of them coincide. */
export function cornersOf(plan: RotatedImages): Corners | null {
  const topRight = placeOf({ latitude: plan.TRlat, longitude: plan.TRlon })
  const topLeft = placeOf({ latitude: plan.TLlat, longitude: plan.TLlon })
  const bottomLeft = placeOf({ latitude: plan.BLlat, longitude: plan.BLlon })
  const bottomRight = placeOf({ latitude: plan.BRlat, longitude: plan.BRlon })
  if (!topRight || !topLeft || !bottomLeft || !bottomRight) return null
  const ring = [topRight, topLeft, bottomLeft, bottomRight]
  const distinct = new Set(ring.map(({ latitude, longitude }) => `${latitude} ${longitude}`))
  return distinct.size === ring.length ? { topRight, topLeft, bottomLeft, bottomRight } : null
}

/** Whether a place lies within the corners, by the even-odd rule: a ray to the north crosses an odd number of edges. */
export function isLatLngInZone(corners: Corners, { latitude, longitude }: Place): boolean {
  const ring = [corners.topRight, corners.topLeft, corners.bottomLeft, corners.bottomRight]
  const crossed = ring.filter((to, index) => {
    const from = ring.at(index - 1)!
    if (to.longitude > longitude === from.longitude > longitude) return false
    const rise =
      ((from.latitude - to.latitude) * (longitude - to.longitude)) / (from.longitude - to.longitude)
    return latitude < rise + to.latitude
  })
  return crossed.length % 2 === 1
}

export const isPlanOfFloor = (plan: RotatedImages, floor?: number | null) =>
  Number.parseFloat(plan.floor) === floor

/** The first plan that is drawn for the exhibit's floor and holds its place. Unreadable plans are skipped. */
export function chooseAppropriateMap(
  plans: readonly RotatedImages[],
  position: ExhibitPosition,
): RotatedImages | null {
  const holdsIt = (plan: RotatedImages) => {
    const corners = cornersOf(plan)
    return isPlanOfFloor(plan, position.floor) && corners !== null && isLatLngInZone(corners, position)
  }
  return plans.find(holdsIt) ?? null
}

/** The direction in which the plan's top points, in degrees clockwise from north. */
export const planBearing = ({ bottomRight, bottomLeft }: Corners) => calculateBearing(bottomRight, bottomLeft)
