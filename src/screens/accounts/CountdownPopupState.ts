/*
 * Resets the stack to `/dwidget` 5.5 seconds after `initState`, unless `dispose` clears the timer
 * first.
 */
import { stack } from '../../navigation/stack'
import { pages } from '../pages'

const readingTimeMs = 5_500

export class CountdownPopupState {
  #timer?: ReturnType<typeof setTimeout>

  initState() {
    this.#timer = setTimeout(() => stack.reset(pages['/dwidget']()), readingTimeMs)
  }

  dispose() {
    clearTimeout(this.#timer)
  }
}
