import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { reportFailure } from '../../platform/reportFailure'
import { HttpRequests } from '../../services/HttpRequests'
import { ToastMsg } from '../../services/ToastMsg'
import { isOnline } from '../../transfer/isOnline'
import { FormField } from './FormField'

export class ForgottenPasswordDialogState {
  email = new FormField()
  step: 'open' | 'sending' | 'sent' = 'open'

  constructor() {
    makeAutoObservable(this)
  }

  async submit() {
    if (this.step !== 'open') return
    this.step = 'sending'
    try {
      ToastMsg.show(await this.send())
    } catch (failure) {
      reportFailure('Sending a password link', failure)
      ToastMsg.show(S.oupsSomethingWentWrong)
    }
    if (this.step === 'sending') this.step = 'open'
  }

  /** Answers what to tell the visitor. */
  private async send(): Promise<string> {
    if (!(await isOnline())) return S.internetRequired
    if (this.email.text === '') return S.emptyValues
    const reply = await HttpRequests.sendPasswordLink(this.email.text)
    if (reply === 'error') return S.oupsSomethingWentWrong
    if (reply === 'sent') this.step = 'sent'
    return S.emailNotExists
  }
}
