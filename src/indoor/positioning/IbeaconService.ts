import { calculatePositionByBeacons } from '../../geometry/beaconArea'
import type { LocationClass } from '../../geometry/position'
import type { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import { platform, type Sighting } from '../../platform/platform'
import { MorvikLocationService } from '../link/MorvikLocationService'
import { arrivals, type Stay } from './arrivals'
import type { Events } from './Events'
import { type BeaconIndex, beaconOfSighting, indexBeacons, type PositionBeacon } from './sightings'
import { visitorPosition } from './visitorPosition'

const checkIntervalMs = 2500
/** How long a beacon counts after its last sighting. */
const beaconExpiryMs = 10_000
const presenceExpiryMs = 30_000
/** How long the position outlasts the last beacon: there are gaps between the beacons of a museum. */
const positionExpiryMs = 20_000

/**
 * Listens to the beacons of one museum. The position is computed anew when a beacon is first heard, calls for its
 * exhibits or expires.
 */
export class IbeaconService {
  readonly #beacons: BeaconIndex
  readonly #events: Events
  readonly #liveBeacons = new Map<PositionBeacon, { circle: LocationClass; heardAt: number }>()
  /** The stays whose beacon has called for its exhibits. */
  readonly #called = new Set<Stay>()
  #presenceHeardAt: number | null = null
  #unsubscribe?: () => void
  #checkTimer?: ReturnType<typeof setTimeout>
  #resetLatestBeacon?: ReturnType<typeof setTimeout>

  constructor(beacons: readonly StoredBeaconClass[], events: Events) {
    this.#beacons = indexBeacons(beacons)
    this.#events = events
  }

  /** A museum's beacons share one UUID: that of the first is listened for. */
  startMonitoring() {
    const [first] = this.#beacons.values()
    if (!first) return
    this.#unsubscribe = platform.beacons.subscribe(first.uuid, sighting => this.hear(sighting))
    this.#checkTimer = setInterval(() => this.checkForOutsides(), checkIntervalMs)
  }

  stopMonitoring() {
    this.#unsubscribe?.()
    clearInterval(this.#checkTimer)
    clearTimeout(this.#resetLatestBeacon)
    forgetPosition()
    visitorPosition.inMuseum = false
  }

  /** Beacons that are still in range count as new at their next sighting. */
  resetLiveBeacons() {
    this.#liveBeacons.clear()
    this.#called.clear()
    this.#presenceHeardAt = null
    this.expirePosition()
  }

  private hear(sighting: Sighting) {
    const beacon = beaconOfSighting(this.#beacons, sighting)
    if (beacon === null) return
    if (beacon === 'presence') {
      this.#presenceHeardAt = Date.now()
      visitorPosition.inMuseum = true
      return
    }
    const { rssi } = sighting
    if (rssi > beacon.limitRssi) this.keepAlive(beacon)
    const stay = arrivals.hear(beacon, rssi)
    if (stay) this.callForExhibits(beacon, stay)
  }

  private keepAlive(beacon: PositionBeacon) {
    const live = this.#liveBeacons.get(beacon)
    if (live) {
      live.heardAt = Date.now()
      return
    }
    const position = this.updatePositionAt(beacon)
    if (position) this.#events.reportTied(beacon, position)
  }

  /** Once in a stay, and again after a reset or when another beacon has expired. */
  private callForExhibits(beacon: PositionBeacon, stay: Stay) {
    if (this.#called.has(stay)) return
    this.#called.add(stay)
    const position = this.updatePositionAt(beacon)
    if (position) this.#events.announceAt(beacon, position, stay)
  }

  /** Makes this beacon's circle the newest one, which decides on the position. */
  private updatePositionAt(beacon: PositionBeacon) {
    const now = Date.now()
    const { latitude, longitude, floor, accuracy } = beacon
    const circle = { latitude, longitude, floor, accuracy, timestamp: now }
    this.#liveBeacons.set(beacon, { circle, heardAt: now })
    return this.updatePosition()
  }

  private checkForOutsides() {
    const now = Date.now()
    if (this.#presenceHeardAt === null) {
      // After a reset the visitor stays inside for as long as any beacon is heard.
      if (this.#liveBeacons.size === 0) visitorPosition.inMuseum = false
    } else if (now > this.#presenceHeardAt + presenceExpiryMs) {
      this.#presenceHeardAt = null
      visitorPosition.inMuseum = false
    }
    for (const [beacon, { heardAt }] of this.#liveBeacons) {
      if (now <= heardAt + beaconExpiryMs) continue
      this.#liveBeacons.delete(beacon)
      this.#called.clear()
      this.updatePosition()
    }
  }

  private updatePosition() {
    if (this.#liveBeacons.size === 0) {
      this.expirePosition()
      MorvikLocationService.resetDataByBeacon()
      return null
    }
    const position = calculatePositionByBeacons([...this.#liveBeacons.values()].map(({ circle }) => circle))
    visitorPosition.latestBeaconPosition = position
    if (position) MorvikLocationService.updateBeaconLocation(position)
    return position
  }

  private expirePosition() {
    clearTimeout(this.#resetLatestBeacon)
    this.#resetLatestBeacon = setTimeout(() => {
      if (this.#liveBeacons.size === 0) forgetPosition()
    }, positionExpiryMs)
  }
}

/** From here on GPS finds the visitor, for the screens and for the location service. */
function forgetPosition() {
  visitorPosition.latestBeaconPosition = null
  MorvikLocationService.resetDataByBeacon()
}
