/** When a floor plan moves to the visitor by itself: never, after it has opened, or also after every gesture. */
export type Centring = 'never' | 'once' | 'following'

const delayMs = 1000

/** The one timer that brings a floor plan to the visitor, a second after it was asked to. */
export class PlanFocus {
  readonly #centring: Centring
  #timer?: ReturnType<typeof setTimeout>
  #hasMoved = false

  constructor(centring: Centring) {
    this.#centring = centring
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
  }

  cancel() {
    clearTimeout(this.#timer)
  }
}
