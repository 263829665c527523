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
