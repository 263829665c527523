/**
 * How far the visitor's arrow is turned clockwise, in degrees. `bearing` is where the top of the map or floor plan
 * points.
 */
export const arrowTurn = (heading: number | null, bearing: number) =>
  heading === null ? 0 : heading - bearing
