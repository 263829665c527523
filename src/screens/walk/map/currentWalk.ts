import type { Entry } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { visitState } from '../../../storage/visitState'

let walkPage: Entry | undefined

/** Stores that a walk is on; answers how to store its end, which does nothing once a newer walk has begun. */
export function markAsOnTour(page: Entry): () => void {
  walkPage = page
  inBackground(
    'Storing the start of a walk',
    visitState.set({ isWalking: false, isSubscribed: true, isOnTour: true }),
  )
  return () => {
    if (walkPage !== page) return
    walkPage = undefined
    inBackground('Storing the end of a walk', visitState.set({ isSubscribed: false, isOnTour: false }))
  }
}

/**
 * Closes the page of the walk that is on, wherever it lies. Left below the museum that it has led into, it would go on
 * refreshing and keep that museum's exhibits from opening by themselves.
 */
export function closeCurrentWalk() {
  walkPage?.close()
}
