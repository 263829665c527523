import { makeAutoObservable, observableRef } from 'mobx'
import { placeOf } from '../../geometry/placeOf'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground } from '../../platform/reportFailure'
import { ExhibitListState } from '../exhibits/list/ExhibitListState'
import type { LocatedExhibit } from '../exhibits/maps/MultipleExhibitShowOnMapState'
import { locateExhibits } from '../exhibits/maps/mapRoundedPressed'
import { nearestVariant } from '../exhibits/page/exhibitVariants'

export class BeaconExhibitListView {
  /** Coordinates are enough for a distance here: exhibits that are tied to a beacon may have no accuracy or floor. */
  readonly list = new ExhibitListState(
    SQLiteProvider.db.getAllBeaconExhibitFromEDesc,
    nearestVariant,
    placeOf,
  )
  /** The listed exhibits that have a place; null until their floor plans are there. */
  mapExhibits: readonly LocatedExhibit[] | null = null

  constructor() {
    makeAutoObservable(this, { list: false, mapExhibits: observableRef })
  }

  async initState() {
    await this.list.initState()
    inBackground('Loading the map of the nearest exhibits', this.loadMap())
  }

  dispose() {
    this.list.dispose()
  }

  /** The map's room is kept while it loads, so that the rows don't move away under the finger. */
  get hasMap() {
    return this.mapExhibits
      ? this.mapExhibits.length > 0
      : !!this.list.exhibits?.some(exhibit => placeOf(exhibit))
  }

  private async loadMap() {
    try {
      this.mapExhibits = await locateExhibits(this.list.exhibits ?? [])
    } finally {
      this.mapExhibits ??= []
    }
  }
}
