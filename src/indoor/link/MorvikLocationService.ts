import type { LocationClass } from '../../geometry/position'

/** Where the visitor is, as the location service is told. */
export type ReportedPosition = Omit<LocationClass, 'timestamp'>

let dataByBeacon = false
let finalLocation: ReportedPosition | null = null

/** Keeps the position that position events report: that of the beacons while they find the visitor, else GPS. */
export const MorvikLocationService = {
  updateBeaconLocation(position: ReportedPosition) {
    dataByBeacon = true
    finalLocation = position
  },

  updategpsLoc({ latitude, longitude, accuracy }: Omit<ReportedPosition, 'floor'>) {
    if (!dataByBeacon) finalLocation = { latitude, longitude, floor: 0, accuracy }
  },

  /** The beacons' position has turned out wrong. Nothing is reported until they have a new one or lose the visitor. */
  dropBeaconLocation() {
    if (dataByBeacon) finalLocation = null
  },

  /** The beacons have lost the visitor. Nothing is reported until a new position comes, from them or from GPS. */
  resetDataByBeacon() {
    dataByBeacon = false
    finalLocation = null
  },

  getLocation2Morvik: () => finalLocation,
}
