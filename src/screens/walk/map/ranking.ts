import { calculateDistance } from '../../../geometry/distance'
import { placeOf } from '../../../geometry/placeOf'
import type { Place, UserPosition } from '../../../geometry/position'
import { positionOf } from '../../../geometry/sortByDistance'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import type { PlanImage } from '../../../services/content/floorPlans'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'

export interface WalkExhibit extends MapExhibit {
  floor: number
  /** The floor plan that it stands on; null outdoors. */
  planId: string | null
}

export interface Visitor {
  userPos: UserPosition | null
  /** What the beacons say at this moment: where the visitor is, only that they are in the museum, or nothing. */
  beacons: 'position' | 'presence' | 'silent'
}

/** What one refresh has found. */
export interface Ranking {
  userPos: UserPosition | null
  /** The floor plan to show; null for the tile map. */
  plan: PlanImage | null
  /** The exhibit to go to. `number` counts the exhibits of the map that is shown; `distance` is in metres. */
  next: { exhibit: WalkExhibit; number: number; distance: number | null } | null
}

/** The exhibits that have a readable position, in their order. */
export const locatedExhibits = (exhibits: readonly ListedExhibit[]): WalkExhibit[] =>
  exhibits.flatMap(exhibit => {
    const { exhibitId: id, name, photo, map } = exhibit
    const place = placeOf(exhibit)
    const floor = positionOf(exhibit)?.floor
    if (!place || floor === undefined) return []
    return { id, name: name ?? '', photo, place, floor, planId: map === 'external' ? null : map }
  })

/** A floor plan shows its own exhibits, the tile map all of them. */
export const exhibitsOn = (plan: PlanImage | null, exhibits: readonly WalkExhibit[]) =>
  plan ? exhibits.filter(({ planId }) => planId === plan.plan.id) : exhibits

/**
 * Chooses the map and the exhibit to go to. Outdoors that is the nearest one not seen; on a floor plan the first one
 * not seen, since the order of a museum or a tour leads through its rooms. When all are seen it is the nearest.
 *
 * `plans` are those that can be drawn, by their ids. The tile map stands in for any other.
 */
export function rankExhibits(
  exhibits: readonly WalkExhibit[],
  plans: ReadonlyMap<string, PlanImage>,
  visitor: Visitor,
  isSeen: (exhibitId: string) => boolean,
): Ranking {
  const { userPos } = visitor
  const plan = plans.get(planIdFor(visitor, exhibits) ?? '') ?? null
  const shown = exhibitsOn(plan, exhibits)
  const unseen = shown.filter(({ id }) => !isSeen(id))
  const exhibit = (plan ? unseen.at(0) : nearest(unseen, userPos)) ?? nearest(shown, userPos)
  if (!exhibit) return { userPos, plan, next: null }
  const distance = userPos && calculateDistance(userPos, exhibit.place)
  return { userPos, plan, next: { exhibit, number: shown.indexOf(exhibit) + 1, distance } }
}

/** The plan of the nearest exhibit. Floors lie over each other, so those on the visitor's floor come first. */
function planIdFor({ userPos, beacons }: Visitor, exhibits: readonly WalkExhibit[]) {
  if (userPos && beacons === 'silent') return null
  const candidates = beacons === 'position' ? exhibits.filter(({ planId }) => planId !== null) : exhibits
  const onThisFloor = candidates.filter(({ floor }) => floor === userPos?.floor)
  return (nearest(onThisFloor, userPos) ?? nearest(candidates, userPos))?.planId
}

/** Of equally near exhibits, and for a visitor without a position, it is the first. */
function nearest(exhibits: readonly WalkExhibit[], userPos: Place | null) {
  if (!userPos) return exhibits.at(0)
  let best: WalkExhibit | undefined
  let least = Number.POSITIVE_INFINITY
  for (const exhibit of exhibits) {
    const distance = calculateDistance(userPos, exhibit.place)
    if (distance < least) {
      best = exhibit
      least = distance
    }
  }
  return best
}
