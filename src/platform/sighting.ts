/** One signal of a beacon. */
export interface Sighting {
  uuid: string
  major: number
  minor: number
  /** The strength of the signal in dBm, a negative number; 0 when the phone couldn't measure it. */
  rssi: number
}

/** A sighting as `Beacons` tells it: a JSON object whose "rssi" is a text. */
export const sightingText = ({ uuid, major, minor, rssi }: Sighting) =>
  JSON.stringify({ uuid, major, minor, rssi: String(Math.round(rssi)) })
