import { calculateDistance } from './distance'
import { type Corners, isLatLngInZone } from './floorPlan'
import type { Place } from './position'

export interface Size {
  width: number
  height: number
}

/** Pixels from the top left corner of the box that shows a plan, before any zooming. */
export interface PlanPoint {
  x: number
  y: number
}

/** The part of the box that a plan's picture covers. */
export type PictureArea = PlanPoint & Size

/** Markers whose points are at most this many pixels apart count as one heap. */
const overlapDistance = 7

/** Makes the picture as large as the box allows, and centres it. */
export function fitPicture(picture: Size, box: Size): PictureArea {
  const scale = Math.min(box.width / picture.width, box.height / picture.height)
  const width = picture.width * scale
  const height = picture.height * scale
  return { x: (box.width - width) / 2, y: (box.height - height) / 2, width, height }
}

/** Where a place is on the drawn plan. A place off the plan lies outside the picture. */
export function calculateXYonImage(corners: Corners, place: Place, area: PictureArea): PlanPoint {
  return {
    x: area.x + fractionAlong(corners.topLeft, corners.topRight, place) * area.width,
    y: area.y + fractionAlong(corners.topLeft, corners.bottomLeft, place) * area.height,
  }
}

/** Where the visitor is on the drawn plan; null without a position, and off the plan. */
export function calculateUsersXYonImage(corners: Corners, visitor: Place | null, area: PictureArea) {
  return visitor && isLatLngInZone(corners, visitor) ? calculateXYonImage(corners, visitor, area) : null
}

/** The markers that overlap this one, itself included, in the order in which they are drawn. */
export const getIntersectedExhibits = <Marker extends PlanPoint>(marker: Marker, all: readonly Marker[]) =>
  all.filter(other => Math.hypot(other.x - marker.x, other.y - marker.y) <= overlapDistance)

/** How far along an edge the perpendicular from a place meets it, by the law of cosines: 0 at its start, 1 at its end. */
function fractionAlong(start: Place, end: Place, place: Place): number {
  const squared = (from: Place, to: Place) => calculateDistance(from, to) ** 2
  const edge = squared(start, end)
  return (squared(start, place) - squared(end, place) + edge) / (2 * edge)
}
