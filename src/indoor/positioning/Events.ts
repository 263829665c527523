import { distance2Points } from '../../geometry/distance'
import type { LocationClass } from '../../geometry/position'
import type { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import { positionEvents } from '../link/positionEvents'
import { arrivals, type Stay } from './arrivals'
import { compass } from './compass'
import { exhibitGate } from './exhibitGate'
import { intersectPosition2Exhibits, type PlacedExhibit, placeExhibits, reaches } from './nearExhibits'
import type { PositionBeacon } from './sightings'

/** The least time between two announcements. */
const debounceMs = 500
/** How far from an outdoor exhibit the visitor may still be looking at it. */
const besideMetres = ({ accuracy }: PlacedExhibit) => Math.max(15, accuracy / 2)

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

  /** Announces the exhibits that are tied to the beacon where the visitor is; without any, those in its circle. */
  announceAt(beacon: PositionBeacon, position: LocationClass, stay: Stay) {
    const tied = this.tiedTo(beacon)
    const around = tied.length > 0 ? [] : this.searchAt(beacon)
    const newIds = [...tied, ...around].filter(id => arrivals.isNew(id, stay))
    this.announce(newIds, () => report(around, position))
  }

  /**
   * Announces the new outdoor exhibits around a GPS fix, unless the visitor is still beside a nearer one that they have
   * seen. One that has opened by itself before waits until a new one is the nearest of all.
   */
  takeFix(fix: LocationClass) {
    const around = intersectPosition2Exhibits(this.#placedExhibits, fix, 'gps', compass.heading)
    const newIds = around.filter(id => arrivals.isNew(id, arrivals.arriveAt(id)))
    const isNew = ({ id }: PlacedExhibit) => newIds.includes(id)
    const metresTo = (place: PlacedExhibit) => distance2Points(fix, place)
    const places = this.#placedExhibits.filter(({ id }) => around.includes(id))
    const metresToNew = Math.min(...places.filter(isNew).map(metresTo))
    const nearerSeen = places.filter(place => !isNew(place) && metresTo(place) < metresToNew)
    const isBesideSeen = nearerSeen.some(place => metresTo(place) < besideMetres(place))
    const waits = (id: string) => isBesideSeen || (nearerSeen.length > 0 && arrivals.hasOffered(id))
    this.announce(
      newIds.filter(id => !waits(id)),
      () => report(around, fix),
    )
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

  /**
   * Leaves out what another beacon in hearing calls for: its own exhibits or, without any, those in its circle that it is
   * nearer to.
   */
  private searchAt(beacon: PositionBeacon) {
    let own = this.#placedExhibits
    for (const other of arrivals.heardBeacons) {
      if (other.floor !== beacon.floor) continue
      const tied = this.tiedTo(other)
      own = own.filter(placed =>
        tied.length > 0
          ? !tied.includes(placed.id)
          : !reaches(other, placed) || distance2Points(placed, beacon) <= distance2Points(placed, other),
      )
    }
    return intersectPosition2Exhibits(own, beacon, 'beacons', compass.heading)
  }

  /** At a closed gate nothing happens. Within the debounce the call is delayed, and a newer one replaces it. */
  private announce(newIds: readonly string[], reportFound: () => void) {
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
