import { makeAutoObservable, observableRef } from 'mobx'
import type { TourDescription } from '../../models/TourDescription'
import { inBackground } from '../../platform/reportFailure'
import { tryOrTell } from '../../services/tryOrTell'
import { type ListedTour, withMarks } from './listedTours'
import { openTour } from './openTour'
import { setFavouriteTour } from './setFavouriteTour'

/** A list of a museum's tours: all of them, or the favourites. */
export class TourListState {
  /** Absent until they have been read. */
  tours?: readonly ListedTour[] = undefined
  /** The one tour that shows its description in the place of its card. */
  infoTourId: string | null = null
  private isOpening = false
  private readonly read: () => Promise<TourDescription[]>

  constructor(read: () => Promise<TourDescription[]>) {
    this.read = read
    makeAutoObservable<this, 'read'>(this, { tours: observableRef, read: false })
  }

  async load() {
    this.tours = await withMarks(await this.read())
  }

  showInfo({ tourId }: TourDescription) {
    this.infoTourId = tourId
  }

  /** Also ends the recording that the description may be playing. */
  closeInfo() {
    this.infoTourId = null
  }

  async entryIntoTourExhibitList(tour: TourDescription) {
    if (this.isOpening) return
    this.isOpening = true
    this.closeInfo()
    await openTour(tour)
    this.isOpening = false
    inBackground('Reading the tours again', this.load())
  }

  changeFavourite(tour: TourDescription, isFavourite: boolean) {
    return tryOrTell('Changing a favourite', async () => {
      await setFavouriteTour(tour, isFavourite)
      await this.load()
    })
  }
}
