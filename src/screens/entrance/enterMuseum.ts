import { S } from '../../localization/S'
import type { Museum } from '../../models/Museum'
import { reportFailure } from '../../platform/reportFailure'
import { readSelection, restoreSelection } from '../../services/savedSelection'
import { ToastMsg } from '../../services/ToastMsg'
import { chooseContent } from './chooseContent'
import { type EntryHost, openMuseum } from './openMuseum'

let isEntering = false

/**
 * Leads the visitor into a museum, given by its record or its id. Whoever doesn't get in learns why, and has open
 * what was open before.
 *
 * Ends when the way is over, in the museum or not; until then a second call does nothing. Answers whether the
 * visitor has left the host for the museum.
 */
export async function enterMuseum(host: EntryHost, museum: Museum | string): Promise<boolean> {
  if (isEntering) return false
  isEntering = true
  try {
    return await enter(host, museum)
  } finally {
    isEntering = false
  }
}

async function enter(host: EntryHost, museum: Museum | string): Promise<boolean> {
  const before = await readSelection()
  try {
    if (await chooseContent(museum)) {
      await openMuseum(host, before)
      return true
    }
  } catch (failure) {
    reportFailure('The way into a museum', failure)
    ToastMsg.show(S.failedtoloadMuseumData)
  }
  await restoreSelection(before)
  return false
}
