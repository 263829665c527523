import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { sendBugReport } from '../../services/feedback'
import { refuse } from '../../services/refuse'
import { tellDelivery } from '../../shared/dialogs/tellDelivery'
import { session } from '../../storage/session'

export class BugReportDialogState {
  reportDescription = ''
  reportEmail = ''
  /** The server knows the address of a visitor's own account. */
  readonly asksForEmail = session.isGuest || !session.isPublic

  constructor() {
    makeAutoObservable(this)
  }

  /** Answers whether the dialog closes. It stays until the report has arrived, so that no text is lost. */
  async submit(): Promise<boolean> {
    if (this.reportDescription === '') return refuse(S.bugtextIsEmpty)
    const delivery = await sendBugReport(
      this.asksForEmail ? this.reportEmail : 'null',
      this.reportDescription,
    )
    tellDelivery(delivery)
    return delivery === 'ok'
  }
}
