/** When a floor plan moves to the visitor by itself: never, after it has opened, or also after every gesture. */
export type Centring = 'never' | 'once' | 'following'

const delayMs = 1000

/** The one timer that brings a floor plan to the visitor, a second after it was asked to. */
export class PlanFocus {
  private readonly centring: Centring
  private readonly centre: () => void
  private timer?: ReturnType<typeof setTimeout>
  private hasCentred = false

  constructor(centring: Centring, centre: () => void) {
    this.centring = centring
    this.centre = centre
  }

  /** Starts the second anew: the visitor is in view on the plan, and no finger is on it. */
  request() {
    this.cancel()
    if (this.centring === 'never' || (this.centring === 'once' && this.hasCentred)) return
    this.timer = setTimeout(() => {
      this.hasCentred = true
      this.centre()
    }, delayMs)
  }

  cancel() {
    clearTimeout(this.timer)
  }
}
