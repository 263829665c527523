import { reportFailure } from '../../platform/reportFailure'
import { integer, type JsonObject, type Reading, text } from '../readings'
import { column, record } from '../record'

const number: Reading<number> = value => {
  if (typeof value === 'number') return value
  throw new TypeError('expected a number')
}

/** A beacon of a museum. */
export class StoredBeaconClass extends record({
  id: integer,
  accuracy: number,
  proximityUUID: column('UUID', text),
  major: integer,
  minor: integer,
  latitude: number,
  longitude: number,
  floor: integer,
  museumId: integer,
  beaconName: column('description', text),
  area: text,
  txPower: number,
  limitRssi: number,
}) {
  /** A beacon that can't be read is reported and left out: the others still find the visitor. */
  static createBeacons(objects: readonly JsonObject[]) {
    return objects.flatMap(object => {
      try {
        return StoredBeaconClass.fromJson(object)
      } catch (failure) {
        reportFailure('Reading a beacon', failure)
        return []
      }
    })
  }
}
