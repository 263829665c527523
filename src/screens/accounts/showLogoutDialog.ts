import { S } from '../../localization/S'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { session } from '../../storage/session'
import { leaveAsGuest } from './leaveAsGuest'
import { logOut } from './logOut'

/** Asks whether to log out. A guest, who has no account, is asked about going back to the login. */
export function showLogoutDialog() {
  if (session.isGuest) void ask({ title: () => S.questionReturnLogin, onYes: () => leaveAsGuest() })
  else void ask({ title: () => S.questionLogout, onYes: logOut })
}
