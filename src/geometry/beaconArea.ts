import { distance2Points } from './distance'
import type { LocationClass } from './position'

/**
 * The visitor's position from the circles of the beacons that are heard. The newest circle decides: only those
 * that overlap it on its floor count. Null when there is none.
 */
export function calculatePositionByBeacons(circles: readonly LocationClass[]): LocationClass | null {
  const used = defineData(circles)
  return used.length === 0 ? null : calculateGeometrically(used)
}

/** The circles that count, the newest first. */
function defineData(circles: readonly LocationClass[]): readonly LocationClass[] {
  if (circles.length < 2) return circles
  const sorted = [...circles].sort((a, b) => b.timestamp - a.timestamp)
  const [newest] = sorted
  return sorted.filter(circle => circle.floor === newest.floor && intersect(newest, circle))
}

/** Combines the first circle with each of the others, and the results in the same way, until one is left. */
function calculateGeometrically([first, ...others]: readonly LocationClass[]): LocationClass {
  if (others.length === 0) return first
  return calculateGeometrically(others.map(other => intersectionBy2Quen(first, other)))
}

/** One circle for what two have in common. Where they have nothing in common, the first one's centre holds. */
function intersectionBy2Quen(first: LocationClass, second: LocationClass): LocationClass {
  const smaller = first.accuracy >= second.accuracy ? second : first
  if (distance2Points(first, second) === 0 || !intersect(first, second)) {
    return { ...first, accuracy: smaller.accuracy }
  }
  if (regionInAnother(first, second)) return smaller

  // The new centre divides the line between the two centres as their radii divide their sum.
  const share = first.accuracy / (first.accuracy + second.accuracy)
  const centre = {
    latitude: first.latitude + share * (second.latitude - first.latitude),
    longitude: first.longitude + share * (second.longitude - first.longitude),
  }
  const halfChord = Math.sqrt(Math.abs(first.accuracy ** 2 - distance2Points(centre, first) ** 2))
  return { ...first, ...centre, accuracy: halfChord }
}

/** Circles that only touch don't intersect. */
const intersect = (a: LocationClass, b: LocationClass) => distance2Points(a, b) < a.accuracy + b.accuracy

/** Whether the smaller circle lies inside the larger one without touching its edge. */
const regionInAnother = (a: LocationClass, b: LocationClass) =>
  distance2Points(a, b) + Math.min(a.accuracy, b.accuracy) < Math.max(a.accuracy, b.accuracy)
