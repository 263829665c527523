import { makeAutoObservable } from 'mobx'
import { guestPassword } from '../../deployment'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { museumList } from '../../services/MuseumList'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { pages } from '../pages'
import { FormField } from './FormField'

type Visitor = 'account' | 'guest'

export class LoginScreenState {
  email = new FormField(text => (text === '' ? S.validationemail : ''))
  password = new FormField(text => (text === '' ? S.validatiopass : ''))
  readonly signingIn = new SingleTask()
  /** Who signs in, or was the last to try. */
  visitor: Visitor = 'account'
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    entry.onBack = () => stack.reset(pages['/LanguageSelectionUI']())
    makeAutoObservable(this)
  }

  async signIn() {
    const { email, password } = this
    if (FormField.areValid([email, password])) await this.enter('account', email.text, password.text)
  }

  loginAsAGuest() {
    return this.enter('guest', 'guest', guestPassword)
  }

  private enter(visitor: Visitor, username: string, password: string) {
    return this.signingIn.run('Signing in', async () => {
      this.visitor = visitor
      museumList.resetCounter()
      const problem = await this.openSession(username, password)
      // A visitor who has left this page during the request stays where they are.
      if (!this.#entry.isOpen) return
      if (problem) ToastMsg.show(problem)
      else if (visitor === 'account' && session.isPublic) {
        stack.reset(pages['/dwidget']())
      } else stack.push(pages['/countdownPopup']())
    })
  }

  /** Answers what to tell the visitor when there is no session. */
  private async openSession(username: string, password: string): Promise<string | undefined> {
    if (!(await isOnline())) return S.internetRequired
    const reply = await HttpRequests.login(username, password, () => this.#entry.isOpen)
    if (reply === 'inactiveAccount') return S.inactiveAcc
    if (reply === 'error') return S.wrongPassOrUsername
  }
}
