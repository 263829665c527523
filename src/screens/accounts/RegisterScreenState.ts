/*
 * Checks the registration form in two stages and creates the account. `register` first has the
 * fields check themselves and stops if one is refused; then `createAccount` goes through the
 * remaining conditions, and `submit` shows its answer as a toast. After a success the login takes
 * the place of this page's entry.
 */
import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { isOnline } from '../../transfer/isOnline'
import { pages } from '../pages'
import { FormField } from './FormField'

export class RegisterScreenState {
  name = new FormField(text => (text === '' ? S.validationusername : ''))
  email = new FormField(text => (isEmail(text) ? '' : S.validationemailregister))
  /**
   * Five characters are the least: 'apple' passes, '1234' doesn't.
   */
  password = new FormField(text => (text.length < 5 ? S.validatiopass : ''))
  /**
   * Without a check of its own and left out of `areValid`: `createAccount` compares it with the
   * password.
   */
  repeatPassword = new FormField()
  adultConfirmed = false
  termsAccepted = false
  readonly registration = new SingleTask()
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    makeAutoObservable(this)
  }

  async register() {
    if (!FormField.areValid([this.name, this.email, this.password])) return
    await this.registration.run(
      'The registration',
      () => this.submit(),
      () => S.couldNotRegister,
    )
  }

  private async submit() {
    // Undefined stands for success, so a new refusal in `createAccount` has to answer a text.
    const problem = await this.createAccount()
    ToastMsg.show(problem ?? S.succRegister)
    // The visitor may be reading the terms above this page.
    if (!problem) this.#entry.replace(pages['/login']())
  }

  /** Answers what to tell the visitor when there is no account. */
  private async createAccount(): Promise<string | undefined> {
    const { name, email, password, repeatPassword } = this
    // The first unmet condition ends the method. The connection comes after all that can be judged
    // on the device, so those faults are told offline too.
    if (!this.adultConfirmed) return S.yearsold
    if (!this.termsAccepted) return S.toastForRead
    if (password.text !== repeatPassword.text) return S.toastForPass
    if (!(await isOnline())) return S.internetRequired
    const reply = await HttpRequests.register(name.text, email.text, password.text)
    if (reply === 'emailExists') return S.emailAlreadyExists
    if (reply === 'error') return S.couldNotRegister
  }
}

/** Whether a text is an e-mail address by the content server's rule. */
export const isEmail = (text: string) => /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/.test(text)
