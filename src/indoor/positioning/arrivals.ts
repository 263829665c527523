import type { LifecycleState } from '../../platform/platform'
import type { PositionBeacon } from './sightings'

const awayMs = 30_000
/** A beacon that is heard so many dB weaker than the strongest one, or than its own limit, is one to be away from. */
const awayDb = 10
/** The share of the newest sighting in the running mean of a beacon's strength. */
const newestShare = 0.2
/** How long the mean outlasts the last sighting: some phones tell their sightings only every five seconds. */
const meanExpiryMs = 6000
/** Phones tell of beacons one by one: after a silence, the first one heard need not be the strongest. */
const settlingMs = 1000

/** The time at a beacon or at an outdoor exhibit. Whoever is back within half a minute has not been away. */
export interface Stay {
  readonly since: number
  lastNear: number
}

const lasts = ({ lastNear }: Stay) => Date.now() < lastNear + awayMs

/**
 * Knows where the visitor has newly come to. They are at the beacon in range that is strongest by a running mean;
 * outdoors they are at each exhibit in whose circle they stand. What has been on the screen is new again after half a
 * minute away.
 */
class Arrivals {
  readonly #signals = new Map<PositionBeacon, { strength: number; since: number; heardAt: number }>()
  /** By the beacon, or by the id of the outdoor exhibit. */
  readonly #stays = new Map<PositionBeacon | string, Stay>()
  /** The exhibits that have been on the screen, by their ids. Each opens again only in a stay that begins later. */
  readonly #closedUntil = new Map<string, number>()
  /** The exhibits that have opened by themselves in this walk, alone or in a list. */
  readonly #offered = new Set<string>()

  get heardBeacons() {
    return [...this.#signals.keys()]
  }

  /** Takes in a sighting. Answers the stay at this beacon, or null if the visitor isn't at it. */
  hear(beacon: PositionBeacon, rssi: number): Stay | null {
    const now = Date.now()
    for (const [other, { heardAt }] of this.#signals) {
      if (now > heardAt + meanExpiryMs) this.#signals.delete(other)
    }
    const { strength: mean, since } = this.#signals.get(beacon) ?? { strength: rssi, since: now }
    const strength = mean + newestShare * (rssi - mean)
    this.#signals.set(beacon, { strength, since, heardAt: now })

    // One beacon in range outdoes all that are out of it, however strongly those are heard.
    const isInRange = strength > beacon.limitRssi
    const rivals = [...this.#signals].filter(
      ([other, signal]) => !isInRange || signal.strength > other.limitRssi,
    )
    const strongest = Math.max(...rivals.map(([, signal]) => signal.strength))
    const hasSettled = now >= since + settlingMs
    if (hasSettled && strength === strongest && rssi > beacon.limitRssi) return this.arriveAt(beacon)
    if (strength > Math.max(strongest, beacon.limitRssi) - awayDb) this.lastingStay(beacon)
    return null
  }

  /** The visitor is there now. Answers the stay that goes on or begins. */
  arriveAt(place: PositionBeacon | string): Stay {
    const now = Date.now()
    const stay = this.lastingStay(place) ?? { since: now, lastNear: now }
    this.#stays.set(place, stay)
    return stay
  }

  hasOffered(exhibitId: string) {
    return this.#offered.has(exhibitId)
  }

  isNew(exhibitId: string, { since }: Stay) {
    return since > (this.#closedUntil.get(exhibitId) ?? 0)
  }

  /** The exhibit has been on the screen, by itself or by hand. */
  markAsShown(exhibitId: string) {
    this.#closedUntil.set(exhibitId, Date.now() + awayMs)
  }

  /** The visitor has closed a page or list that offered the exhibit, and isn't offered it again where they stand. */
  markAsOffered(exhibitId: string) {
    this.#offered.add(exhibitId)
    this.#closedUntil.set(exhibitId, Math.max(Date.now(), this.#closedUntil.get(exhibitId) ?? 0))
  }

  /** A locked phone hears nothing, which is no absence: no stay ends before the app is back. */
  followApp(state: LifecycleState) {
    for (const stay of this.#stays.values()) {
      if (state === 'paused' && lasts(stay)) stay.lastNear = Number.POSITIVE_INFINITY
      if (state === 'resumed') stay.lastNear = Math.min(stay.lastNear, Date.now())
    }
  }

  /** Every exhibit is new to a walk that begins. */
  reset() {
    this.#signals.clear()
    this.#stays.clear()
    this.#closedUntil.clear()
    this.#offered.clear()
  }

  /** Prolongs the stay at a place that the visitor isn't away from. Null if there is none, or they were away. */
  private lastingStay(place: PositionBeacon | string) {
    const stay = this.#stays.get(place)
    if (!stay || !lasts(stay)) return null
    stay.lastNear = Math.max(stay.lastNear, Date.now())
    return stay
  }
}

export const arrivals = new Arrivals()
