import { makeAutoObservable, observableRef } from 'mobx'
import { isPlanOfFloor } from '../../../geometry/floorPlan'
import type { Place } from '../../../geometry/position'
import { positionOf } from '../../../geometry/sortByDistance'
import { getUserPos, visitorPosition } from '../../../indoor/positioning/visitorPosition'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import type { Entry } from '../../../navigation/stack'
import type { PlanImage } from '../../../services/content/floorPlans'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'
import { PlanController } from '../../../shared/maps/plans/PlanController'
import { showExhibitPopup } from '../../../shared/maps/popups/showExhibitPopup'
import { showSideList } from '../../../shared/maps/showSideList'
import type { MapLine } from '../../../shared/maps/tiles/TileMap'
import { getDistanceDescFromBuild } from '../../../shared/texts/distanceText'
import { selection } from '../../../storage/selection'
import { visitState } from '../../../storage/visitState'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import { openExhibit } from '../page/openExhibit'
import { startView } from './startView'

export interface LocatedExhibit {
  exhibit: ListedExhibit
  /** Its index in the list that it comes from. */
  row: number
  place: Place
  /** The floor plan that holds the exhibit. */
  mapImage: PlanImage | null
}

export interface MultipleExhibitsWithUserPos {
  /** At least one, in the order in which they are numbered. */
  exhibits: readonly LocatedExhibit[]
  /** The map stands beside its list and takes that list's numbers. It has no route, and its popups open nothing. */
  isEmbedded?: boolean
}

/** The map of several exhibits. It shows where the visitor was when it opened. */
export class MultipleExhibitShowOnMapState {
  readonly userPos = getUserPos()
  /** A GPS fix is too rough to be drawn on a floor plan. */
  readonly beaconUserPos = visitorPosition.latestBeaconPosition
  /** The floor plans that hold exhibits, in the order of those. None while the visitor is outside. */
  readonly plans: readonly PlanImage[]
  /** The floor plan that is shown; null for the tile map. */
  currentLayout: PlanImage | null
  /** The route of the open tour, for the tile map. */
  readonly lines: readonly MapLine[]
  readonly planController = new PlanController('once')
  readonly #props: MultipleExhibitsWithUserPos

  constructor(_: Entry, props: MultipleExhibitsWithUserPos) {
    this.#props = props
    const { exhibits, isEmbedded } = props
    const images = visitorPosition.isInside ? exhibits.flatMap(({ mapImage }) => mapImage ?? []) : []
    this.plans = [...new Map(images.map(image => [image.plan.id, image])).values()]
    this.currentLayout = this.plans[0] ?? null
    const hasRoute = !isEmbedded && !visitState.isOnTour && selection.tour !== null
    this.lines = hasRoute ? [{ kind: 'route', points: exhibits.map(({ place }) => place), width: 2 }] : []
    makeAutoObservable(this, {
      userPos: false,
      beaconUserPos: false,
      plans: false,
      currentLayout: observableRef,
      lines: false,
    })
  }

  /** Those of the floor plan that is shown, or all of them on the tile map. */
  get shownExhibits(): MapExhibit[] {
    const plan = this.currentLayout?.plan
    return this.#props.exhibits
      .filter(({ mapImage }) => !plan || mapImage?.plan.id === plan.id)
      .map(({ exhibit, row, place }, index) => ({
        id: exhibit.exhibitId,
        name: exhibit.name ?? '',
        photo: exhibit.photo,
        place,
        number: (this.#props.isEmbedded ? row : index) + 1,
        distance: positionOf(exhibit)
          ? getDistanceDescFromBuild(exhibit.latitude, exhibit.longitude, this.userPos, 'exhibits')
          : undefined,
        isIndoors: !plan && exhibit.map !== 'external',
      }))
  }

  /** Floors lie above each other: by its place alone the visitor would stand on the plans of them all. */
  get visitorOnPlan(): Place | null {
    const plan = this.currentLayout?.plan
    return plan && isPlanOfFloor(plan, this.beaconUserPos?.floor) ? this.beaconUserPos : null
  }

  get start() {
    return startView(this.#props.exhibits[0].place, this.userPos, 16)
  }

  /** Whether a sheet can list the exhibits that lie on one spot. Its rows open them, which an embedded map doesn't. */
  get listsHeaps() {
    return !this.#props.isEmbedded
  }

  pickLayout(image: PlanImage) {
    this.currentLayout = image
  }

  showAlertDialog(exhibit: MapExhibit, overlapping?: readonly MapExhibit[]) {
    const { isEmbedded } = this.#props
    showExhibitPopup(
      {
        exhibit: isEmbedded ? { ...exhibit, number: undefined } : exhibit,
        shows: this.currentLayout ? 'room' : 'address',
        onOpen: isEmbedded ? undefined : ({ id }) => void openExhibit([{ exhibitId: id }]),
        onVisitMuseum: museumId => void showVisitMuseumDialog({ museumId }),
      },
      overlapping,
    )
  }

  /** Previous and next on the page of a listed exhibit lead through the list. */
  showSideList() {
    const exhibits = this.shownExhibits
    const ids = exhibits.map(({ id }) => ({ exhibitId: id }))
    showSideList({ exhibits: () => exhibits, onOpen: index => void openExhibit(ids, index) })
  }
}
