import { exhibitGate } from '../../indoor/positioning/exhibitGate'
import { type Entry, stack } from '../../navigation/stack'
import { tryOrTell } from '../../services/tryOrTell'
import { pages } from '../pages'
import { mainVariant } from './exhibitVariants'
import { loadExhibit } from './loadExhibit'
import { storeCurrentExhibit } from './storeCurrentExhibit'

/**
 * Loads an exhibit and opens its page: the one at `index` of a list, through which previous and next then lead, or a
 * single one as `openExhibit([exhibit])`.
 *
 * Answers the page's entry, whose `closed` ends when the visitor has left it, however far they have walked through
 * the list. Answers undefined when nothing has opened: after a failure, which the visitor is told of, or when another
 * page has come to the top meanwhile, as it does for the second of two quick taps. Never rejects.
 */
export async function openExhibit(
  exhibits: readonly { exhibitId: string }[],
  index = 0,
): Promise<Entry | undefined> {
  const opener = stack.topPage
  const variant = mainVariant
  const exhibit = await tryOrTell('Opening an exhibit', () =>
    loadExhibit(exhibits[index]!.exhibitId, variant),
  )
  if (!exhibit || stack.topPage !== opener) return
  storeCurrentExhibit(exhibit)
  const entry = stack.push(pages['/exhibitShow']({ exhibit, exhibits, index, variant }))
  void exhibitGate.closeWhile('page', entry.closed)
  return entry
}
