import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { type Entry, refusingBack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { sendAppRating } from '../../services/feedback'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { tellDelivery } from '../../shared/dialogs/tellDelivery'

/** From here on a rating leads to the store; below it the visitor is asked for a comment. */
const goodStars = 4

/** The dialog closes with "rate" or "no"; without a result when the visitor has only put it aside. */
export class RateAppDialogState {
  step: 'stars' | 'comment' = 'stars'
  stars = 5
  comment = ''
  /** Only guests are asked for it. */
  email = ''
  readonly submission = new SingleTask()
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    makeAutoObservable(this)
  }

  async ok() {
    if (this.step === 'stars' && this.stars < goodStars) {
      this.step = 'comment'
      return
    }
    // Leaving meanwhile would only postpone the prompt, and a visitor who has rated would be asked again.
    await this.submission.run('Rating the app', () =>
      refusingBack(this.#entry, () => (this.step === 'stars' ? this.sendStars() : this.sendComment())),
    )
  }

  cancel() {
    this.#entry.close('no')
  }

  /** The store's page opens even when the server has not taken the stars. */
  private async sendStars() {
    if ((await sendAppRating(this.stars)) === 'offline') return ToastMsg.show(S.internetRequired)
    inBackground("Opening the store's page", platform.appStore.openPage())
    this.#entry.close('rate')
  }

  private async sendComment() {
    const delivery = await sendAppRating(this.stars, { email: this.email, comments: this.comment })
    tellDelivery(delivery, S.feedback)
    if (delivery === 'ok') this.#entry.close('rate')
  }
}
