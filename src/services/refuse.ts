import { ToastMsg } from './ToastMsg'

/** Tells the visitor why what they have asked for can't be done, and answers false. */
export function refuse(reason: string) {
  ToastMsg.show(reason)
  return false
}
