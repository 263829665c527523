import type { Place } from './position'

type Coordinate = string | number | null | undefined

/** Where a record stands. Null when a coordinate is missing, no number, or not on the earth. */
export function placeOf(record: { latitude?: Coordinate; longitude?: Coordinate }): Place | null {
  const latitude = numberOf(record.latitude)
  const longitude = numberOf(record.longitude)
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : null
}

/** `Number` alone would read null and the empty text as 0. */
const numberOf = (value: Coordinate) => (String(value ?? '').trim() === '' ? Number.NaN : Number(value))
