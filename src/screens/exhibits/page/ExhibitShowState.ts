import { makeAutoObservable, observableRef } from 'mobx'
import { arrivals } from '../../../indoor/positioning/arrivals'
import type { Entry } from '../../../navigation/stack'
import { SingleTask } from '../../../services/SingleTask'
import type { ExhibitVariant } from './exhibitVariants'
import { type LoadedExhibit, loadExhibit } from './loadExhibit'
import { sendCloseExhibit } from './sendExhibitEvent'
import { forgetOnlineExhibit, storeCurrentExhibit } from './storeCurrentExhibit'

export interface ExhibitShowProps {
  /** The exhibit that the page opens with. */
  exhibit: LoadedExhibit
  /** The list that previous and next lead through, and the place of that exhibit in it. */
  exhibits: readonly { exhibitId: string }[]
  index: number
  variant: ExhibitVariant
}

/**
 * The way through a list of exhibits, and out of it. The page stays one entry of the stack all the way, so that its
 * opener learns when the visitor has left and the arrows keep the focus. `ShownExhibitState` is made anew at each step.
 */
export class ExhibitShowState {
  exhibit: LoadedExhibit
  index: number
  readonly change = new SingleTask()
  /** Whether the exhibit was reached by previous or next. */
  hasMoved = false
  #isLeaving = false
  /** The sending of the shown exhibit's "Close exhibit", once that has begun. */
  #closing?: Promise<void>
  readonly #entry: Entry
  readonly #props: ExhibitShowProps

  constructor(entry: Entry, props: ExhibitShowProps) {
    this.#entry = entry
    this.#props = props
    this.exhibit = props.exhibit
    this.index = props.index
    entry.onBack = () => void this.leave()
    makeAutoObservable(this, { exhibit: observableRef })
  }

  get hasNeighbours() {
    return this.#props.exhibits.length > 1
  }

  goToPreviousExhibit() {
    return this.move(-1)
  }

  goToNextExhibit() {
    return this.move(1)
  }

  async leave() {
    this.#isLeaving = true
    await this.closeExhibit()
    if (this.exhibit.online) forgetOnlineExhibit()
    this.#entry.close()
  }

  /** The neighbour is loaded before anything else happens: when that fails, the visitor stays where they are. */
  private async move(step: -1 | 1) {
    if (!this.hasNeighbours) return
    await this.change.run('Opening an exhibit', async () => {
      const { exhibits, variant } = this.#props
      const index = (this.index + step + exhibits.length) % exhibits.length
      const exhibit = await loadExhibit(exhibits[index].exhibitId, variant)
      if (this.isStaying()) await this.closeExhibit()
      if (this.isStaying()) this.show(exhibit, index)
    })
  }

  private show(exhibit: LoadedExhibit, index: number) {
    storeCurrentExhibit(exhibit)
    this.exhibit = exhibit
    this.index = index
    this.hasMoved = true
    this.#closing = undefined
  }

  private isStaying() {
    return this.#entry.isOpen && !this.#isLeaving
  }

  /** Sends the event once, also when back is pressed twice or during a move. */
  private closeExhibit() {
    this.#closing ??= this.sendClose()
    return this.#closing
  }

  /** The exhibit leaves the screen; a code may have led to another one in its place. */
  sendClose() {
    arrivals.markAsShown(this.exhibit.exhibitId)
    return sendCloseExhibit(this.exhibit, this.#props.variant)
  }
}
