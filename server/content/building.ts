import { offset } from './geometry.ts'
import type { Place, SampleFloorPlan } from './types.ts'

/**
 * A museum's building on the ground. Points inside it are metres: x to the right and y down, as on the plan
 * of a floor whose sheet is not turned.
 */
export interface Building {
  /** Where x and y are 0. */
  origin: Place
  /** The compass direction of "up", in degrees. */
  bearing: number
}

export interface Rectangle {
  x: number
  y: number
  width: number
  height: number
}

/** One floor: its plan is drawn from this, and everything that stands on it gets its coordinates here. */
export interface Floor {
  building: Building
  floor: number
  /** Quarter turns by which the sheet is turned clockwise in the building. */
  turns: 0 | 1 | 2 | 3
  /** The part of the ground that the sheet shows. */
  sheet: Rectangle
  rooms: (Rectangle & { number?: number; use?: 'exhibition' | 'service' | 'terrace' | 'void' })[]
  /** Middle points of gaps in walls. */
  doors: { x: number; y: number; width: number; wall: 'horizontal' | 'vertical'; entrance?: boolean }[]
  stairs: Rectangle[]
}

export function placeIn(building: Building, x: number, y: number): Place {
  const turn = (building.bearing * Math.PI) / 180
  return offset(
    building.origin,
    x * Math.cos(turn) - y * Math.sin(turn),
    -x * Math.sin(turn) - y * Math.cos(turn),
  )
}

/** Place and floor of an exhibit that stands inside. */
export function standsOn(floor: Floor, x: number, y: number) {
  return { place: placeIn(floor.building, x, y), floor: floor.floor }
}

export function floorPlan(
  floor: Floor,
  plan: Pick<SampleFloorPlan, 'id' | 'drawing' | 'description' | 'zoom'>,
): SampleFloorPlan {
  const { x, y, width, height } = floor.sheet
  const ring = [
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ].map(([cornerX, cornerY]) => placeIn(floor.building, cornerX, cornerY))
  const corner = (index: number) => ring[(index + floor.turns) % 4]
  return {
    ...plan,
    floor: floor.floor,
    bearing: (floor.building.bearing + 90 * floor.turns) % 360,
    corners: [corner(0), corner(1), corner(2), corner(3)],
  }
}
