import type { Place } from './position'

const earthDiameter = 12_742_000
const metresPerDegree = 60 * 1.1515 * 1.609344 * 1000
const radians = (degrees: number) => (degrees * Math.PI) / 180
const degrees = (angle: number) => (angle * 180) / Math.PI

/** The distance in metres between two points in decimal degrees. */
export function calculateDistance(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const cosine =
    Math.sin(radians(lat1)) * Math.sin(radians(lat2)) +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.cos(radians(lng1 - lng2))
  // Rounding lifts the cosine of a point to itself above 1, where no angle has it.
  return degrees(Math.acos(Math.min(1, Math.max(-1, cosine)))) * metresPerDegree
}

/** The haversine distance in metres, to the millimetre. Unlike `calculateDistance` it stays exact within a room. */
export function distance2Points(from: Place, to: Place): number {
  const haversine = (angle: number) => Math.sin(radians(angle) / 2) ** 2
  const cosines = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude))
  const sum = haversine(to.latitude - from.latitude) + cosines * haversine(to.longitude - from.longitude)
  return Math.round(earthDiameter * Math.asin(Math.sqrt(sum)) * 1000) / 1000
}

/** The constant course from one place to another, in degrees clockwise from north: at least 0, and below 360. */
export function getRhumbLineBearing(from: Place, to: Place): number {
  const stretched = ({ latitude }: Place) => Math.tan(radians(latitude) / 2 + Math.PI / 4)
  const north = Math.log(stretched(to) / stretched(from))
  const east = radians(to.longitude - from.longitude)
  const shorterWay = Math.abs(east) > Math.PI ? east - Math.sign(east) * 2 * Math.PI : east
  return (degrees(Math.atan2(shorterWay, north)) + 360) % 360
}

/**
 * The direction in which a floor plan's top points, in degrees clockwise from north, from its bottom right
 * and its bottom left corner. Throws when a coordinate is no number.
 */
export function calculateBearing(
  lat1: Coordinate,
  lng1: Coordinate,
  lat2: Coordinate,
  lng2: Coordinate,
): number {
  const angle = Math.atan2(coordinate(lat2) - coordinate(lat1), coordinate(lng1) - coordinate(lng2))
  return degrees(angle < 0 ? angle + 2 * Math.PI : angle)
}

type Coordinate = string | number | null

function coordinate(value: Coordinate): number {
  const number = value === null || value === '' ? Number.NaN : Number(value)
  if (Number.isNaN(number)) throw new TypeError(`Invalid coordinate ${value}`)
  return number
}
