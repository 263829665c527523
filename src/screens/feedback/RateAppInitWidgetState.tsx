import { type Entry, stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { RatePrompt } from './RatePrompt'

export class RateAppInitWidgetState {
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
  }

  /** The visitor has not asked for this, so a failure is neither told nor keeps the list from showing. */
  initState() {
    inBackground('Asking for a rating', this.askWhenDue())
  }

  /** Ends when the visitor has answered, or is not asked. */
  async askWhenDue() {
    const ratePrompt = await RatePrompt.launch()
    if (!ratePrompt.shouldOpen) return
    if (await platform.appStore.requestReview()) return ratePrompt.remindLater()

    // Rarely needed, so its code does not come with the home.
    const { RateAppDialog } = await import('./RateAppDialog')
    // A visitor who has opened another page meanwhile is asked at the next launch.
    if (stack.top !== this.#entry) return
    const answer = await stack.pushDialog(<RateAppDialog />).closed
    if (answer) ratePrompt.doNotOpenAgain()
    else ratePrompt.remindLater()
  }
}
