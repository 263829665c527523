import { reportFailure } from '../platform/reportFailure'
import { MorvikRabbit } from './link/MorvikRabbit'
import { type UserAction, userActionMessage } from './link/userActions'

export type { ExhibitAction } from './link/userActions'

/** What the screens tell the location service of a visit. */
export const visitEvents = {
  /**
   * Tells what the visitor has done. The message is built at the call. A page may wait for this before it is left:
   * it ends once the message is on its way or in the queue, never waits for the broker, and never rejects.
   */
  async sendUserActionToMorvik(userAction: UserAction) {
    try {
      const message = userActionMessage(userAction)
      if (message) await MorvikRabbit.getInstance().publish(message)
    } catch (failure) {
      reportFailure('Telling the location service', failure)
    }
  },
}
