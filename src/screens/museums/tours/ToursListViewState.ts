/*
 * Holds what a museum's list of tours shows and does: the search, the suggested tours and the
 * start of the free tour. The nested list state loads the tours, and the getters here derive their
 * results from it, so a reload reaches the searched and the suggested tours alike. Suggestions are
 * kept as ids only, and are read again whenever the database tells of a change. `initState` starts
 * that following and `dispose` ends it.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { visitEvents } from '../../../indoor/visitEvents'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { inBackground } from '../../../platform/reportFailure'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { showNotice } from '../../../shared/dialogs/showNotice'
import { matchesSearch } from '../../../shared/texts/matchesSearch'
import { options } from '../../../storage/options'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { showGoToLoginPageDialog } from '../../accounts/showGoToLoginPageDialog'
import { startWalk } from '../../walk/startWalk'
import type { ListedTour } from './listedTours'
import { showSuggestedTours } from './showSuggestedTours'
import { TourListState } from './TourListState'

export class ToursListViewState {
  readonly list = new TourListState(SQLiteProvider.db.getAllTours)
  searchText = ''
  /**
   * Kept as text, because `suggestedTours` compares them with a tour's id by `===`. Only the
   * assignment of a new array is observed, so the array must be replaced and not changed in place.
   */
  private suggestedIds: readonly string[] = []
  #stopFollowing?: () => void

  constructor() {
    makeAutoObservable<this, 'suggestedIds'>(this, { list: false, suggestedIds: observableRef })
  }

  /**
   * Follows before the first read, so that no change falls between the two. The read isn't awaited
   * and can't hold up the list. For guests and private accounts nothing is followed, and the ids
   * stay empty.
   */
  async initState() {
    if (session.isPublic && !session.isGuest) {
      const pull = () => inBackground('Reading the suggested tours', this.pullSuggestionsFromDb())
      this.#stopFollowing = SQLiteProvider.db.onSuggestionsChanged(pull)
      pull()
    }
    await this.list.initState()
  }

  dispose() {
    this.#stopFollowing?.()
    this.list.dispose()
  }

  /** The tours whose name holds the search text, in the list's order. */
  get filteredTours(): readonly ListedTour[] {
    // Until the list has loaded there are no tours, and the result is empty.
    return (this.list.tours ?? []).filter(({ tour }) => matchesSearch(tour.name, this.searchText))
  }

  onItemChanged(searchText: string) {
    this.searchText = searchText
  }

  /** A guest gets no suggestions, and is shown the button as a reason to log in. */
  get offersSuggestions() {
    return session.isPublic && (options.autoSuggest || session.isGuest)
  }

  /** A tour without a text in the open language and age category can't be opened, and is left out. */
  get suggestedTours(): readonly ListedTour[] {
    // Keeps the order of the suggestions, not that of the list. An id that isn't listed gives an
    // empty array, which `flatMap` drops: the ids 1, 3 and 4 with the tours 1, 2 and 3 give the
    // tours 1 and 3.
    return this.suggestedIds.flatMap(id => this.list.tours?.find(({ tour }) => tour.tourId === id) ?? [])
  }

  showSuggestions() {
    // Asked first, because a guest's suggestions are empty and would otherwise lead to the notice
    // about loading.
    if (session.isGuest) {
      void showGoToLoginPageDialog({ title: () => S.guestSuggestionsDir })
    } else if (this.suggestedTours.length === 0) {
      showNotice(() => S.loadingSuggTour)
    } else {
      this.list.closeInfo()
      // The getter builds a new array for each change, so the one handed over here stays as it is
      // while the sheet is open.
      showSuggestedTours(this.suggestedTours, tour => void this.openTourSuggestion(tour))
    }
  }

  entryIntoFreeTour() {
    return tryOrTell('Starting the free tour', async () => {
      // The walk starts only if this check answers true, whatever its name suggests. On false the
      // visitor gets a message and stays on the list.
      if (!(await SQLiteProvider.db.checkIfEDescriptionsAreEmpty())) return ToastMsg.showMsg(S.noExhibits)
      this.list.closeInfo()
      await startWalk({ kind: 'freeTour' })
    })
  }

  private openTourSuggestion(tour: TourDescription) {
    // Sent before the tour is entered, when the selection may still hold another tour; hence the
    // tapped one is put over the snapshot. Nothing waits for the sending.
    void visitEvents.sendUserActionToMorvik({
      action: 'Open Suggestion Tour',
      selection: { ...selection.snapshot(), tour: tour.tourId },
    })
    return this.list.entryIntoTourExhibitList(tour)
  }

  private async pullSuggestionsFromDb() {
    const rows = await SQLiteProvider.db.getSuggestionsTours()
    this.suggestedIds = rows.map(row => String(row.exhibitOrTourId))
  }
}
