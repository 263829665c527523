import { S } from '../../localization/S'
import type { Museum } from '../../models/museums/Museum'
import type { Selection } from '../../storage/selection'
import { chooseContent } from './chooseContent'
import { takeWayIn } from './entering'
import { type EntryHost, openMuseum } from './openMuseum'

/**
 * Leads the visitor into a museum, given by its record or its id. Whoever doesn't get in learns why, and has open
 * what was open before.
 *
 * Ends when the way is over, in the museum or not; until then a second call does nothing. Answers whether the
 * visitor has left the host for the museum.
 */
export function enterMuseum(host: EntryHost, museum: Museum | string): Promise<boolean> {
  async function chooseAndOpen(before: Selection) {
    if (!(await chooseContent(museum, host.needsAgeCategories))) return false
    await openMuseum(host, before)
    return true
  }
  return takeWayIn('The way into a museum', chooseAndOpen, () => S.failedtoloadMuseumData)
}
