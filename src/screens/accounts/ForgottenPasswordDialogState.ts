/*
 * Sends the typed address to the server and tells the result in a toast. `submit` runs `send`
 * inside `sending`, which the dialog watches for its loading button, and `isSent` records a reply
 * of 'sent'.
 */
import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { HttpRequests } from '../../services/HttpRequests'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { isOnline } from '../../transfer/isOnline'
import { FormField } from './FormField'

export class ForgottenPasswordDialogState {
  /**
   * Has no check of its own, so its error line stays unused: `send` looks for the empty text
   * itself.
   */
  email = new FormField()
  readonly sending = new SingleTask()
  isSent = false

  constructor() {
    makeAutoObservable(this)
  }

  submit() {
    return this.sending.run('Sending a password link', async () => ToastMsg.show(await this.send()))
  }

  /** Answers what to tell the visitor. */
  private async send(): Promise<string> {
    // The connection comes before the text: an empty field without a connection is answered with
    // `S.internetRequired`.
    if (!(await isOnline())) return S.internetRequired
    if (this.email.text === '') return S.emptyValues
    const reply = await HttpRequests.sendPasswordLink(this.email.text)
    if (reply === 'error') return S.oupsSomethingWentWrong
    if (reply === 'sent') this.isSent = true
    return S.emailNotExists
  }
}
