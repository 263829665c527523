import type { LocationClass } from '../../geometry/position'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import { positionEvents } from '../link/positionEvents'
import { compass } from './compass'
import { exhibitGate, type NearExhibit } from './exhibitGate'
import {
  intersectPosition2Exhibits,
  type PlacedExhibit,
  type PositionSource,
  placeExhibits,
} from './nearExhibits'

/** The least time between two announcements. */
const debounceMs = 500

/** Finds the exhibits of one museum that the visitor is near, and announces them at the gate. */
export class Events {
  private readonly exhibits: readonly PlacedExhibit[]
  /** The last search by position, unless it found nothing. */
  private results: { position: LocationClass; exhibits: NearExhibit[] } | null = null
  private lastTimeEvent = Number.NEGATIVE_INFINITY
  private timerMini?: ReturnType<typeof setTimeout>
  private isStopped = false

  constructor(exhibits: readonly StoredExhibitClass[]) {
    this.exhibits = placeExhibits(exhibits)
  }

  /** Announces the exhibits that are tied to the beacon; without any, or without a beacon, those around the position. */
  async getCodeByID(beaconId: number | null, position: LocationClass) {
    const rows = beaconId === null ? [] : await SQLiteProvider.db.getAllExhibitsByMuseumAndBeaconId(beaconId)
    if (this.isStopped) return
    const exhibits = rows.flatMap(({ id, code }) => (id === null ? [] : { id, code }))
    if (exhibits.length === 0) return this.updateResults(position, 'beacons')
    // The location service learns of a beacon's own exhibits whether or not they pass the gate.
    report(exhibits, position)
    this.tryToShow(() => this.announce(exhibits))
  }

  /** Announces the exhibits around the position. */
  updateResults(position: LocationClass, source: PositionSource) {
    const exhibits = intersectPosition2Exhibits(this.exhibits, position, source, compass.heading)
    this.results = exhibits.length > 0 ? { position, exhibits } : null
    if (this.results) this.tryToShow(() => this.showEvents())
  }

  stop() {
    this.isStopped = true
    clearTimeout(this.timerMini)
  }

  /** Announces the newest search's exhibits: another search may have run while the debounce held this call back. */
  private showEvents() {
    if (!this.results) return
    const { position, exhibits } = this.results
    report(exhibits, position)
    this.announce(exhibits)
  }

  private announce(exhibits: readonly NearExhibit[]) {
    this.lastTimeEvent = Date.now()
    exhibitGate.announce(exhibits)
  }

  /** Calls `show` if the gate is open. Within the debounce the call is delayed, and replaces an earlier delayed one. */
  private tryToShow(show: () => void) {
    if (Date.now() < this.lastTimeEvent + debounceMs) {
      clearTimeout(this.timerMini)
      this.timerMini = setTimeout(() => this.tryToShow(show), debounceMs)
    } else if (exhibitGate.isOpen) {
      show()
    }
  }
}

function report(exhibits: readonly NearExhibit[], position: LocationClass) {
  for (const exhibit of exhibits) positionEvents.data2Morvik(exhibit, position)
}
