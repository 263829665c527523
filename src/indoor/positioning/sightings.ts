import type { UserPosition } from '../../geometry/position'
import type { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'

/** Signals this weak and weaker are noise. */
const weakestRssi = -97
/** By so many dB a signal wavers for a visitor who stands still. */
const rssiNoise = 6
/** The major and minor number of the beacon that only tells that the visitor is inside the museum. */
const presence = { major: '9', minor: '9' }

/** A beacon that gives a position: who hears it is within `accuracy` metres of it. */
export interface PositionBeacon extends UserPosition {
  readonly id: number | null
  /** In lower case. */
  readonly uuid: string
  readonly accuracy: number
  /** Sightings count only above this strength; 0 for no limit of its own. */
  readonly limitRssi: number
}

/** A museum's beacons by what they broadcast, so that a sighting costs the same however many there are. */
export type BeaconIndex = ReadonlyMap<string, PositionBeacon>

/** Of several beacons that broadcast the same, the first counts. */
export function indexBeacons(beacons: readonly StoredBeaconClass[]): BeaconIndex {
  const index = new Map<string, PositionBeacon>()
  for (const {
    id,
    proximityUUID,
    major,
    minor,
    latitude,
    longitude,
    floor,
    accuracy,
    limitRssi,
  } of beacons) {
    if (proximityUUID === null || floor === null) continue
    const uuid = proximityUUID.toLowerCase()
    const key = keyOf(uuid, major, minor)
    if (!index.has(key)) index.set(key, { id, uuid, latitude, longitude, floor, accuracy, limitRssi })
  }
  return index
}

interface HeardBeacon {
  beacon: PositionBeacon
  /** False for a signal just below the beacon's limit: it gives no position, but shows that the visitor hasn't left. */
  isAboveLimit: boolean
}

/** Which beacon a sighting is of. Null when it can't be read, is too weak, or is of no beacon of the museum. */
export function beaconOfSighting(index: BeaconIndex, text: string): HeardBeacon | 'presence' | null {
  const sighting = readSighting(text)
  if (!sighting) return null
  const { uuid, major, minor, rssi } = sighting
  // Phones report 0 for a strength that they couldn't measure.
  if (rssi === 0 || rssi <= weakestRssi) return null
  if (major === presence.major && minor === presence.minor) return 'presence'
  const beacon = index.get(keyOf(uuid, major, minor))
  if (!beacon) return null
  const limit = beacon.limitRssi || weakestRssi
  return rssi > limit - rssiNoise ? { beacon, isAboveLimit: rssi > limit } : null
}

function readSighting(text: string) {
  try {
    const { uuid, major, minor, rssi } = JSON.parse(text)
    if (typeof uuid !== 'string' || !/^[+-]?\d+$/.test(rssi)) return null
    return { uuid: uuid.toLowerCase(), major: String(major), minor: String(minor), rssi: Number(rssi) }
  } catch {
    return null
  }
}

const keyOf = (uuid: string, major: unknown, minor: unknown) => `${uuid} ${major} ${minor}`
