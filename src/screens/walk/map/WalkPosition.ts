import type { LocationClass, UserPosition } from '../../../geometry/position'
import { freeTourPosition } from '../../../indoor/positioning/freeTourPosition'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { platform } from '../../../platform/platform'
import { inBackground } from '../../../platform/reportFailure'
import type { Visitor } from './ranking'

const firstFixLimitMs = 20_000

/** Keeps `freeTourPosition` up to date for one walk. Each position is taken once, so that steps can move on from it. */
export class WalkPosition {
  /** Whether the position goes back to beacons. A GPS fix is too rough to be drawn on a floor plan. */
  isByBeacons = false
  #taken: LocationClass | null = null
  #startPosition: LocationClass | null = null

  /** Forgets where the last walk has ended. The walk doesn't wait for its first fix, and can do without it. */
  start() {
    store(null)
    if (!visitorPosition.locationNow) inBackground('Finding the first position', this.findStartPosition())
  }

  /** Beacons win over GPS. On a floor plan inside the museum the visitor stays put until the next beacon. */
  getUserPos(showsPlan: boolean): Visitor {
    const { latestBeaconPosition, locationNow, inMuseum } = visitorPosition
    const fix = locationNow ?? this.#startPosition
    if (latestBeaconPosition) {
      this.take(latestBeaconPosition, true)
    } else if (fix && !(inMuseum && showsPlan)) {
      const isOutdated = this.isByBeacons && fix.timestamp <= this.#taken!.timestamp
      if (!isOutdated) this.take(fix, false)
    }
    const beacons = latestBeaconPosition ? 'position' : inMuseum ? 'presence' : 'silent'
    return { userPos: freeTourPosition.userPos, beacons }
  }

  private take(position: LocationClass, isByBeacons: boolean) {
    if (position === this.#taken) return
    this.#taken = position
    this.isByBeacons = isByBeacons
    store(position)
  }

  private async findStartPosition() {
    const { location } = platform
    if (!(await location.isServiceOn()) || (await location.permission()).startsWith('denied')) return
    const fix = await location.position(firstFixLimitMs).catch(() => null)
    this.#startPosition = fix && { ...fix, floor: 0, timestamp: 0 }
  }
}

const store = (position: UserPosition | null) =>
  inBackground('Storing the position', freeTourPosition.set(position))
