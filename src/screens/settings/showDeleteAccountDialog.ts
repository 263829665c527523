/*
 * Asks the visitor, then deletes the account on the server and logs out. Without a connection, or
 * when the server call ends in 'error', it returns early, so the visitor stays logged in to an
 * account that still exists.
 */
import { S } from '../../localization/S'
import { HttpRequests } from '../../services/HttpRequests'
import { requireConnection } from '../../services/requireConnection'
import { ToastMsg } from '../../services/ToastMsg'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { logOut } from '../accounts/logOut'

/** Downloads and favourites belong to the device, and stay. */
export const showDeleteAccountDialog = () => ask({ title: () => S.questionDeleteAcc, onYes: deleteAccount })

async function deleteAccount() {
  if (!(await requireConnection())) return false
  if ((await HttpRequests.deleteAccount()) === 'error') return ToastMsg.show(S.oupsSomethingWentWrong)
  ToastMsg.show(S.deleteAccountSucc)
  await logOut()
}
