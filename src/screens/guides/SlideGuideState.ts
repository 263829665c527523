import { makeAutoObservable } from 'mobx'
import type { KeyboardEvent } from 'react'
import type { Entry } from '../../navigation/stack'

export class SlideGuideState {
  /** Where the pager stands, in slides: 1.5 while the second slide gives way to the third. */
  pageNotifier = 0
  readonly pageCount: number
  #pageController: HTMLElement | null = null

  constructor(_entry: Entry, { slides }: { slides: readonly unknown[] }) {
    this.pageCount = slides.length
    makeAutoObservable(this, { pageCount: false })
  }

  get onLastPage() {
    return this.pageNotifier >= this.pageCount - 1
  }

  /** Called with the pager's element when it is drawn. The arrow keys work at once when it has the focus. */
  readonly attach = (pager: HTMLElement | null) => {
    this.#pageController = pager
    pager?.focus()
  }

  onScroll({ scrollLeft, clientWidth }: HTMLElement) {
    // Rounded, since on screens with fractional pixels the scroll stops slightly off the slide's edge.
    this.pageNotifier = Math.round((scrollLeft / clientWidth) * 100) / 100
  }

  showPage(index: number) {
    const pager = this.#pageController
    pager?.scrollTo({ left: index * pager.clientWidth })
  }

  /** Arrow keys turn the slides, wherever in the guide the focus is. */
  onKey(event: KeyboardEvent) {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
    if (!step) return
    // The browser would scroll the focused pager by one slide more.
    event.preventDefault()
    this.showPage(Math.round(this.pageNotifier) + step)
  }
}
