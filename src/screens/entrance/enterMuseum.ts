import { S } from '../../localization/S'
import type { Museum } from '../../models/Museum'
import { tryOrTell } from '../../services/tryOrTell'
import { selection } from '../../storage/selection'
import { chooseContent } from './chooseContent'
import { entering } from './entering'
import { type EntryHost, openMuseum } from './openMuseum'

/**
 * Leads the visitor into a museum, given by its record or its id. Whoever doesn't get in learns why, and has open
 * what was open before.
 *
 * Ends when the way is over, in the museum or not; until then a second call does nothing. Answers whether the
 * visitor has left the host for the museum.
 */
export async function enterMuseum(host: EntryHost, museum: Museum | string): Promise<boolean> {
  if (entering.isUnderWay) return false
  entering.isUnderWay = true
  try {
    return await enter(host, museum)
  } finally {
    entering.isUnderWay = false
  }
}

async function enter(host: EntryHost, museum: Museum | string): Promise<boolean> {
  const before = selection.snapshot()
  const chooseAndOpen = async () => {
    if (!(await chooseContent(museum))) return false
    await openMuseum(host, before)
    return true
  }
  if (await tryOrTell('The way into a museum', chooseAndOpen, () => S.failedtoloadMuseumData)) return true
  await selection.set(before)
  return false
}
