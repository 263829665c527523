import { makeAutoObservable, observableRef } from 'mobx'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { SingleTask } from '../../../services/SingleTask'
import { selection } from '../../../storage/selection'
import { pages } from '../../pages'
import { type ListedTour, withMarks } from './listedTours'
import { favouriteTourChanges } from './setFavouriteTour'

/**
 * A list of a museum's tours, all of them or the favourites, which follows changes of the favourites. The state of
 * the screen that shows it owns one, and passes its own `initState` and `dispose` on.
 */
export class TourListState {
  /** Absent until they have been read. */
  tours?: readonly ListedTour[] = undefined
  /** Whether the tours could not be read. */
  hasFailed = false
  /** The one tour that shows its description in the place of its card. */
  infoTourId: string | null = null
  readonly #opening = new SingleTask()
  #stopFollowing?: () => void
  readonly #read: () => Promise<TourDescription[]>

  constructor(read: () => Promise<TourDescription[]>) {
    this.#read = read
    makeAutoObservable(this, { tours: observableRef })
  }

  async initState() {
    this.#stopFollowing = favouriteTourChanges.add(() => inBackground('Reading the tours again', this.load()))
    try {
      await this.load()
    } catch (failure) {
      this.hasFailed = true
      throw failure
    }
  }

  dispose() {
    this.#stopFollowing?.()
  }

  async load() {
    this.tours = await withMarks(await this.#read())
  }

  showInfo({ tourId }: TourDescription) {
    this.infoTourId = tourId
  }

  /** Also ends the recording that the description may be playing. */
  closeInfo() {
    this.infoTourId = null
  }

  /** Makes a tour the current one and opens its page. Ends when that page has gone, and never rejects. */
  entryIntoTourExhibitList(tour: TourDescription) {
    return this.#opening.run('Opening a tour', async () => {
      this.closeInfo()
      // The selection holds the tour at once, so the page needn't wait for the store.
      const stored = selection.set({ tour: tour.tourId })
      const page = stack.push(pages['/listTourExhibits']({ tour }))
      await stored
      await page.closed
    })
  }
}
