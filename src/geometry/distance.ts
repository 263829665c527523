import { degrees, radians } from './angles'
import type { Place } from './position'
import { within } from './within'

const earthDiameter = 12_742_000
const metresPerDegree = 60 * 1.1515 * 1.609344 * 1000

/** The distance in metres between two places, by the spherical law of cosines. */
export function calculateDistance(from: Place, to: Place): number {
  const [lat1, lat2] = [radians(from.latitude), radians(to.latitude)]
  const cosine =
    Math.sin(lat1) * Math.sin(lat2) +
    Math.cos(lat1) * Math.cos(lat2) * Math.cos(radians(from.longitude - to.longitude))
  // Rounding lifts the cosine of a point to itself above 1, where no angle has it.
  return degrees(Math.acos(within([-1, 1], cosine))) * metresPerDegree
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

/** The direction in which a floor plan's top points, in degrees clockwise from north, from its two bottom corners. */
export function calculateBearing(bottomRight: Place, bottomLeft: Place): number {
  const north = bottomLeft.latitude - bottomRight.latitude
  const west = (bottomRight.longitude - bottomLeft.longitude) * Math.cos(radians(bottomRight.latitude))
  return (degrees(Math.atan2(north, west)) + 360) % 360
}
