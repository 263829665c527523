import { Constants } from '../../constants'
import { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import type { JsonObject } from '../../models/readings'
import { reportFailure } from '../../platform/reportFailure'
import { request, segments } from '../../transfer/request'

/** Fetches a museum's beacons from the content server, and keeps those that have a position. */
export async function getBeacons(museum: string | null): Promise<StoredBeaconClass[] | 'error'> {
  try {
    const reply = await request(`${Constants.getAllBeacons}/${segments(museum)}`, { withToken: true })
    if (!reply.ok) return 'error'
    const beacons = (await reply.json()) as JsonObject[]
    return StoredBeaconClass.createBeacons(beacons.filter(checkValidPosition).filter(hasUuid).map(inCapitals))
  } catch (failure) {
    reportFailure("Fetching the museum's beacons", failure)
    return 'error'
  }
}

const needed = ['accuracy', 'id', 'major', 'minor', 'latitude', 'longitude', 'floor'] as const

/** A beacon that nobody has placed stands at 0, 0. */
function checkValidPosition(beacon: JsonObject) {
  return (
    needed.every(key => beacon[key] !== undefined && beacon[key] !== null) &&
    !(beacon.latitude === 0 && beacon.longitude === 0)
  )
}

/** A beacon without a UUID can't be heard, and must not keep the visitor out of the museum. */
const hasUuid = (beacon: JsonObject) => typeof beacon.UUID === 'string'

/** Phones report the identifiers that they hear in capital letters. */
const inCapitals = (beacon: JsonObject) => ({ ...beacon, UUID: (beacon.UUID as string).toUpperCase() })
