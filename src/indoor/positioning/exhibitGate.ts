import { observable } from 'mobx'
import { inBackground } from '../../platform/reportFailure'

/** Why no exhibit may open by itself: the visitor's pause button, something on the screen, or the last announcement. */
type GateReason = 'button' | 'dialog' | 'page' | 'announcement'

/** Gets the exhibits' ids in the order in which they are to be shown. The gate stays closed until its work has ended. */
type Listener = (exhibitIds: readonly string[]) => Promise<unknown>

/**
 * The one way by which exhibits open by themselves. It is open while somebody listens and nobody holds it closed.
 * What is announced at a closed gate is dropped, not kept: by the time it opens, the visitor has walked on.
 */
class ExhibitGate {
  readonly #holds = observable.set<{ reason: GateReason }>([], { deep: false })
  #listening?: { listener: Listener; release?: () => void }

  get isOpen() {
    return this.#listening !== undefined && this.#holds.size === 0
  }

  /** Observable, for a button that shows whether it holds the gate. */
  isClosedBy(reason: GateReason) {
    return [...this.#holds].some(hold => hold.reason === reason)
  }

  /** Closes the gate; answers how to give this hold back. Giving it back twice does nothing. */
  close(reason: GateReason): () => void {
    const hold = { reason }
    this.#holds.add(hold)
    return () => void this.#holds.delete(hold)
  }

  /** Keeps the gate closed until the work has ended, however it ends. */
  closeWhile<T>(reason: GateReason, work: Promise<T>): Promise<T> {
    return work.finally(this.close(reason))
  }

  /** Takes the place of any earlier listener, without waiting for that one's work; answers how to stop. */
  listen(listener: Listener): () => void {
    this.stopListening()
    const listening = { listener }
    this.#listening = listening
    return () => {
      if (this.#listening === listening) this.stopListening()
    }
  }

  announce(exhibitIds: readonly string[]) {
    const listening = this.#listening
    if (!listening || !this.isOpen) return
    listening.release = this.close('announcement')
    const show = async () => listening.listener(exhibitIds)
    inBackground('Showing near exhibits', show().finally(listening.release))
  }

  /** For tests, which start the app anew. */
  reset() {
    this.stopListening()
    this.#holds.clear()
  }

  private stopListening() {
    this.#listening?.release?.()
    this.#listening = undefined
  }
}

export const exhibitGate = new ExhibitGate()
