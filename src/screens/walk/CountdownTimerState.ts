/*
 * Waits 3.5 seconds, then opens the walk's page on top and closes the countdown once that page has
 * closed.
 */
import { makeAutoObservable } from 'mobx'
import { type Entry, stack } from '../../navigation/stack'
import { pages } from '../pages'

const countdownMs = 3500

export interface CountdownTimerProps {
  /** False for the free tour. */
  isTour: boolean
  /** The name of the museum tour or city tour. */
  name?: string
}

export class CountdownTimerState {
  hasWalkBegun = false
  #timer?: ReturnType<typeof setTimeout>
  readonly #entry: Entry
  readonly #props: CountdownTimerProps

  constructor(entry: Entry, props: CountdownTimerProps) {
    this.#entry = entry
    this.#props = props
    makeAutoObservable(this)
  }

  initState() {
    // Loaded during the countdown, so that the page can be ready when the time is up.
    void pages['/freeTourStartPage'].load()
    this.#timer = setTimeout(() => void this.walk(), countdownMs)
  }

  dispose() {
    clearTimeout(this.#timer)
  }

  private async walk() {
    // The countdown may have been left meanwhile; then no walk may open.
    if (!this.#entry.isOpen) return
    const { isTour, name } = this.#props
    this.hasWalkBegun = true
    await stack.push(pages['/freeTourStartPage']({ isFromBeaconTour: isTour, name })).closed
    this.#entry.close()
  }
}
