import type { Position, Sighting } from '../platform'
import { Subscribers } from '../subscribers'
import { fixAt, moved, type Place, seededNoise, sightingsAt, type Transmitter, way } from './signals'

export interface Standpoint extends Place {
  /** Where the visitor looks, in degrees clockwise from north. */
  heading?: number
  /** Of GPS, in metres. */
  accuracy?: number
}

export interface Waypoint extends Standpoint {
  staySeconds?: number
}

const stepMetres = 0.75
const ticksPerSecond = 2
const ticksPerFix = 10
const headingNoise = 8
const noiseSeed = 20_240_518

/** Between two floors lie the stairs, and on the way in or out the visitor is outdoors. */
const floorBetween = (from: Place, to: Place) =>
  from.floor === undefined || to.floor === undefined ? undefined : (from.floor + to.floor) / 2

/**
 * A simulated visitor, and what the sensors of their phone tell while they stand or walk. It counts the ticks of one
 * timer, and each order starts the noise anew: under a test's clock, the same order gives the same signals.
 */
export class Walker {
  readonly sightings = new Subscribers<Sighting>()
  readonly steps = new Subscribers<void>()
  readonly headings = new Subscribers<number>()
  readonly fixes = new Subscribers<Position>()
  beacons: readonly Transmitter[] = []
  /** The latest one. */
  fix: Position | null = null

  #noise = seededNoise(noiseSeed)
  #timer?: ReturnType<typeof setInterval>
  #rest?: Generator<Standpoint>
  readonly #onMove: (place: Standpoint | null) => void

  constructor(onMove: (place: Standpoint | null) => void = () => {}) {
    this.#onMove = onMove
  }

  get isWalking() {
    return this.#rest !== undefined
  }

  stand(place: Standpoint | null) {
    clearInterval(this.#timer)
    this.#rest = undefined
    this.fix = null
    this.#onMove(place)
    if (!place) return

    this.#noise = seededNoise(noiseSeed)
    let here = place
    let tick = 0
    this.#timer = setInterval(() => {
      here = this.advance() ?? here
      this.sense(here, ++tick)
    }, 1000 / ticksPerSecond)
    this.sense(here, tick)
  }

  /** `pace` is the number of steps in each tick. */
  walk(route: readonly Waypoint[], pace = 1) {
    this.stand(route[0])
    this.#rest = this.placesAlong(route, pace)
  }

  private advance() {
    const place: Standpoint | undefined = this.#rest?.next().value
    if (place) this.#onMove(place)
    else this.#rest = undefined
    return place
  }

  /** Takes the steps of one tick with each call, and yields where they end. */
  private *placesAlong(route: readonly Waypoint[], pace: number): Generator<Standpoint> {
    let from: Standpoint = route[0]
    for (const { staySeconds = 0, ...to } of route) {
      const { metres, heading } = way(from, to)
      for (let step = 1; step <= metres / stepMetres; step++) {
        this.tellHeading(heading)
        this.steps.tell()
        if (step % pace === 0) {
          yield { ...moved(from, step * stepMetres, heading), floor: floorBetween(from, to), heading }
        }
      }
      from = { heading, ...to }
      for (let tick = 0; tick <= staySeconds * ticksPerSecond; tick++) yield from
    }
  }

  private sense(place: Standpoint, tick: number) {
    this.tellHeading(place.heading ?? 0)
    if (tick % ticksPerSecond === 0) {
      for (const sighting of sightingsAt(place, this.beacons, this.#noise)) this.sightings.tell(sighting)
    }
    if (tick % ticksPerFix === 0) {
      this.fix = fixAt(place, this.#noise)
      this.fixes.tell(this.fix)
    }
  }

  private tellHeading(heading: number) {
    this.headings.tell((heading + headingNoise * this.#noise() + 360) % 360)
  }
}
