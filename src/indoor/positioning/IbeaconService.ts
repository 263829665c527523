import { calculatePositionByBeacons } from '../../geometry/beaconArea'
import type { LocationClass } from '../../geometry/position'
import type { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { MorvikLocationService } from '../link/MorvikLocationService'
import type { Events } from './Events'
import { type BeaconIndex, beaconOfSighting, indexBeacons, type PositionBeacon } from './sightings'
import { visitorPosition } from './visitorPosition'

const checkIntervalMs = 2500
/** How long a beacon counts after its last sighting. */
const beaconExpiryMs = 10_000
const presenceExpiryMs = 30_000
/** How long the position outlasts the last beacon: there are gaps between the beacons of a museum. */
const positionExpiryMs = 20_000

type Timer = ReturnType<typeof setTimeout>

/** An unbroken time in the range of a beacon. Once it has expired, the beacon's next sighting begins another. */
interface Stay {
  heardAt: number
}
const lasts = ({ heardAt }: Stay) => Date.now() <= heardAt + beaconExpiryMs

/**
 * Listens to the beacons of one museum. The position is computed anew when a beacon is first heard and when it
 * expires; the sightings in between only keep it alive.
 */
export class IbeaconService {
  private readonly beacons: BeaconIndex
  private readonly events: Events
  /** In the order of their first sightings. A circle carries the time of that sighting. */
  private readonly liveBeacons = new Map<PositionBeacon, { circle: LocationClass; heardAt: number }>()
  /** The latest stay at each beacon. Unlike the live beacons, they outlast a reset. */
  private readonly stays = new Map<PositionBeacon, Stay>()
  private presenceHeardAt: number | null = null
  private unsubscribe?: () => void
  private checkTimer?: Timer
  private resetLatestBeacon?: Timer
  private resetLatestBeaconWhenUserPressBack?: Timer

  constructor(beacons: readonly StoredBeaconClass[], events: Events) {
    this.beacons = indexBeacons(beacons)
    this.events = events
  }

  /** A museum's beacons share one UUID: that of the first is listened for. */
  startMonitoring() {
    const [first] = this.beacons.values()
    if (!first) return
    this.unsubscribe = platform.beacons.subscribe(first.uuid, text => this.hear(text))
    this.checkTimer = setInterval(() => this.checkForOutsides(), checkIntervalMs)
  }

  stopMonitoring() {
    this.unsubscribe?.()
    clearInterval(this.checkTimer)
    clearTimeout(this.resetLatestBeacon)
    clearTimeout(this.resetLatestBeaconWhenUserPressBack)
    forgetPosition()
    visitorPosition.inMuseum = false
  }

  /** Beacons that are still in range count as new at their next sighting. */
  resetLiveBeacons() {
    this.liveBeacons.clear()
    this.presenceHeardAt = null
    clearTimeout(this.resetLatestBeaconWhenUserPressBack)
    this.resetLatestBeaconWhenUserPressBack = this.expirePosition()
  }

  private hear(sighting: string) {
    const heard = beaconOfSighting(this.beacons, sighting)
    if (heard === null) return
    const now = Date.now()
    if (heard === 'presence') {
      this.presenceHeardAt = now
      visitorPosition.inMuseum = true
      return
    }
    const { beacon, isAboveLimit } = heard
    const stay = this.stays.get(beacon)
    if (stay && lasts(stay)) stay.heardAt = now
    else this.stays.set(beacon, { heardAt: now })
    if (!isAboveLimit) return

    const live = this.liveBeacons.get(beacon)
    if (live) {
      live.heardAt = now
      return
    }
    const { latitude, longitude, floor, accuracy } = beacon
    const circle = { latitude, longitude, floor, accuracy, timestamp: now }
    this.liveBeacons.set(beacon, { circle, heardAt: now })
    this.updatePosition(beacon)
  }

  private checkForOutsides() {
    const now = Date.now()
    if (this.presenceHeardAt === null) {
      // After a reset the visitor stays inside for as long as any beacon is heard.
      if (this.liveBeacons.size === 0) visitorPosition.inMuseum = false
    } else if (now > this.presenceHeardAt + presenceExpiryMs) {
      this.presenceHeardAt = null
      visitorPosition.inMuseum = false
    }
    for (const [beacon, { heardAt }] of this.liveBeacons) {
      if (now <= heardAt + beaconExpiryMs) continue
      this.liveBeacons.delete(beacon)
      this.updatePosition(null)
    }
  }

  /** `newBeacon` is the one that has just come into range, or null when one has expired. */
  private updatePosition(newBeacon: PositionBeacon | null) {
    if (this.liveBeacons.size === 0) {
      clearTimeout(this.resetLatestBeacon)
      this.resetLatestBeacon = this.expirePosition()
      MorvikLocationService.resetDataByBeacon()
      return
    }
    const position = calculatePositionByBeacons([...this.liveBeacons.values()].map(({ circle }) => circle))
    visitorPosition.latestBeaconPosition = position
    if (!position) return
    MorvikLocationService.updateBeaconLocation(position)
    const finders = newBeacon ? [newBeacon] : [...this.liveBeacons.keys()]
    const stays = finders.flatMap(beacon => this.stays.get(beacon) ?? [])
    const isStillNear = () => stays.some(lasts)
    inBackground(
      'Finding near exhibits',
      this.events.getCodeByID(newBeacon?.id ?? null, position, isStillNear),
    )
  }

  private expirePosition() {
    return setTimeout(() => {
      if (this.liveBeacons.size === 0) forgetPosition()
    }, positionExpiryMs)
  }
}

/** From here on GPS finds the visitor, for the screens and for the location service. */
function forgetPosition() {
  visitorPosition.latestBeaconPosition = null
  MorvikLocationService.resetDataByBeacon()
}
