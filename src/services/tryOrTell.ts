import { S } from '../localization/S'
import { reportFailure } from '../platform/reportFailure'
import { ToastMsg } from './ToastMsg'

/**
 * Does what the visitor has asked for and answers its result. A failure is reported and told to the visitor, and
 * answers undefined. Never rejects.
 */
export async function tryOrTell<Result>(
  what: string,
  work: () => Result | Promise<Result>,
  message = () => S.oupsSomethingWentWrong,
): Promise<Result | undefined> {
  try {
    return await work()
  } catch (failure) {
    reportFailure(what, failure)
    ToastMsg.show(message())
  }
}
