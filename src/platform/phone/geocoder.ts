import { NativeGeocoder } from '@capgo/nativegeocoder'
import type { Geocoder } from '../platform'

const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

export const phoneGeocoder: Geocoder = {
  async addressAt(latitude, longitude) {
    const { addresses } = await NativeGeocoder.reverseGeocode({ latitude, longitude, maxResults: 1 })
    if (addresses.length === 0) return null
    // The plugin gives the parts of an address, and no address line.
    const [{ thoroughfare, subThoroughfare, postalCode, locality, countryName }] = addresses
    const street = joined([thoroughfare, subThoroughfare], ' ')
    return joined([street, joined([postalCode, locality], ' '), countryName], ', ') || null
  },
}
