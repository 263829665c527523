import { type Entry, stack } from '../../../navigation/stack'
import { tryOrTell } from '../../../services/tryOrTell'
import { pages } from '../../pages'
import type { ExhibitShowProps } from './ExhibitShowState'
import { type ExhibitVariant, mainVariant } from './exhibitVariants'
import { type LoadedExhibit, loadExhibit } from './loadExhibit'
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
  variant = mainVariant,
): Promise<Entry | undefined> {
  const opener = stack.topPage
  const exhibit = await tryOrTell('Opening an exhibit', () => loadExhibit(exhibits[index].exhibitId, variant))
  if (!exhibit || stack.topPage !== opener) return
  return openPage({ exhibit, exhibits, index, variant })
}

/** Opens the page of a single exhibit that is loaded already: on top, or in the place of another page. */
export const showExhibit = (exhibit: LoadedExhibit, variant: ExhibitVariant, replaced?: Entry) =>
  openPage({ exhibit, exhibits: [exhibit], index: 0, variant }, replaced)

function openPage(props: ExhibitShowProps, replaced?: Entry) {
  storeCurrentExhibit(props.exhibit)
  const page = pages[props.variant.route](props)
  return replaced ? replaced.replace(page) : stack.push(page)
}
