/*
 * Keeps the favourite museums and city tours as they were last read from the local database. The
 * lists are not edited in memory: a removal or an undo writes first and then reads everything
 * again through `change`. `initState` makes the first read and follows the page stack, so that the
 * lists are also read when the page returns to the front, until `dispose` ends this. One
 * `Removals` serves both kinds, so they share a single offer to undo.
 */
import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { LangPicker } from '../../config'
import type { MuseumMarks } from '../../local_database/operations/catalogue/museumMarks'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Museum } from '../../models/museums/Museum'
import type { FavoritesTours } from '../../models/tours/FavoritesTours'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { createFavoriteCityTour, deleteFavoriteCityTour } from '../../services/favouriteCityTours'
import { tryOrTell } from '../../services/tryOrTell'
import { isOnline } from '../../transfer/isOnline'
import { enterCityTour } from '../entrance/enterCityTour'
import { enterMuseum } from '../entrance/enterMuseum'
import type { EntryHost } from '../entrance/openMuseum'
import type { HomeOptions } from '../home/HomeFrameState'
import { returnHome } from '../home/returnHome'
import { pages } from '../pages'
import { Removals } from './Removals'

const { db } = SQLiteProvider

/**
 * Pages opened by entering are pushed on top of the favourites, so closing them leads back here
 * and causes a new read.
 */
const host: EntryHost = { open: page => stack.push(page), needsAgeCategories: true }

/** The state of the drawer's favourites: museums and city tours. */
export class FavoritesFragmentListViewWidget {
  readonly removals = new Removals()
  /** The lists and the marks are absent until they are read. */
  favMuseums?: readonly Museum[] = undefined
  favCityTours?: readonly FavoritesTours[] = undefined
  marks?: MuseumMarks = undefined
  hasFailed = false
  /** The museum and the city tour whose rows show their details; empty when none does. */
  openMuseumId = ''
  openCityTourId = ''
  readonly #entry: Entry
  /**
   * Starts as a function that does nothing, so `dispose` may be called before `initState`.
   */
  #stopFollowing = () => {}

  constructor(entry: Entry, home: HomeOptions) {
    this.#entry = entry
    entry.onBack = () => returnHome(entry, home)
    // These three are observed by reference: assigning a new value is noticed, changing an array
    // in place is not.
    makeAutoObservable(this, { favMuseums: observableRef, favCityTours: observableRef, marks: observableRef })
  }

  async initState() {
    // A museum or a city tour that was entered from here may have been taken off the favourites.
    this.#stopFollowing = reaction(
      () => stack.topPage === this.#entry,
      isInFront => isInFront && void this.read(),
    )
    // A reaction does not run at its start, only when the watched value changes, so the first read
    // has to be made here.
    await this.read()
  }

  dispose() {
    this.#stopFollowing()
  }

  exploreMuseums() {
    // Replaces the favourites instead of covering them, so going back does not lead here again.
    this.#entry.replace(pages['/dwidget']())
  }

  exploreCityTours() {
    this.#entry.replace(pages['/dwidget2']())
  }

  showMuseumInfo({ id }: Museum) {
    this.openMuseumId = id
  }

  showCityTourInfo({ tourId }: FavoritesTours) {
    this.openCityTourId = tourId
  }

  onTapMuseum(museum: Museum) {
    // With the details of museum '1' open, a tap on '1' closes them, while a tap on '2' enters '2'
    // and leaves '1' open.
    if (this.openMuseumId === museum.id) this.openMuseumId = ''
    else inBackground('Entering a museum', enterMuseum(host, museum))
  }

  onTapCityTour(tour: FavoritesTours) {
    if (this.openCityTourId === tour.tourId) this.openCityTourId = ''
    else inBackground('Entering a city tour', enterCityTour(host, { ...tour, name: tour.tourName }))
  }

  deleteFavoriteMuseum({ id, name }: Museum) {
    return this.removals.remove({
      name: name ?? '',
      // `Removals` calls this with false at once and keeps it, to call it with true on an undo.
      setFavourite: isFavourite =>
        this.change(() => (isFavourite ? db.createFavMuseum(id) : db.deleteFavMuseum(id))),
    })
  }

  deleteFavoriteCityTour(tour: FavoritesTours) {
    return this.removals.remove({
      name: tour.tourName ?? '',
      // The closure keeps the whole tour, because the undo has to rebuild the record after its row
      // is gone.
      setFavourite: isFavourite =>
        this.change(() => (isFavourite ? createFavoriteCityTour(tour) : deleteFavoriteCityTour(tour))),
      // The tour's photo goes with it, and only the server has another copy.
      canBeUndone: isOnline,
    })
  }

  private change(write: () => Promise<unknown>) {
    // The answer true tells `Removals` that the write was done. As `read` never rejects, a failed
    // read after a good write still counts as done, and shows through `hasFailed` instead.
    return tryOrTell('Changing a favourite', async () => {
      await write()
      await this.read()
      return true
    })
  }

  /** Never rejects. */
  private async read() {
    const language = LangPicker.currentLanguage
    try {
      // Nothing is assigned before all three queries have succeeded, so a failure leaves the
      // earlier values untouched.
      const [museums, marks, cityTours] = await Promise.all([
        db.getAllFavMuseums(language),
        db.getMuseumMarks(language),
        db.getAllFavCityTours(),
      ])
      this.favMuseums = museums
      this.marks = marks
      this.favCityTours = cityTours
      this.hasFailed = false
    } catch (failure) {
      reportFailure('Reading the favourites', failure)
      // Kept as a flag rather than thrown, since the reaction in `initState` drops the promise and
      // nobody would handle a rejection.
      this.hasFailed = true
    }
  }
}
