import type { ReactNode } from 'react'
import { stack } from '../navigation/stack'
import { reportFailure } from '../platform/reportFailure'
import { ToastMsg } from '../services/ToastMsg'
import { clearSelection } from '../storage/selection'

/** Ends a loading that has failed: the visitor learns why, and stands in this home with nothing open. */
export async function failLoading(message: string, home: ReactNode) {
  await clearSelection().catch(failure => reportFailure('Forgetting what was to be opened', failure))
  ToastMsg.show(message)
  stack.reset(home)
}
