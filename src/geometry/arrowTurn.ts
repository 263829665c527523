/**
 * How far the visitor's arrow is turned clockwise, in degrees. `bearing` is where the top of the map or floor plan
 * points. The compass measures along the phone's long side, which lies across the screen of a turned phone.
 */
export function arrowTurn(heading: number | null, bearing: number, isLandscape: boolean): number {
  if (heading === null) return 0
  return heading + (isLandscape ? 90 : 0) - bearing
}
