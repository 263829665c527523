/*
 * Resets the stack to `DWidget` 5,500 ms after `initState`; `dispose` clears a timer still
 * pending.
 */
import { stack } from '../../navigation/stack'
import { DWidget } from '../pages'

const readingTimeMs = 5_500

export class CountdownPopupState {
  private timer?: ReturnType<typeof setTimeout>

  initState() {
    this.timer = setTimeout(() => stack.reset(<DWidget />), readingTimeMs)
  }

  dispose() {
    clearTimeout(this.timer)
  }
}
