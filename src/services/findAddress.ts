import type { Place } from '../geometry/position'
import { platform } from '../platform/platform'
import { waitAtMost } from './waitAtMost'

const timeLimitMs = 5000

/** The street address of a place. */
export const findAddress = ({ latitude, longitude }: Place) =>
  foundInTime(platform.geocoder.addressAt(latitude, longitude))

/** The town or region in which a place lies. */
export const findArea = ({ latitude, longitude }: Place) =>
  foundInTime(platform.geocoder.areaAt(latitude, longitude))

/** Where a typed address is. */
export const searchArea = (text: string) => foundInTime(platform.geocoder.search(text))

/** Null when nothing is found, or when the lookup fails or takes too long. */
function foundInTime<Found>(lookup: Promise<Found | null>): Promise<Found | null> {
  // A failure is not reported: the phones reject whenever they are offline, and Android also where there is no address.
  return waitAtMost(timeLimitMs, lookup).catch(() => null)
}
