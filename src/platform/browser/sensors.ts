import type { Platform } from '../platform'

const silent = () => () => {}

/** A browser hears no beacons, counts no steps, has no compass and reads no tags. */
export const browserSensors: Pick<Platform, 'beacons' | 'steps' | 'compass' | 'nfc'> = {
  beacons: { requestPermission: async () => true, subscribe: silent },
  steps: { requestPermission: async () => false, subscribe: silent },
  compass: { isAvailable: async () => false, subscribe: silent },
  nfc: { isAvailable: async () => false, subscribe: silent },
}
