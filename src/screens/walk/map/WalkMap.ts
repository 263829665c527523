import { makeAutoObservable, observableRef } from 'mobx'
import { getBounds, getZoom } from '../../../geometry/bounds'
import { calculateDistance } from '../../../geometry/distance'
import { isPlanOfFloor } from '../../../geometry/floorPlan'
import type { Place } from '../../../geometry/position'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { inBackground, takeEachStep } from '../../../platform/reportFailure'
import { ExhibitMarks } from '../../../shared/exhibits/ExhibitMarks'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'
import { PlanController } from '../../../shared/maps/plans/PlanController'
import { type Camera, MapController } from '../../../shared/maps/tiles/MapController'
import type { MapLine } from '../../../shared/maps/tiles/TileMap'
import { distanceText } from '../../../shared/texts/distanceText'
import { visitState } from '../../../storage/visitState'
import { exhibitsOn, locatedExhibits, type Ranking, rankExhibits, type WalkExhibit } from './ranking'
import { WalkPlans } from './WalkPlans'
import { WalkPosition } from './WalkPosition'

const zoomWithoutVisitor = 18

/** What the map of a walk shows. Once loaded, it needs neither the database nor a file to follow the visitor. */
export class WalkMap {
  readonly mapController = new MapController()
  readonly planController = new PlanController()
  exhibits: readonly WalkExhibit[] = []
  ranking: Ranking = { userPos: null, plan: null, next: null }
  /** Whether the tile map follows the visitor, and turns with them. */
  smartFocus = false
  readonly #isFromBeaconTour: boolean
  readonly #position = new WalkPosition()
  readonly #plans = new WalkPlans()
  readonly #marks = new ExhibitMarks()

  constructor(isFromBeaconTour: boolean) {
    this.#isFromBeaconTour = isFromBeaconTour
    makeAutoObservable(this, { mapController: false, exhibits: observableRef, ranking: observableRef })
  }

  async load() {
    const { db } = SQLiteProvider
    this.#position.start()
    const [listed] = await Promise.all([
      this.#isFromBeaconTour ? db.getListOfTourExhibitsIds() : db.getExhibitsFromEdesc(),
      this.#marks.initState(),
      // Without its plans the walk still has the tile map.
      takeEachStep('Reading the floor plans', [() => this.#plans.load()]),
    ])
    this.exhibits = locatedExhibits(listed)
  }

  dispose() {
    this.#marks.dispose()
  }

  /** Synchronous, so two refreshes can't overlap. */
  refresh() {
    const before = this.ranking.userPos
    const visitor = this.#position.getUserPos(this.plan !== null)
    this.ranking = rankExhibits(this.exhibits, this.#plans.images, visitor, id => this.#marks.isSeen(id))
    if (visitor.beacons !== 'silent') this.#plans.fetchMissing()
    const hasMoved = before && visitor.userPos && calculateDistance(before, visitor.userPos) > 0

    if (!this.plan) {
      if (visitor.userPos && (this.smartFocus || !before)) this.focusOnVisitor()
    } else if (
      this.visitorOnPlan &&
      (visitState.isWalking || (this.planController.awaitsPosition && hasMoved))
    ) {
      this.planController.awaitsPosition = false
      this.focusOnVisitor()
      inBackground('Storing that the plan is centred', visitState.set({ isWalking: false }))
    }
  }

  focusOnVisitor() {
    const { camera } = this
    if (this.plan) this.planController.centre()
    else if (camera) this.mapController.move(camera.center, camera.zoom)
  }

  /** For a visitor who is back from another page, and may meanwhile have gone on from the position that is known. */
  focusOnReturn() {
    this.focusOnVisitor()
    this.planController.awaitsPosition = true
  }

  setSmartFocus(isOn: boolean) {
    this.smartFocus = isOn
    if (isOn) this.focusOnVisitor()
  }

  get plan() {
    return this.ranking.plan
  }

  /** A tour without exhibits on the visitor's floor shows another floor's plan, on which they don't stand. */
  get visitorOnPlan() {
    const { userPos, plan } = this.ranking
    return this.#position.isByBeacons && plan && isPlanOfFloor(plan.plan, userPos?.floor) ? userPos : null
  }

  /** The tile map's view of the visitor and the next exhibit. Null when there is no exhibit to show. */
  get camera(): Camera | null {
    const { userPos, next } = this.ranking
    if (!next) return null
    const { place } = next.exhibit
    return userPos
      ? { center: userPos, zoom: getZoom(getBounds(place, userPos)) }
      : { center: place, zoom: zoomWithoutVisitor }
  }

  /** The pins stay the same array until the map or the next exhibit changes, which saves clustering them anew. */
  get pins(): MapExhibit[] {
    return this.shownExhibits(null)
  }

  /** The same exhibits with their distances, for the lists. */
  get rows(): MapExhibit[] {
    return this.shownExhibits(this.ranking.userPos)
  }

  get lines(): MapLine[] {
    const { userPos, next } = this.ranking
    const route = this.#isFromBeaconTour ? this.exhibits.map(({ place }) => place) : []
    const pointer = userPos && next ? [next.exhibit.place, userPos] : []
    return [
      { kind: 'route', points: route, width: 3 },
      { kind: 'pointer', points: pointer, width: 3 },
    ]
  }

  private shownExhibits(measuredFrom: Place | null): MapExhibit[] {
    const { plan, nextId } = this
    return exhibitsOn(plan, this.exhibits).map(({ id, name, photo, place, planId }, index) => ({
      id,
      name,
      photo,
      place,
      number: index + 1,
      isPulsing: id === nextId,
      isIndoors: !plan && planId !== null,
      distance: measuredFrom ? distanceText(calculateDistance(measuredFrom, place), 'exhibits') : undefined,
    }))
  }

  private get nextId() {
    return this.ranking.next?.exhibit.id
  }
}
