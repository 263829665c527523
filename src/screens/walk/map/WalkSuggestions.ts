import { makeAutoObservable, observableRef } from 'mobx'
import { IsCityTourPicker } from '../../../config'
import { nearestFirst } from '../../../geometry/nearestFirst'
import type { Place } from '../../../geometry/position'
import { positionOf } from '../../../geometry/sortByDistance'
import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { inBackground } from '../../../platform/reportFailure'
import { showNotice } from '../../../shared/dialogs/showNotice'
import { distanceText } from '../../../shared/texts/distanceText'
import { options } from '../../../storage/options'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { showGoToLoginPageDialog } from '../../accounts/showGoToLoginPageDialog'
import { endCityTour } from '../../city_tours/page/endCityTour'
import { showSuggestedExhibits } from './showSuggestedExhibits'

/** The exhibits that the location service suggests during a walk. */
export class WalkSuggestions {
  /** One without a text in the open language and age category can't be opened, and is left out. */
  exhibits: readonly ListedExhibit[] = []
  readonly #opened = selection.snapshot()
  readonly #isOnCityTour = IsCityTourPicker.currentIsCityTour
  #stopFollowing?: () => void

  constructor() {
    makeAutoObservable(this, { exhibits: observableRef })
  }

  /** A guest gets no suggestions, and is shown the button as a reason to log in. */
  get areOffered() {
    const hasOwnWay = this.#opened.tour === '0' || this.#isOnCityTour
    return hasOwnWay && session.isPublic && (options.autoSuggest || session.isGuest)
  }

  start() {
    if (!this.areOffered || session.isGuest) return
    const read = () => inBackground('Reading the suggested exhibits', this.read())
    this.#stopFollowing = SQLiteProvider.db.onSuggestionsChanged(read)
    read()
  }

  dispose() {
    this.#stopFollowing?.()
  }

  show(userPos: Place | null) {
    if (session.isGuest) {
      void showGoToLoginPageDialog({ title: () => S.guestSuggestionsDir, firstSteps: this.stepsOutOfVisit() })
    } else if (this.exhibits.length === 0) {
      showNotice(() => S.loadingSuggestions)
    } else {
      showSuggestedExhibits(withDistances(this.exhibits, userPos))
    }
  }

  private stepsOutOfVisit() {
    return [this.#isOnCityTour ? endCityTour : visit.closeMuseum]
  }

  private async read() {
    const { db } = SQLiteProvider
    // Both queries start at once, so that an older reading can't end after a newer one.
    const [rows, listed] = await Promise.all([db.getSuggestionsExhibits(), db.getExhibitsFromEdesc()])
    const ids = new Set(rows.map(row => String(row.exhibitOrTourId)))
    this.exhibits = listed.filter(({ exhibitId }) => ids.has(exhibitId))
  }
}

const withDistances = (exhibits: readonly ListedExhibit[], userPos: Place | null) =>
  nearestFirst(exhibits, userPos, positionOf).map(({ item: exhibit, metres }) => ({
    exhibit,
    distance: metres === null ? '' : distanceText(metres, 'exhibits'),
  }))
