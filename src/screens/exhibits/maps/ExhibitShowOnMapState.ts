import type { Place, UserPosition } from '../../../geometry/position'
import { getUserPos, visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { visitEvents } from '../../../indoor/visitEvents'
import type { Entry } from '../../../navigation/stack'
import type { PlanImage } from '../../../services/content/floorPlans'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'
import { PlanController } from '../../../shared/maps/plans/PlanController'
import { showExhibitPopup } from '../../../shared/maps/popups/showExhibitPopup'
import { selection } from '../../../storage/selection'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import { startView } from './startView'

export interface ExhibitsWithUserPos {
  exhibit: MapExhibit
  floor: number | null
  /** The floor plan that holds the exhibit. */
  mapImage: PlanImage | null
  /** The exhibit is one that the server has found for a code: its popup offers the museum that it stands for. */
  fromOnlinePage?: boolean
  /** Whether the floor plan keeps coming back to the visitor. */
  followUser?: boolean
  /** A GPS position of the opener's own, in the place of that of positioning. */
  userPos?: Place
}

/** The map of one exhibit. It shows where the visitor was when it opened. */
export class ExhibitShowOnMapState {
  readonly userPos: UserPosition | null
  /** The floor plan to show; null for the tile map. */
  readonly plan: PlanImage | null
  /** Where the visitor is drawn: only on the exhibit's floor, and on a floor plan only by beacons. */
  readonly visitor
  readonly planController: PlanController
  readonly #props: ExhibitsWithUserPos

  constructor(_: Entry, props: ExhibitsWithUserPos) {
    this.#props = props
    this.userPos = props.userPos ? { ...props.userPos, floor: 0 } : getUserPos()
    this.plan = this.userPos && visitorPosition.isInside ? props.mapImage : null
    const position = this.plan ? visitorPosition.latestBeaconPosition : this.userPos
    this.visitor = position?.floor === props.floor ? position : null
    this.planController = new PlanController(props.followUser ? 'following' : 'never')
  }

  get start() {
    return startView(this.#props.exhibit.place, this.userPos, 17)
  }

  showAlertDialog() {
    showExhibitPopup({
      exhibit: this.#props.exhibit,
      shows: !this.plan && this.visitor ? 'address' : 'room',
      onVisitMuseum: museumId => void this.visitMuseum(museumId),
      otherMuseumId: this.#props.fromOnlinePage ? selection.linkedMuseumId : null,
    })
  }

  private visitMuseum(museumId: string) {
    const exhibitId = this.#props.exhibit.id
    return showVisitMuseumDialog({
      museumId,
      closeExhibit: left =>
        visitEvents.sendUserActionToMorvik({ action: 'Close exhibit', exhibitId, selection: left }),
    })
  }
}
