import type { Position, Sighting } from '../platform'

export interface Place {
  latitude: number
  longitude: number
  /** Absent: outdoors. Between two whole numbers: on the stairs. */
  floor?: number
}

/** A beacon on a museum's wall. */
export interface Transmitter extends Place {
  uuid: string
  major: number
  minor: number
  floor: number
  /** The metres within which the museum wants it to be heard. */
  accuracy: number
  /** Its signal at one metre, in dBm. */
  txPower: number
  /** The signal below which the app ignores it; 0 for none. */
  limitRssi: number
}

/** Answers a number between -1 and 1 with each call. */
type Noise = () => number

/** Noise that is the same for the same seed, a whole number above 0. Small values are the most frequent. */
export function seededNoise(seed: number): Noise {
  const modulus = 2 ** 31 - 1
  let state = seed
  const uniform = () => {
    state = (state * 48_271) % modulus
    return state / modulus
  }
  return () => uniform() - uniform()
}

const metresPerDegree = 111_195
const radians = (degrees: number) => (degrees * Math.PI) / 180
const metresPerDegreeEast = ({ latitude }: Place) => metresPerDegree * Math.cos(radians(latitude))

/** The straight way from one place to another, on a flat earth: exact enough across a town. */
export function way(from: Place, to: Place) {
  const east = (to.longitude - from.longitude) * metresPerDegreeEast(from)
  const north = (to.latitude - from.latitude) * metresPerDegree
  const heading = ((Math.atan2(east, north) * 180) / Math.PI + 360) % 360
  return { east, north, metres: Math.hypot(east, north), heading }
}

/** The place that lies some metres from another one, in a direction of the compass. */
export function moved(from: Place, metres: number, heading: number): Place {
  return {
    latitude: from.latitude + (metres * Math.cos(radians(heading))) / metresPerDegree,
    longitude: from.longitude + (metres * Math.sin(radians(heading))) / metresPerDegreeEast(from),
    floor: from.floor,
  }
}

/** In dBm: phones hear nothing weaker. */
const faintestSignal = -100
const signalNoise = 3

/**
 * What a phone hears at a place, the strongest beacon first. A signal fades with the logarithm of the distance, and
 * crosses the beacon's limit at the edge of its circle, as in a museum that has tuned its beacons. No signal passes a
 * ceiling or an outer wall.
 */
export function sightingsAt(place: Place, beacons: readonly Transmitter[], noise: Noise): Sighting[] {
  return beacons
    .filter(beacon => beacon.floor === place.floor)
    .map(beacon => {
      const { uuid, major, minor, txPower, limitRssi, accuracy } = beacon
      const fading = Math.log(Math.max(1, way(place, beacon).metres)) / Math.log(Math.max(2, accuracy))
      const signal = txPower + ((limitRssi || faintestSignal) - txPower) * fading
      return { uuid, major, minor, rssi: Math.round(signal + signalNoise * noise()) }
    })
    .filter(({ rssi }) => rssi >= faintestSignal)
    .sort((one, other) => other.rssi - one.rssi)
}

/** What GPS makes of a place. Unless an accuracy is given, it is good outdoors and poor under a roof. */
export function fixAt(place: Place & { accuracy?: number }, noise: Noise): Position {
  const { accuracy = place.floor === undefined ? 5 : 40 } = place
  const { latitude, longitude } = moved(place, (accuracy / 5) * noise(), 180 * noise())
  return { latitude, longitude, accuracy }
}
