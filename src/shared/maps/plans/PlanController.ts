import { makeAutoObservable } from 'mobx'

/** When a floor plan moves to the visitor by itself: never, after it has opened, or also after every gesture. */
type Centring = 'never' | 'once' | 'following'

const delayMs = 1000

/** A screen's handle on its `PlanView`, with the one timer that brings that to the visitor by itself. */
export class PlanController {
  /** How often `centre` was called. The view moves once it has drawn the visitor's new position. */
  centreCount = 0
  /** Whether `centre` is to be called for the visitor's next position too, unless they move the plan before that. */
  awaitsPosition = false
  readonly #centring: Centring
  #timer?: ReturnType<typeof setTimeout>
  #hasMoved = false

  constructor(centring: Centring = 'never') {
    this.#centring = centring
    makeAutoObservable(this)
  }

  /** Brings the visitor to the middle at once, and again on each plan that is shown from then on. */
  centre() {
    this.centreCount += 1
  }

  /** Starts the second anew: the visitor is in view on the plan, and no finger is on it. */
  request(centre: () => void) {
    this.cancel()
    if (this.#centring === 'never' || (this.#centring === 'once' && this.#hasMoved)) return
    this.#timer = setTimeout(() => {
      this.#hasMoved = true
      centre()
    }, delayMs)
  }

  /** The visitor has dragged or zoomed the plan. One that centres only once stays where they leave it. */
  noteMoveByHand() {
    this.#hasMoved = true
    this.awaitsPosition = false
  }

  cancel() {
    clearTimeout(this.#timer)
  }
}
