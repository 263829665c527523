import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { type ReportedItem, type ReportReasons, sendContentReport } from '../../services/feedback'
import { ToastMsg } from '../../services/ToastMsg'
import { tellDelivery } from './tellDelivery'

export class ReportAlertDialogState {
  reasons: ReportReasons = { inaccurate: false, offensive: false, copyright: false, otherReason: '' }

  constructor() {
    makeAutoObservable(this)
  }

  change(reasons: Partial<ReportReasons>) {
    Object.assign(this.reasons, reasons)
  }

  /** Answers whether the dialog closes. It stays until the report has arrived, so that no text is lost. */
  async submit(item: ReportedItem): Promise<boolean> {
    if (!Object.values(this.reasons).some(Boolean)) {
      ToastMsg.show(S.emptyValues)
      return false
    }
    const delivery = await sendContentReport(item, this.reasons)
    tellDelivery(delivery)
    return delivery === 'ok'
  }
}
