import type { Position } from './platform'

/** How long a request for one position may take, unless its caller says otherwise. */
export const defaultTimeLimitMs = 10_000

/** How often a visitor's position is told. */
export const fixIntervalMs = 5_000

/** A fix as the browser and the phones' plugin both report it. */
interface Fix {
  coords: Position
}

export const positionOfFix = ({ coords: { latitude, longitude, accuracy } }: Fix): Position => ({
  latitude,
  longitude,
  accuracy,
})
