import { makeAutoObservable, observableRef } from 'mobx'
import { SingleTask } from '../../services/SingleTask'

export interface Favourite {
  name: string
  /** Stores it or takes it away, and answers whether that was done. It tells the visitor of a failure itself. */
  setFavourite: (isFavourite: boolean) => Promise<boolean | undefined>
  /** Asked after the removal. A no leaves the offer of an earlier removal as it is. */
  canBeUndone?: () => Promise<boolean>
}

/**
 * Removes favourites of any kind, and keeps the last one for an undo. It belongs to the page, not to a list: the
 * offer outlasts a change of tab.
 */
export class Removals {
  /** The favourite that can be put back, for as long as `UndoBar` shows it. */
  undoable: Favourite | null = null
  /** Counts the removals, so that each gets a bar of its own, with the full time. */
  count = 0
  readonly #removal = new SingleTask()

  constructor() {
    makeAutoObservable(this, { undoable: observableRef })
  }

  remove(favourite: Favourite) {
    return this.#removal.run('Removing a favourite', async () => {
      if (!(await favourite.setFavourite(false))) return
      if (favourite.canBeUndone && !(await favourite.canBeUndone())) return
      this.undoable = favourite
      this.count += 1
    })
  }

  async undo() {
    const favourite = this.undoable
    this.endOffer()
    await favourite?.setFavourite(true)
  }

  endOffer() {
    this.undoable = null
  }
}
