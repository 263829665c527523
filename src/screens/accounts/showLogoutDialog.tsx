/*
 * Asks for confirmation and, on yes, clears the data and puts the login in the place of the open
 * pages. With private access the downloaded museum tables are emptied before the session's storage
 * is deleted.
 */
import { PrivatePublicPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { home } from '../../services/home'
import { museumList } from '../../services/MuseumList'
import { deleteAllFromStorage } from '../../services/session'
import { ask } from '../../shared/QuestionDialog'
import { LoginScreen } from '../pages'

/** Asks whether to log out. A guest, who has no account, is asked about going back to the login. */
export function showLogoutDialog({ isGuest = home.isGuest } = {}) {
  // The caller gets no promise, so it can't wait for the answer.
  inBackground('The logout', askToLogOut(isGuest))
}

async function askToLogOut(isGuest: boolean) {
  const title = () => (isGuest ? S.questionReturnLogin : S.questionLogout)
  // The stack stays as it is when the answer is no.
  if (await ask({ title, onYes: logOut })) stack.reset(<LoginScreen />)
}

async function logOut() {
  museumList.resetCounter()
  // With any other access the museum tables are kept.
  if (PrivatePublicPicker.currentAccess === 'Private') {
    const { db } = SQLiteProvider
    await db.deleteAllPrivateLanguagesMuseums()
    await db.deleteAllPrivateAgesMuseums()
    await db.deleteAllPrivateMuseums()
    await db.deleteAllPrivateMuseumDesc()
    await db.deleteAllPrivateMuseumPhoto()
  }
  await deleteAllFromStorage()
}
