import { type Box, platform } from '../../platform/platform'

const dayMs = 24 * 60 * 60 * 1000
const minLaunches = 4
const minDays = 2
const remindLaunches = 4
const remindDays = 4

/** Decides when the visitor is asked to rate the app. Its values belong to the device and outlive a session. */
export class RatePrompt {
  readonly #box: Box

  private constructor(box: Box) {
    this.#box = box
  }

  /** Counts one launch: one more opening of the museum list. */
  static async launch(): Promise<RatePrompt> {
    const prompt = new RatePrompt(await platform.boxes.open('ratePrompt'))
    prompt.keep(prompt.launches + 1, prompt.earliestMoment)
    return prompt
  }

  get shouldOpen() {
    const isOver = this.#box.get('doNotOpenAgain') === true
    return !isOver && this.launches >= minLaunches && Date.now() > this.earliestMoment
  }

  remindLater() {
    this.keep(this.launches - remindLaunches, Date.now() + remindDays * dayMs)
  }

  doNotOpenAgain() {
    this.#box.put('doNotOpenAgain', true)
  }

  private get launches() {
    return Number(this.#box.get('launches')) || 0
  }

  private get earliestMoment() {
    return Number(this.#box.get('earliestMoment')) || Date.now() + minDays * dayMs
  }

  private keep(launches: number, earliestMoment: number) {
    this.#box.put('launches', String(launches))
    this.#box.put('earliestMoment', String(earliestMoment))
  }
}
