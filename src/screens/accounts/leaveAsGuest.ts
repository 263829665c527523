import { S } from '../../localization/S'
import { takeEachStep } from '../../platform/reportFailure'
import { HttpRequests } from '../../services/HttpRequests'
import { requireConnection } from '../../services/requireConnection'
import { ToastMsg } from '../../services/ToastMsg'
import { logOut } from './logOut'

/**
 * Takes the steps out of a guest's visit, and opens the login. Answers false where the server can't be reached, and does
 * nothing then: the login would let nobody back in, not even to the museums on the device.
 */
export async function leaveAsGuest(stepsOutOfVisit: readonly (() => unknown)[] = []) {
  if (!(await requireConnection())) return false
  if ((await HttpRequests.testConnectivity()) !== 'ok') {
    ToastMsg.show(S.makesureconnection)
    return false
  }
  await takeEachStep('A step on the way to the login', [...stepsOutOfVisit, logOut])
}
