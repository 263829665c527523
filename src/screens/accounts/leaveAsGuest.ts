import { takeEachStep } from '../../platform/reportFailure'
import { requireConnection } from '../../services/requireConnection'
import { logOut } from './logOut'

/**
 * Takes the steps out of a guest's visit, and opens the login. Answers false without a connection, and does nothing
 * then: the login would let nobody back in, not even to the museums on the device.
 */
export async function leaveAsGuest(stepsOutOfVisit: readonly (() => unknown)[] = []) {
  if (!(await requireConnection())) return false
  await takeEachStep('A step on the way to the login', [...stepsOutOfVisit, logOut])
}
