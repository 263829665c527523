import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { HttpRequests } from '../../services/HttpRequests'
import { ToastMsg } from '../../services/ToastMsg'
import { tryOrTell } from '../../services/tryOrTell'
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
    await tryOrTell('Sending a password link', async () => ToastMsg.show(await this.send()))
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
