import type { Place } from './types.ts'

const METRES_PER_DEGREE = 111_195

/** The place that lies some metres east and north of another one; exact enough across a building. */
export function offset(from: Place, east: number, north: number): Place {
  const metresPerDegreeEast = METRES_PER_DEGREE * Math.cos((from.latitude * Math.PI) / 180)
  return {
    latitude: round(from.latitude + north / METRES_PER_DEGREE),
    longitude: round(from.longitude + east / metresPerDegreeEast),
  }
}

// Eight decimals are a millimetre: fewer would bend the corners of a floor plan.
function round(degrees: number) {
  return Number(degrees.toFixed(8))
}
