import { makeAutoObservable } from 'mobx'
import { type Entry, stack } from '../../navigation/stack'

const turnsEveryMs = 5_000

export interface CarouselOptions {
  photos: readonly string[]
  /** Whether the photos follow each other by themselves. */
  autoPlay: boolean
}

export class PhotoCarouselState {
  /** The photo in the middle. */
  index = 0
  readonly #entry: Entry
  readonly #options: CarouselOptions
  #pager: HTMLElement | null = null
  #isTouched = false
  #timer?: ReturnType<typeof setTimeout>

  constructor(entry: Entry, options: CarouselOptions) {
    this.#entry = entry
    this.#options = options
    makeAutoObservable(this)
  }

  initState() {
    this.wait()
  }

  dispose() {
    clearTimeout(this.#timer)
  }

  readonly attach = (pager: HTMLElement | null) => {
    this.#pager = pager
  }

  onScroll() {
    const pager = this.#pager
    if (pager) this.index = Math.round((pager.scrollLeft + neighbourWidth(pager)) / pageWidth(pager))
    this.wait()
  }

  touch(isTouched: boolean) {
    this.#isTouched = isTouched
    this.wait()
  }

  turnBy(step: -1 | 1) {
    this.turnTo(this.index + step)
  }

  /** A photo stays for its whole time, counted from the last movement. */
  private wait() {
    clearTimeout(this.#timer)
    if (!this.#options.autoPlay || this.#options.photos.length < 2) return
    this.#timer = setTimeout(() => this.turn(), turnsEveryMs)
  }

  private turn() {
    if (!this.#isTouched && stack.top === this.#entry)
      this.turnTo((this.index + 1) % this.#options.photos.length)
    this.wait()
  }

  private turnTo(index: number) {
    const pager = this.#pager
    pager?.scrollTo({ left: index * pageWidth(pager) - neighbourWidth(pager) })
  }
}

const pageWidth = (pager: HTMLElement) => pager.firstElementChild!.getBoundingClientRect().width
/** How much of the photos beside the one in the middle is seen. */
const neighbourWidth = (pager: HTMLElement) => (pager.clientWidth - pageWidth(pager)) / 2
