/*
 * Signs a visitor in, with an account or as a guest, and chooses the page that follows. Both ways
 * meet in `enter`, which runs as one task, checks the connection, asks the server and then acts on
 * the reply. The page's stack entry tells whether the page is still open once the reply is there.
 */
import { makeAutoObservable } from 'mobx'
import { guestPassword } from '../../deployment'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { museumList } from '../../services/MuseumList'
import { requireConnection } from '../../services/requireConnection'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { session } from '../../storage/session'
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
    // Going back resets the stack to the language selection, whatever lay beneath the login.
    entry.onBack = () => stack.reset(pages['/LanguageSelectionUI']())
    makeAutoObservable(this)
  }

  async signIn() {
    const { email, password } = this
    // Both fields are checked before anything is sent: if both are empty, both show their error
    // and no request is made.
    if (FormField.areValid([email, password])) await this.enter('account', email.text, password.text)
  }

  loginAsAGuest() {
    return this.enter('guest', 'guest', guestPassword)
  }

  /**
   * `visitor` is set before the first wait, so that the right button shows the loading sign from
   * the start.
   */
  private enter(visitor: Visitor, username: string, password: string) {
    return this.signingIn.run('Signing in', async () => {
      this.visitor = visitor
      museumList.resetCounter()
      if (!(await requireConnection())) return
      const reply = await HttpRequests.login(username, password, () => this.#entry.isOpen)
      // A visitor who has left this page during the request stays where they are.
      if (!this.#entry.isOpen) return
      // What is left after the three refusals is a success. An account with public access goes
      // straight to `/dwidget`; a guest, or an account with private access, sees the countdown
      // first.
      if (reply === 'inactiveAccount') ToastMsg.show(S.inactiveAcc)
      else if (reply === 'error') ToastMsg.show(S.wrongPassOrUsername)
      else if (reply === 'noMuseums') stack.reset(pages['/reloadMuseums']())
      else if (visitor === 'account' && session.isPublic) stack.reset(pages['/dwidget']())
      else stack.push(pages['/countdownPopup']())
    })
  }
}
