import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { stack } from '../../../navigation/stack'
import { takeEachStep } from '../../../platform/reportFailure'
import { deletePrivateContent } from '../../../services/content/deletePrivateContent'
import { museumList } from '../../../services/MuseumList'
import { clearSelection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { pages } from '../../pages'

/** The way from a museum back to the list. All pages of the museum are gone afterwards, whatever fails on the way. */
export async function endVisit() {
  await takeEachStep('A step out of a museum', [
    // Position events and "Close Museum" name the museum, so these two steps come before it is forgotten.
    visit.stopPositioning,
    visit.closeMuseum,
    forgetMuseum,
    SQLiteProvider.db.deleteSuggestions,
    visit.closeLink,
  ])
  stack.reset(pages['/dwidget']())
}

async function forgetMuseum() {
  // The list is put in order anew: the visitor may have come nearer to other museums.
  museumList.resetCounter()
  if (!session.isPublic) await deletePrivateContent()
  await clearSelection()
}
