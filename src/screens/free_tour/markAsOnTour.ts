import { inBackground } from '../../platform/reportFailure'
import { visitState } from '../../storage/visitState'

let latestWalk = 0

/** Stores that a walk is on; answers how to store its end. A walk that another has followed leaves the mark to that one. */
export function markAsOnTour(): () => void {
  const walk = ++latestWalk
  inBackground(
    'Storing the start of a walk',
    visitState.set({ isWalking: false, isSubscribed: true, isOnTour: true }),
  )
  return () => {
    if (walk !== latestWalk) return
    inBackground('Storing the end of a walk', visitState.set({ isSubscribed: false, isOnTour: false }))
  }
}
