import { makeAutoObservable, observableRef } from 'mobx'
import { getBounds, getZoom } from '../../../geometry/bounds'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import type { JsonObject } from '../../../models/readings'
import { type Entry, stack } from '../../../navigation/stack'
import { cityTourRequests } from '../../../services/cityTourRequests'
import { findArea, searchArea } from '../../../services/findAddress'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { MapController } from '../../../shared/maps/tiles/MapController'
import { onlineVariant } from '../../exhibits/page/exhibitVariants'
import { loadOnlineExhibit } from '../../exhibits/page/loadOnlineExhibit'
import { showExhibit } from '../../exhibits/page/openExhibit'
import { calculateDistances, type NearbyExhibit } from './nearbyExhibits'

export interface NearMeProps {
  /** Where the visitor was when the page opened. All distances count from there. */
  position: Place
  /** The server's reply for that position. */
  exhibitRows: readonly JsonObject[]
}

export type NearbyPin = NearbyExhibit & { place: Place }

/** About one town fills the map. Further out, no exhibits are asked for. */
const townZoom = 12

/**
 * The map loads exhibits town by town: lifting the finger finds the town in its middle, and the next movement loads
 * the exhibits there, unless they are shown already.
 */
export class NearMeState {
  readonly mapController = new MapController()
  readonly position: Place
  /** The nearest to the visitor first. */
  exhibitRows: readonly NearbyExhibit[] = []
  /** Fits the visitor and the nearest exhibit. */
  zoom = 16
  /** The town in the middle of the map. Empty until one is found. */
  currentAddress = ''
  searchText = ''
  isLoading = false
  private startAddress = ''
  /** The town whose exhibits are shown. */
  private loadedAddress = ''
  /** Keeps one drag from asking more than once. */
  #pinsRequested = false
  /** These count the lookups and the requests: only the latest of each is applied. */
  #lastLookup = 0
  #lastLoad = 0
  readonly #firstRows: NearMeProps['exhibitRows']
  readonly #entry: Entry

  constructor(entry: Entry, { position, exhibitRows }: NearMeProps) {
    this.#entry = entry
    this.position = position
    this.#firstRows = exhibitRows
    this.show(exhibitRows)
    makeAutoObservable(this, { exhibitRows: observableRef, position: false })
  }

  async initState() {
    const area = await findArea(this.position)
    if (!area) return
    this.startAddress = area.name
    this.loadedAddress ||= area.name
    if (this.currentAddress === '') this.showAddress(area.name)
  }

  dispose() {
    this.dropPendingAnswers()
  }

  get pins(): NearbyPin[] {
    return this.exhibitRows.filter((exhibit): exhibit is NearbyPin => exhibit.place !== null)
  }

  get isZoomedOut(): boolean {
    return (this.mapController.camera?.zoom ?? this.zoom) < townZoom
  }

  get listHeading(): string {
    const isAtVisitor = this.currentAddress === this.startAddress && this.zoom >= townZoom
    return isAtVisitor || this.loadedAddress === ''
      ? S.exhibitsNearme
      : `${S.exhibitsNear} ${this.loadedAddress}`
  }

  /** Looks up the town in the middle of the map. */
  async updateAddress() {
    const { camera } = this.mapController
    if (!camera) return
    this.#pinsRequested = false
    const lookup = ++this.#lastLookup
    const area = await findArea(camera.center)
    if (!area || lookup !== this.#lastLookup) return
    this.showAddress(area.name)
    // Back in the town whose exhibits are shown, the reply for another town must not replace them.
    if (area.name === this.loadedAddress) this.dropPendingAnswers()
  }

  typeAddress(text: string) {
    this.searchText = text
  }

  /** Moves the map to the typed address, and loads the exhibits there. */
  async updateAddressFromTextField() {
    const address = this.searchText.trim()
    if (address === '') return
    const lookup = ++this.#lastLookup
    const area = await searchArea(address)
    if (!area || lookup !== this.#lastLookup) return
    this.#pinsRequested = false
    this.currentAddress = area.name
    this.mapController.move(area, townZoom)
    // The reply for a town that was searched for earlier must not replace the exhibits of this one.
    this.dropPendingAnswers()
    await this.loadPins(area)
  }

  /** Loads the exhibits around a place, by default the middle of the map, if that is another town's. */
  async loadPins(place = this.mapController.camera?.center) {
    if (!place || this.#pinsRequested || this.currentAddress === this.loadedAddress) return
    this.#pinsRequested = true
    this.searchText = this.currentAddress
    if (!this.isZoomedOut) await this.loadExhibits(place)
  }

  /** Returns to the visitor, and to the exhibits that the page opened with. */
  moveMapToNearest() {
    this.dropPendingAnswers()
    this.loadedAddress = this.startAddress
    this.showAddress(this.startAddress)
    this.show(this.#firstRows)
    this.mapController.move(this.position, this.zoom)
  }

  async navigateToExhibitShowOnline({ row }: NearbyExhibit) {
    const exhibit = await tryOrTell('Opening an exhibit', () => loadOnlineExhibit(row, this.position))
    if (exhibit && stack.topPage === this.#entry) showExhibit(exhibit, onlineVariant)
  }

  private async loadExhibits(place: Place) {
    const load = ++this.#lastLoad
    const address = this.currentAddress
    this.isLoading = true
    const rows = await cityTourRequests.nearbyExhibits(place)
    if (load !== this.#lastLoad) return
    this.isLoading = false
    if (typeof rows === 'string') return ToastMsg.show(S.provideWifi)

    this.loadedAddress = address
    this.show(rows)
    const [nearest] = this.pins
    const center = this.mapController.camera?.center
    if (nearest && center) this.mapController.move(center, getZoom(getBounds(nearest.place, center)))
  }

  private show(rows: readonly JsonObject[]) {
    this.exhibitRows = calculateDistances(rows, this.position)
    const nearest = this.exhibitRows[0]?.place
    if (nearest) this.zoom = getZoom(getBounds(nearest, this.position))
  }

  private showAddress(address: string) {
    this.currentAddress = address
    this.searchText = address
  }

  private dropPendingAnswers() {
    this.#lastLookup += 1
    this.#lastLoad += 1
    this.isLoading = false
  }
}
