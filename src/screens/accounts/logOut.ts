import { stack } from '../../navigation/stack'
import { deletePrivateCatalogue } from '../../services/content/deletePrivateCatalogue'
import { museumList } from '../../services/MuseumList'
import { tryOrTell } from '../../services/tryOrTell'
import { deleteAllFromStorage, session } from '../../storage/session'
import { pages } from '../pages'

/** Ends the session and opens the login in the place of all pages, whatever fails on the way. */
export async function logOut() {
  museumList.resetCounter()
  if (!session.isPublic) await deletePrivateCatalogue()
  // Nothing is awaited between these two, or the account's pages would be redrawn as a guest's before they close.
  const forgotten = tryOrTell('Ending the session', deleteAllFromStorage)
  stack.reset(pages['/login']())
  await forgotten
}
