/*
 * Holds what a tour's page shows and does. The constructor ties it to its entry on the navigation
 * stack, initState then reads the marks and the author, and leaving closes the tour before the
 * entry goes. Events use the selection as it was on opening, so a later change of the selection
 * doesn't alter which tour they name.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { visit } from '../../../indoor/visit'
import { visitEvents } from '../../../indoor/visitEvents'
import type { TourMarks } from '../../../local_database/operations/content/tourMarks'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { type Entry, refuseBack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { inBackground, reportFailure, takeEachStep } from '../../../platform/reportFailure'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { tourShareText } from '../../../shared/texts/shareText'
import { selection } from '../../../storage/selection'
import { ExhibitListState } from '../../exhibits/list/ExhibitListState'
import { Rating } from '../../feedback/Rating'
import { startWalk } from '../../walk/startWalk'
import { withMarks } from './listedTours'
import { setFavouriteTour } from './setFavouriteTour'

export class TourExhibitsPageState {
  readonly tour: TourDescription
  /** What was open when the page opened; its events keep to that. */
  readonly opened = selection.snapshot()
  /** Absent until the tour has been read. */
  marks?: TourMarks = undefined
  /** The museum's author, who is named under the description. */
  author: string | null = null
  readonly exhibits = new ExhibitListState(SQLiteProvider.db.getListOfTourExhibitsIds)
  /** The tab that is shown: 0 the description, 1 the exhibits. */
  selectedIndex = 0
  hasFailed = false
  readonly rating: Rating
  readonly #entry: Entry

  constructor(entry: Entry, { tour }: { tour: TourDescription }) {
    this.#entry = entry
    this.tour = tour
    // The item is a function because the marks are not read yet at this point; until they are, it
    // gives a rating of 0 from 0 people. The steps to the login close the tour before its museum.
    this.rating = new Rating(entry, {
      kind: 'museumTour',
      item: () => ({
        id: tour.tourId,
        name: tour.name ?? '',
        rating: this.marks?.rating ?? 0,
        countOfRatings: this.marks?.countOfRatings ?? 0,
      }),
      stepsToLogin: [() => visit.closeTour(this.opened), visit.closeMuseum],
    })
    entry.onBack = () => void this.leave()
    // The marks are observed by reference only: a change inside the object goes unnoticed, so they
    // must be replaced as a whole.
    makeAutoObservable(this, { tour: false, opened: false, exhibits: false, marks: observableRef })
  }

  async initState() {
    const { deleteOneTourSuggestion, getAuthorAboutMuseum } = SQLiteProvider.db
    void visitEvents.sendUserActionToMorvik({ action: 'Open tour', selection: this.opened })
    // Neither this nor the reading of the exhibits is awaited, so a failure there doesn't mark the
    // page as failed.
    inBackground('Taking a tour off the suggestions', deleteOneTourSuggestion(this.tour.tourId))
    inBackground("Reading a tour's exhibits", this.exhibits.initState())
    try {
      const [[marks], author] = await Promise.all([withMarks([this.tour]), getAuthorAboutMuseum()])
      this.author = author
      this.marks = marks
    } catch (failure) {
      // Shown by the page itself, under its title bar.
      reportFailure('Reading a tour', failure)
      this.hasFailed = true
    }
  }

  dispose() {
    this.exhibits.dispose()
  }

  onItemTapped(index: number) {
    this.selectedIndex = index
  }

  async entryIntoTour() {
    if (this.exhibits.exhibits?.length) await startWalk({ kind: 'museumTour', name: this.tour.name ?? '' })
    else ToastMsg.showMsg(S.noExhibits)
  }

  createDeleteFavoriteTour() {
    return tryOrTell('Changing a favourite', async () => {
      // Asks the database rather than the marks, which may not have been read yet.
      const isFavourite = !(await SQLiteProvider.db.isFavoriteTour(this.tour.tourId))
      if (!(await setFavouriteTour(this.tour, isFavourite))) return
      this.marks &&= { ...this.marks, isFavourite }
      ToastMsg.showMsg(isFavourite ? S.addFav : S.removedFav)
    })
  }

  shareTour() {
    return tryOrTell('Sharing a tour', () =>
      platform.share.text(tourShareText(this.opened.museumName ?? '', this.tour)),
    )
  }

  private async leave() {
    // Comes first, since the steps below take time and another press on back would start them
    // again.
    this.#entry.onBack = refuseBack
    await takeEachStep('A step out of a tour', [
      () => visit.closeTour(this.opened),
      () => selection.set({ tour: null }),
    ])
    // Last, so the page stays until the tour is closed and deselected.
    this.#entry.close()
  }
}
