import { S } from '../localization/S'
import { isOnline } from '../transfer/isOnline'
import { ToastMsg } from './ToastMsg'

/** Answers whether there is a connection. Without one, the visitor is told. */
export async function requireConnection(): Promise<boolean> {
  if (await isOnline()) return true
  ToastMsg.show(S.internetRequired)
  return false
}
