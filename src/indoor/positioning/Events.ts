import type { LocationClass } from '../../geometry/position'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import { positionEvents } from '../link/positionEvents'
import { compass } from './compass'
import { type AnnouncedExhibit, exhibitGate, type NearExhibit } from './exhibitGate'
import {
  intersectPosition2Exhibits,
  type PlacedExhibit,
  type PositionSource,
  placeExhibits,
} from './nearExhibits'

/** The least time between two announcements. */
const debounceMs = 500
/** By so many metres a fix wavers for a visitor who stands still. */
const gpsNoiseMetres = 5

/** Finds the exhibits of one museum that the visitor is near, and announces them at the gate. */
export class Events {
  private readonly exhibits: readonly PlacedExhibit[]
  /** The last search by position, unless it found nothing. */
  private results: { position: LocationClass; exhibits: AnnouncedExhibit[] } | null = null
  /** A token for each outdoor exhibit that the visitor is at, by its id. Whoever leaves and returns gets a new one. */
  private outdoorStays = new Map<number, object>()
  private lastTimeEvent = Number.NEGATIVE_INFINITY
  private timerMini?: ReturnType<typeof setTimeout>
  private isStopped = false

  constructor(exhibits: readonly StoredExhibitClass[]) {
    this.exhibits = placeExhibits(exhibits)
  }

  /** Announces the exhibits that are tied to the beacon; without any, or without a beacon, those around the position. */
  async getCodeByID(beaconId: number | null, position: LocationClass, isStillNear: () => boolean) {
    // A visitor who hears a beacon has left the outdoor exhibits, also where GPS hasn't noticed.
    this.outdoorStays.clear()
    const rows = beaconId === null ? [] : await SQLiteProvider.db.getAllExhibitsByMuseumAndBeaconId(beaconId)
    if (this.isStopped) return
    const exhibits = rows.flatMap(({ id, code }) => (id === null ? [] : { id, code, isStillNear }))
    if (exhibits.length === 0) {
      const around = this.search(position, 'beacons').map(exhibit => ({ ...exhibit, isStillNear }))
      return this.updateResults(position, around)
    }
    // The location service learns of a beacon's own exhibits whether or not they pass the gate.
    report(exhibits, position)
    this.tryToShow(() => this.announce(exhibits))
  }

  /** Announces the outdoor exhibits around a GPS fix. */
  takeFix(fix: LocationClass) {
    const notLeft = this.search({ ...fix, accuracy: fix.accuracy + gpsNoiseMetres }, 'gps')
    this.outdoorStays = new Map(notLeft.map(({ id }) => [id, this.outdoorStays.get(id) ?? {}]))
    const around = this.search(fix, 'gps').map(exhibit => {
      const stay = this.outdoorStays.get(exhibit.id)
      return { ...exhibit, isStillNear: () => this.outdoorStays.get(exhibit.id) === stay }
    })
    this.updateResults(fix, around)
  }

  stop() {
    this.isStopped = true
    clearTimeout(this.timerMini)
    this.outdoorStays.clear()
  }

  private search(position: LocationClass, source: PositionSource) {
    return intersectPosition2Exhibits(this.exhibits, position, source, compass.heading)
  }

  private updateResults(position: LocationClass, exhibits: AnnouncedExhibit[]) {
    this.results = exhibits.length > 0 ? { position, exhibits } : null
    if (this.results) this.tryToShow(() => this.showEvents())
  }

  /** Announces the newest search's exhibits: another search may have run while the debounce held this call back. */
  private showEvents() {
    if (!this.results) return
    const { position, exhibits } = this.results
    report(exhibits, position)
    this.announce(exhibits)
  }

  private announce(exhibits: readonly AnnouncedExhibit[]) {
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
