/*
 * Turns coordinates into an address or a named area, and a search text into an area. Each request
 * asks the plugin for one result at most, and null stands for a place that wasn't found or has no
 * name to show; a failure of the plugin goes on to the caller.
 */
import { type Address, NativeGeocoder } from '@capgo/nativegeocoder'
import type { Area, Geocoder } from '../platform'

export const phoneGeocoder: Geocoder = {
  async addressAt(latitude, longitude) {
    const [address] = await addressesAt(latitude, longitude)
    // An address without any parts gives an empty line, which counts as no address.
    return (address && addressLine(address)) || null
  },
  areaAt: async (latitude, longitude) => firstArea(await addressesAt(latitude, longitude)),
  async search(text) {
    const { addresses } = await NativeGeocoder.forwardGeocode({ addressString: text, maxResults: 1 })
    return firstArea(addresses)
  },
}

async function addressesAt(latitude: number, longitude: number) {
  const { addresses } = await NativeGeocoder.reverseGeocode({ latitude, longitude, maxResults: 1 })
  return addresses
}

/**
 * Leaves out missing and empty parts, so no separator is left over: an address with only a town
 * and a country becomes "Bergen, Norway".
 */
const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

/** The plugin gives the parts of an address, and no address line. */
function addressLine({ thoroughfare, subThoroughfare, postalCode, locality, countryName }: Address) {
  const street = joined([thoroughfare, subThoroughfare], ' ')
  return joined([street, joined([postalCode, locality], ' '), countryName], ', ')
}

function firstArea([address]: Address[]): Area | null {
  if (!address) return null
  const town = address.locality || address.administrativeArea
  const name = town ? joined([town, address.countryName], ', ') : addressLine(address)
  return name ? { name, latitude: Number(address.latitude), longitude: Number(address.longitude) } : null
}
