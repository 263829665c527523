/*
 * Holds what an open city tour page shows and carries out what the visitor does there. The
 * constructor takes a snapshot of the selection and claims the back key; initState then loads the
 * stops, the linked museums and the favourite mark. Pins and route are derived from the loaded
 * stops, so map and list number them alike. Both ways out, going back and going to the login to
 * rate, run endCityTour before the page is left.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import type { Place } from '../../../geometry/position'
import { getUserPos } from '../../../indoor/positioning/visitorPosition'
import { visit } from '../../../indoor/visit'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import type { Entry } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { inBackground, takeEachStep } from '../../../platform/reportFailure'
import { setFavouriteCityTour } from '../../../services/favouriteCityTours'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { ask } from '../../../shared/dialogs/QuestionDialog'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'
import { showExhibitPopup } from '../../../shared/maps/popups/showExhibitPopup'
import { cityTourShareText } from '../../../shared/texts/shareText'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { visitState } from '../../../storage/visitState'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import { ExhibitListState } from '../../exhibits/list/ExhibitListState'
import { Rating } from '../../feedback/Rating'
import { startWalk } from '../../walk/startWalk'
import type { CityTourProps } from './CityTourProps'
import { endCityTour } from './endCityTour'
import { listedStops, markersOf } from './stops'

export class CityTourState {
  readonly tour: CityTourProps
  /** What was open when the page opened. */
  readonly opened = selection.snapshot()
  readonly stops: ExhibitListState
  /** The museums that stops stand for, by the stop's exhibit id. Private access is offered none. */
  linkedMuseums: ReadonlyMap<string, string> = new Map()
  /** The tab that is shown: 0 the description, 1 the stops. */
  selectedTab = 0
  /**
   * False until initState has read the database, and afterwards changed only once a change has
   * been stored.
   */
  isFavourite = false
  readonly rating: Rating
  readonly #entry: Entry

  constructor(entry: Entry, tour: CityTourProps) {
    this.#entry = entry
    this.tour = tour
    // Filtering and sorting happen before the list gets the stops, so a stop's index is final and
    // its number is index + 1 in rows and pins alike.
    this.stops = new ExhibitListState(async () =>
      listedStops(await SQLiteProvider.db.getExhibitsFromEdescOfCityTour(tour.tourId)),
    )
    this.rating = new Rating(entry, {
      kind: 'cityTour',
      item: () => ({ ...tour, id: tour.tourId }),
      stepsToLogin: [endCityTour],
    })
    // Going back only asks; the page closes after a yes, once the tour has ended.
    entry.onBack = () => void this.showExitCityTourDialog()
    // The tour and the snapshot are not reassigned. The map of linked museums is replaced as a
    // whole, so watching the reference is enough.
    makeAutoObservable(this, { tour: false, opened: false, stops: false, linkedMuseums: observableRef })
  }

  /** A part that fails is left out; the visitor still gets the rest of the page. */
  initState() {
    const { db } = SQLiteProvider
    const { tourId, museumId } = this.tour
    // Not awaited, so a slow start of positioning does not delay the stops. Until it finds the
    // visitor, userPos falls back on the loader's position.
    inBackground('Starting positioning', visit.startPositioning())
    return takeEachStep('Opening a city tour', [
      visit.openCityTour,
      () => this.stops.initState(),
      async () => {
        if (session.isPublic) this.linkedMuseums = await db.getLinkedMuseums(museumId)
      },
      async () => {
        this.isFavourite = await db.isFavoriteTour(tourId)
      },
      () => visitState.set({ isSubscribed: false, isOnTour: false, isFromSuggestions: false }),
    ])
  }

  dispose() {
    this.stops.dispose()
  }

  /**
   * Null only when neither positioning nor the loader has found the visitor.
   */
  get userPos(): Place | null {
    return getUserPos() ?? this.tour.position
  }

  /**
   * Empty both while the stops load and when none has a place; stops.exhibits tells the two apart.
   */
  get markers() {
    return markersOf(this.stops.exhibits ?? [])
  }

  /**
   * Taken from the pins, so the line skips stops without a place: latitudes 40, 42 and 140 give a
   * line from 40 to 42.
   */
  get routePoints() {
    return this.markers.map(({ place }) => place)
  }

  onItemTapped(index: number) {
    this.selectedTab = index
  }

  showStop(exhibit: MapExhibit) {
    showExhibitPopup({
      exhibit,
      shows: 'address',
      needsAddress: true,
      onVisitMuseum: museumId => void this.visitMuseum(museumId),
    })
  }

  visitMuseum(museumId: string) {
    return showVisitMuseumDialog({ museumId })
  }

  entryIntoCityTour() {
    return startWalk({ kind: 'cityTour', name: this.tour.name })
  }

  createOrDeleteFavoriteCityTour() {
    return tryOrTell('Changing a favourite', async () => {
      // The database is asked rather than the field, so the change turns round what is really
      // stored. If storing fails, the field keeps its value and no success message appears.
      const isFavourite = !(await SQLiteProvider.db.isFavoriteTour(this.tour.tourId))
      // The tour's own data has no author, so it comes from the snapshot.
      await setFavouriteCityTour({ ...this.tour, author: this.opened.author }, isFavourite)
      this.isFavourite = isFavourite
      ToastMsg.showMsg(isFavourite ? S.addFav : S.removedFav)
    })
  }

  shareCityTour() {
    const { name, description, path } = this.tour
    return tryOrTell('Sharing a city tour', () =>
      platform.share.text(cityTourShareText(name, description, path)),
    )
  }

  /** The question stays until the tour has ended, and keeps taps and the back key from the page meanwhile. */
  private showExitCityTourDialog() {
    return ask({
      title: () => S.questionCityTourExit,
      onYes: async () => {
        // The page must not close first, as the question covers it while the steps run.
        // endCityTour does not reject, so a failed step cannot keep the page open.
        await endCityTour()
        this.#entry.close()
      },
    })
  }
}
