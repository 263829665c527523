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
    const tied = this.tiedTo(beacon)
    const isNew = (id: string) => arrivals.isNew(id, stay)
    if (tied.length > 0) this.tryToShow(() => this.announce(tied.filter(isNew)))
    else this.showAround(position, this.search(position, 'beacons'), isNew)
  }

  /** Announces the outdoor exhibits around a GPS fix. */
  takeFix(fix: LocationClass) {
    const stays = new Map(this.search(fix, 'gps').map(id => [id, arrivals.arriveAt(id)]))
    this.showAround(fix, [...stays.keys()], id => arrivals.isNew(id, stays.get(id)!))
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

  private search(position: LocationClass, source: PositionSource) {
    return intersectPosition2Exhibits(this.#placedExhibits, position, source, compass.heading)
  }

  private showAround(position: LocationClass, ids: readonly string[], isNew: (id: string) => boolean) {
    this.tryToShow(() => {
      report(ids, position)
      this.announce(ids.filter(isNew))
    })
  }

  private announce(newIds: readonly string[]) {
    if (newIds.length === 0) return
    this.#lastTimeEvent = Date.now()
    exhibitGate.announce(newIds)
  }

  /** Calls `show` if the gate is open, within the debounce after a delay. A newer call replaces a delayed one. */
  private tryToShow(show: () => void) {
    clearTimeout(this.#timerMini)
    if (Date.now() < this.#lastTimeEvent + debounceMs) {
      this.#timerMini = setTimeout(() => this.tryToShow(show), debounceMs)
    } else if (exhibitGate.isOpen) {
      show()
    }
  }
}

function report(exhibitIds: readonly string[], position: LocationClass) {
  for (const id of exhibitIds) positionEvents.data2Morvik(id, position)
}
