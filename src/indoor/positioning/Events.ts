import type { LocationClass } from '../../geometry/position'
import type { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import { positionEvents } from '../link/positionEvents'
import { arrivals, type Stay } from './arrivals'
import { compass } from './compass'
import { exhibitGate } from './exhibitGate'
import {
  intersectPosition2Exhibits,
  type PlacedExhibit,
  type PositionSource,
  placeExhibits,
} from './nearExhibits'
import type { PositionBeacon } from './sightings'

/** The least time between two announcements. */
const debounceMs = 500

/** Finds the exhibits of one museum that the visitor is near, and announces the new ones at the gate. */
export class Events {
  readonly #exhibits: readonly StoredExhibitClass[]
  readonly #placedExhibits: readonly PlacedExhibit[]
  #lastTimeEvent = Number.NEGATIVE_INFINITY
  #timerMini?: ReturnType<typeof setTimeout>

  constructor(exhibits: readonly StoredExhibitClass[]) {
    this.#exhibits = exhibits
    this.#placedExhibits = placeExhibits(exhibits)
  }

  /** The location service learns of a beacon's own exhibits when it is first heard, whether or not they open. */
  reportTied(beacon: PositionBeacon, position: LocationClass) {
    report(this.tiedTo(beacon), position)
  }

  /** Announces the exhibits that are tied to the beacon where the visitor is; without any, those around the position. */
  announceAt(beacon: PositionBeacon, position: LocationClass, stay: Stay) {
    const isNew = (id: string) => arrivals.isNew(id, stay)
    const tied = this.tiedTo(beacon)
    if (tied.length > 0) this.announce(tied.filter(isNew))
    else this.announceAround(position, 'beacons', isNew)
  }

  /** Announces the outdoor exhibits around a GPS fix. */
  takeFix(fix: LocationClass) {
    this.announceAround(fix, 'gps', id => arrivals.isNew(id, arrivals.arriveAt(id)))
  }

  stop() {
    clearTimeout(this.#timerMini)
  }

  private tiedTo(beacon: PositionBeacon) {
    if (beacon.id === null) return []
    return this.#exhibits.flatMap(({ id, beaconId }) =>
      id !== null && beaconId === beacon.id ? String(id) : [],
    )
  }

  /** Where the nearest exhibit isn't new, the visitor is still at it, and the others around are its neighbours. */
  private announceAround(position: LocationClass, source: PositionSource, isNew: (id: string) => boolean) {
    const search = (heading: number | null) =>
      intersectPosition2Exhibits(this.#placedExhibits, position, source, heading)
    const [nearest] = search(null)
    const around = search(compass.heading)
    const newIds = around.filter(isNew)
    this.announce(newIds.includes(nearest) ? newIds : [], () => report(around, position))
  }

  /** At a closed gate nothing happens. Within the debounce the call is delayed, and a newer one replaces it. */
  private announce(newIds: readonly string[], reportFound = () => {}) {
    clearTimeout(this.#timerMini)
    if (Date.now() < this.#lastTimeEvent + debounceMs) {
      this.#timerMini = setTimeout(() => this.announce(newIds, reportFound), debounceMs)
    } else if (exhibitGate.isOpen) {
      reportFound()
      if (newIds.length === 0) return
      this.#lastTimeEvent = Date.now()
      exhibitGate.announce(newIds)
    }
  }
}

function report(exhibitIds: readonly string[], position: LocationClass) {
  for (const id of exhibitIds) positionEvents.data2Morvik(id, position)
}
