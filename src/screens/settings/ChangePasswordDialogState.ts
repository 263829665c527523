/*
 * Holds the three texts of the password form and sends the change. The checks that need no network
 * come first, so an incomplete or mismatched form costs no request.
 */
import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { HttpRequests } from '../../services/HttpRequests'
import { refuse } from '../../services/refuse'
import { ToastMsg } from '../../services/ToastMsg'
import { isOnline } from '../../transfer/isOnline'

export class ChangePasswordDialogState {
  oldPassword = ''
  newPassword = ''
  confirmPassword = ''

  constructor() {
    makeAutoObservable(this)
  }

  /** Answers whether the dialog closes. It stays, with its texts, for whatever the visitor can mend. */
  async submit(): Promise<boolean> {
    // Read once, before the first wait, so that what is sent is what was checked, even if the
    // visitor types on.
    const { oldPassword, newPassword, confirmPassword } = this
    if ([oldPassword, newPassword, confirmPassword].includes('')) return refuse(S.emptyValues)
    if (newPassword !== confirmPassword) return refuse(S.toastForPass)
    if (!(await isOnline())) return refuse(S.internetRequired)
    const reply = await HttpRequests.changePassword(oldPassword, newPassword)
    if (reply === 'wrongPassword') return refuse(S.oldPassNotTheSame)
    // Any other reply ends up here. One that isn't 'ok' brings the general message, and the dialog
    // closes all the same.
    ToastMsg.show(reply === 'ok' ? S.passChanged : S.oupsSomethingWentWrong)
    return true
  }
}
