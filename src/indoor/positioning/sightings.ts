import type { UserPosition } from '../../geometry/position'
import type { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import type { Sighting } from '../../platform/platform'

/** Signals this weak and weaker are noise. */
const weakestRssi = -97
/** The major and minor number of the beacon that only tells that the visitor is inside the museum. */
const presence = { major: 9, minor: 9 }

/** A beacon that gives a position: who hears it is within `accuracy` metres of it. */
export interface PositionBeacon extends UserPosition {
  readonly id: number | null
  /** In lower case. */
  readonly uuid: string
  readonly accuracy: number
  /** A sighting must be stronger than this for the beacon to count as in range. */
  readonly limitRssi: number
}

/** A museum's beacons by what they broadcast, so that a sighting costs the same however many there are. */
export type BeaconIndex = ReadonlyMap<string, PositionBeacon>

/** Of several beacons that broadcast the same, the first counts. */
export function indexBeacons(beacons: readonly StoredBeaconClass[]): BeaconIndex {
  const index = new Map<string, PositionBeacon>()
  for (const beacon of beacons) {
    const { id, proximityUUID, major, minor, latitude, longitude, floor, accuracy, limitRssi } = beacon
    if (proximityUUID === null || floor === null) continue
    const uuid = proximityUUID.toLowerCase()
    const key = keyOf(uuid, major, minor)
    if (index.has(key)) continue
    // Stored as 0 where a beacon has no limit of its own.
    index.set(key, { id, uuid, latitude, longitude, floor, accuracy, limitRssi: limitRssi || weakestRssi })
  }
  return index
}

/** Which beacon is heard. Null for noise and for other beacons. */
export function beaconOfSighting(
  index: BeaconIndex,
  { uuid, major, minor, rssi }: Sighting,
): PositionBeacon | 'presence' | null {
  // Phones report 0 for a strength that they couldn't measure.
  if (rssi === 0 || rssi <= weakestRssi) return null
  if (major === presence.major && minor === presence.minor) return 'presence'
  return index.get(keyOf(uuid.toLowerCase(), major, minor)) ?? null
}

const keyOf = (uuid: string, major: number | null, minor: number | null) => `${uuid} ${major} ${minor}`
