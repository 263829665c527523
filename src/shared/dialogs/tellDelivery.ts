import { S } from '../../localization/S'
import type { Delivery } from '../../services/feedback'
import { ToastMsg } from '../../services/ToastMsg'

/** Tells the visitor what became of a report or a comment; `success` is the message for one that has arrived. */
export function tellDelivery(delivery: Delivery, success = S.reportsucc) {
  ToastMsg.show({ ok: success, offline: S.internetRequired, error: S.reportfail }[delivery])
}
