import { makeAutoObservable } from 'mobx'
import { platform } from '../../platform/platform'

/** The direction in which the phone points. The sensor runs once, and only while somebody follows it. */
class Compass {
  /** Degrees clockwise from north. Null without a compass, before its first reading, and while nobody follows. */
  heading: number | null = null
  readonly #followers = new Set<object>()
  #unsubscribe?: () => void

  constructor() {
    makeAutoObservable(this)
  }

  /** Keeps `heading` up to date; answers how to stop. */
  follow(): () => void {
    const follower = {}
    this.#followers.add(follower)
    this.#unsubscribe ??= platform.compass.subscribe(heading => {
      this.heading = heading
    })
    return () => {
      if (this.#followers.delete(follower) && this.#followers.size === 0) this.switchOff()
    }
  }

  /** Stops the sensor, whoever still follows it. */
  switchOff() {
    this.#followers.clear()
    this.#unsubscribe?.()
    this.#unsubscribe = undefined
    this.heading = null
  }
}

export const compass = new Compass()
