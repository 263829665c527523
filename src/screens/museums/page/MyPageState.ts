/*
 * Holds what the museum page and its bars share: the selected tab, the rating, the favourite mark
 * and the pending removals. `initState` starts the visit, sets off the slow work in the background
 * and then reads the museum's values from the database, ending with a question about old marks.
 * Leaving goes through a question too, and `endVisit` runs after a yes.
 */
import { makeAutoObservable } from 'mobx'
import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { inBackground } from '../../../platform/reportFailure'
import { downloadMapImages } from '../../../services/content/floorPlans'
import { fetchPhotosOfOpenMuseum } from '../../../services/content/museumPhotos'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { ask } from '../../../shared/dialogs/QuestionDialog'
import { museumShareText } from '../../../shared/texts/shareText'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { visitState } from '../../../storage/visitState'
import { Removals } from '../../favourites/Removals'
import { Rating } from '../../feedback/Rating'
import { pages } from '../../pages'
import { endVisit } from './endVisit'

export class MyPageState {
  tabIndex = 0
  /**
   * Taken once, when the page opens, so later actions keep to this museum.
   */
  readonly museumId = selection.museum ?? ''
  readonly museumName = selection.museumName ?? ''
  /**
   * Shown until the database has been read.
   */
  avgRating = '0'
  countOfRatings = '0'
  isFavourite = false
  readonly rating: Rating
  readonly removals = new Removals()
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    this.rating = new Rating(entry, {
      kind: 'museum',
      // A function, because the rating is read from the database after this constructor has run; a
      // plain object would keep the zeros.
      item: () => ({
        id: this.museumId,
        name: this.museumName,
        rating: this.avgRating,
        countOfRatings: this.countOfRatings,
      }),
      stepsToLogin: [visit.closeMuseum],
    })
    // Going back asks first instead of closing the page.
    entry.onBack = () => this.showExitMuseumDialog()
    makeAutoObservable(this)
  }

  async initState() {
    // The page doesn't wait for positioning, floor plans or photos, which may be slow or fail
    // without holding up the reads below.
    inBackground('Finding the visitor in the museum', visit.startPositioning())
    visit.openMuseum()
    inBackground('Fetching the floor plans', downloadMapImages())
    inBackground("Fetching the museum's photos", fetchPhotosOfOpenMuseum())
    await visitState.set({ isSubscribed: false, isOnTour: false, isFromSuggestions: false })
    const { getAvgRatingOfMuseum, getCountOfRatingsOfMuseum, isFavoriteMuseum } = SQLiteProvider.db
    this.avgRating = await getAvgRatingOfMuseum()
    this.countOfRatings = await getCountOfRatingsOfMuseum()
    this.isFavourite = await isFavoriteMuseum(this.museumId)
    // Comes last, so the rating and the favourite mark are in place before a question covers the
    // page.
    await this.askUserToKeepMarkedExhibits()
  }

  changeTab(index: number) {
    this.tabIndex = index
  }

  showExitMuseumDialog() {
    void ask({ title: () => S.questionMuseumExit, onYes: endVisit })
  }

  createDeleteFavoriteMuseum() {
    return tryOrTell('Changing a favourite', async () => {
      const { createFavMuseum, deleteFavMuseum } = SQLiteProvider.db
      // The mark flips after the database has changed, so a failed write leaves it as it was. Both
      // functions are called without their object and must not rely on `this`.
      await (this.isFavourite ? deleteFavMuseum : createFavMuseum)(this.museumId)
      this.isFavourite = !this.isFavourite
      ToastMsg.show(this.isFavourite ? S.addFav : S.removedFav)
    })
  }

  showOnMap() {
    return tryOrTell('Showing a museum on the map', async () => {
      const [museum] = await SQLiteProvider.db.getMuseumDetailsById()
      // A second tap during the read finds the map in front.
      if (!museum || stack.top !== this.#entry) return
      // The map gets a list of one, which makes it use the museum's name as its title. That name
      // is the one shown on this page, not the one in the row.
      stack.push(pages['/museumOnMap']({ museums: [{ ...museum, name: this.museumName }] }))
    })
  }

  shareMuseum() {
    return tryOrTell('Sharing a museum', async () =>
      platform.share.text(await museumShareText(this.museumId, this.museumName)),
    )
  }

  /**
   * Offers to clear the seen marks of an earlier visit, which would mislead somebody else who uses the phone today.
   */
  private async askUserToKeepMarkedExhibits() {
    const { checkIfMarkedExhibits, setExhibitsNotMarked } = SQLiteProvider.db
    // The session is checked first, which spares other visitors the database read.
    if (!session.isPublic || !(await checkIfMarkedExhibits())) return
    // The visitor may have opened something else during that read, and the question would then
    // cover the wrong page.
    if (stack.top !== this.#entry) return
    // Not awaited, so `initState` ends while the question is still open.
    void ask({ title: () => S.seen, text: () => S.contentSeen, onYes: setExhibitsNotMarked })
  }
}
