/*
 * Merges five tables of drawings into one and draws by name; where two tables share a name, the
 * later spread wins.
 */
import { cityTourDrawings } from './cityTours.ts'
import { hoursDrawings } from './hours.ts'
import { loomHouseDrawings } from './loomHouse.ts'
import { museumDrawings } from './museums.ts'
import { seaRoadsDrawings } from './seaRoads.ts'

const drawings: Record<string, () => string> = {
  ...museumDrawings,
  ...hoursDrawings,
  ...cityTourDrawings,
  ...loomHouseDrawings,
  ...seaRoadsDrawings,
}

/** The SVG text of a drawing. */
export function draw(name: string): string | undefined {
  // Own keys only, so that a name like toString gives undefined.
  return Object.hasOwn(drawings, name) ? drawings[name]() : undefined
}
