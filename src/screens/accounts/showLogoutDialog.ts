import { S } from '../../localization/S'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { session } from '../../storage/session'
import { logOut } from './logOut'

/** Asks whether to log out. A guest, who has no account, is asked about going back to the login. */
export function showLogoutDialog() {
  const { isGuest } = session
  void ask({ title: () => (isGuest ? S.questionReturnLogin : S.questionLogout), onYes: logOut })
}
