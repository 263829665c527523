import type { Place } from '../geometry/position'
import { platform } from '../platform/platform'

const timeLimitMs = 5000

/** The street address of a place. Null when there is none, or when the lookup fails or takes too long. */
export function findAddress({ latitude, longitude }: Place): Promise<string | null> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, timeLimitMs, null)
    void platform.geocoder
      .addressAt(latitude, longitude)
      // Not reported: the phones reject whenever they are offline, and Android also where there is no address.
      .then(resolve, () => resolve(null))
      .finally(() => clearTimeout(timer))
  })
}
