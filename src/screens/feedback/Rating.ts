import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { SingleTask } from '../../services/SingleTask'
import { type RatedItem, showRatingDialog } from '../../shared/dialogs/showRatingDialog'
import { ratingSummary } from '../../shared/texts/ratingText'
import { session } from '../../storage/session'
import { showGoToLoginPageDialog } from '../accounts/showGoToLoginPageDialog'

const kinds = {
  museum: { ratings: 'museumRatings', title: () => S.rateMuseum, loginTitle: () => S.loginRateMuseum },
  museumTour: { ratings: 'tourRatings', title: () => S.rateTourMuseum, loginTitle: () => S.loginRateTour },
  cityTour: {
    ratings: 'tourRatings',
    title: () => S.rateTourCityTour,
    loginTitle: () => S.loginRateCityTour,
  },
} as const

interface RatingOptions {
  kind: keyof typeof kinds
  /** What the page shows, as far as it has been read. */
  item: () => Omit<RatedItem, 'ratings' | 'title'>
  /** Ends the page's part of the visit for a guest who goes to the login. */
  stepsToLogin: readonly (() => unknown)[]
}

/** The rating in the title bar of a museum, a tour or a city tour. */
export class Rating {
  /** Runs while the visitor's earlier rating is fetched. */
  readonly opening = new SingleTask()
  readonly #page: Entry
  readonly #options: RatingOptions

  constructor(page: Entry, options: RatingOptions) {
    this.#page = page
    this.#options = options
    makeAutoObservable(this)
  }

  get summary() {
    const { rating, countOfRatings } = this.#options.item()
    return ratingSummary(rating, countOfRatings)
  }

  /** A guest has to log in first. */
  async rate() {
    const { kind, item, stepsToLogin } = this.#options
    const { ratings, title, loginTitle } = kinds[kind]
    if (session.isGuest) return showGoToLoginPageDialog({ title: loginTitle, firstSteps: stepsToLogin })
    await this.opening.run('Opening a rating', () =>
      showRatingDialog(this.#page, { ...item(), ratings, title }),
    )
  }
}
