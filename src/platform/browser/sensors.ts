import type { Platform } from '../platform'

const silent = () => () => {}

/** A browser hears no beacons, counts no steps and has no compass. */
export const browserSensors: Pick<Platform, 'beacons' | 'steps' | 'compass'> = {
  beacons: { subscribe: silent },
  steps: { subscribe: silent },
  compass: { isAvailable: async () => false, subscribe: silent },
}
