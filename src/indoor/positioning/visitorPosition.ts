import { makeAutoObservable, observableRef } from 'mobx'
import type { LocationClass } from '../../geometry/position'

/** What positioning knows of the visitor. Screens read it; only the services of this folder write it. */
class VisitorPosition {
  /** The position by beacons. It outlasts the last beacon by 20 seconds. */
  latestBeaconPosition: LocationClass | null = null
  /** The last GPS fix, however rough. It outlasts the visit. */
  locationNow: LocationClass | null = null
  /** Whether the museum's presence beacon has been heard within the last 30 seconds. */
  inMuseum = false

  constructor() {
    makeAutoObservable(this, { latestBeaconPosition: observableRef, locationNow: observableRef })
  }

  /** Whether any beacon says that the visitor is inside the museum. */
  get isInside() {
    return this.latestBeaconPosition !== null || this.inMuseum
  }

  forget() {
    this.latestBeaconPosition = null
    this.locationNow = null
    this.inMuseum = false
  }
}

export const visitorPosition = new VisitorPosition()

/**
 * Where the visitor is: by beacons however old that position is, else by GPS, else null. The value never changes,
 * so a page can keep it; an observer that calls this follows the visitor.
 */
export function getUserPos(): LocationClass | null {
  return visitorPosition.latestBeaconPosition ?? visitorPosition.locationNow
}
