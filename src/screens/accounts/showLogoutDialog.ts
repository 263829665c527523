import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { session } from '../../storage/session'
import { pages } from '../pages'
import { logOut } from './logOut'

/** Asks whether to log out. A guest, who has no account, is asked about going back to the login. */
export function showLogoutDialog({ isGuest = session.isGuest } = {}) {
  inBackground('The logout', askToLogOut(isGuest))
}

async function askToLogOut(isGuest: boolean) {
  const title = () => (isGuest ? S.questionReturnLogin : S.questionLogout)
  if (await ask({ title, onYes: logOut })) stack.reset(pages['/login']())
}
