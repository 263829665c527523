/*
 * Joins the open museum's two favourite lists into the state of one tab. Each list reads itself;
 * this class starts and disposes them together and passes removals from either to the page's
 * `Removals`. That object keeps the callbacks made here, so an undo may run after `dispose` and
 * must not depend on the lists.
 */
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { ListedExhibit } from '../../models/exhibits/ListedExhibit'
import type { TourDescription } from '../../models/tours/TourDescription'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { setFavouriteExhibit } from '../../shared/exhibits/exhibitActions'
import { selection } from '../../storage/selection'
import { ExhibitListState } from '../exhibits/list/ExhibitListState'
import { setFavouriteTour } from '../museums/tours/setFavouriteTour'
import { TourListState } from '../museums/tours/TourListState'
import type { Removals } from './Removals'

/** The state of the favourites tab: the open museum's favourite tours and exhibits. */
export class FavoritesListViewWidget {
  readonly favoriteTours = new TourListState(SQLiteProvider.db.getAllFavToursByMuseumId)
  readonly favoriteExhibits = new ExhibitListState(SQLiteProvider.db.getAllFavExhibitsByMuseumId)
  /** What the lists were read for. An undo puts its favourite back there, whatever is open by then. */
  readonly #open = selection.snapshot()
  readonly #removals: Removals
  #stopFollowing?: () => void

  constructor(_entry: Entry, { removals }: { removals: Removals }) {
    this.#removals = removals
  }

  async initState() {
    // Follows changes before the first read, so that none made in the meantime is missed. Only the
    // exhibits are read again here.
    this.#stopFollowing = SQLiteProvider.db.onExhibitMarksChanged(() =>
      inBackground('Reading the favourite exhibits', this.favoriteExhibits.load()),
    )
    await Promise.all([this.favoriteTours.initState(), this.favoriteExhibits.initState()])
  }

  dispose() {
    // The call is optional, because `dispose` may come before `initState` has set it.
    this.#stopFollowing?.()
    this.favoriteTours.dispose()
    this.favoriteExhibits.dispose()
  }

  deleteFavoriteTour(tour: TourDescription) {
    return this.#removals.remove({
      name: tour.name ?? '',
      setFavourite: isFavourite => setFavouriteTour(tour, isFavourite),
    })
  }

  deleteFavoriteExhibit({ exhibitId, name }: ListedExhibit) {
    // Without a `canBeUndone`, each successful removal replaces the earlier offer.
    return this.#removals.remove({
      name: name ?? '',
      // An exhibit removed in museum 1 in English goes back there, even if museum 2 in German is
      // selected at the undo.
      setFavourite: isFavourite =>
        setFavouriteExhibit(exhibitId, isFavourite, { open: this.#open, userAsText: true }),
    })
  }
}
