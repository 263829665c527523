import { radians } from './angles'

/** A point on the earth, in decimal degrees. */
export interface Place {
  readonly latitude: number
  readonly longitude: number
}

/** Where the visitor is. A position that is not known is `null`, never 0, 0. */
export interface UserPosition extends Place {
  /** Numbered like the floors of exhibits and floor plans; 0 for a GPS fix. */
  readonly floor: number
}

/** A circle that the visitor is in: a GPS fix, the reach of a beacon, or what several beacons have in common. */
export interface LocationClass extends UserPosition {
  /** The radius in metres. */
  readonly accuracy: number
  /** Milliseconds since 1970. */
  readonly timestamp: number
}

const degreesPerMetre = 0.000008998719243599958
const stepMetres = 0.75

/**
 * The position one step further in a direction, given in degrees clockwise from north. A degree of longitude counts
 * as much as one of latitude, so steps to the east and west come out short away from the equator.
 */
export function afterStep({ latitude, longitude, floor }: UserPosition, heading: number): UserPosition {
  const angle = radians(heading)
  const step = stepMetres * degreesPerMetre
  return { latitude: latitude + step * Math.cos(angle), longitude: longitude + step * Math.sin(angle), floor }
}
