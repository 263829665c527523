import { reaction } from 'mobx'
import { exhibitGate } from '../../indoor/positioning/exhibitGate'
import { indoor } from '../../indoor/positioning/Indoor'
import { type Entry, stack } from '../../navigation/stack'

/**
 * Lets no exhibit open by itself while a dialog, a sheet or another page lies over this page, and makes the beacons new
 * whenever the page comes to the front. Answers how to stop.
 */
export function closeGateWhileCovered(page: Entry): () => void {
  let release: (() => void) | undefined
  const stopFollowing = reaction(
    () => (stack.top === page ? undefined : stack.top?.kind),
    cover => {
      const releaseEarlier = release
      release = cover && exhibitGate.close(cover)
      releaseEarlier?.()
      // A beacon announces its exhibits once, and the closed gate has dropped those that the visitor came to meanwhile.
      if (!cover) indoor.resetAllInsidesBeacons()
    },
    { fireImmediately: true },
  )
  return () => {
    stopFollowing()
    release?.()
  }
}
