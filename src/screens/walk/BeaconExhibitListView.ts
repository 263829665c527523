import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground } from '../../platform/reportFailure'
import { nearestVariant } from '../exhibit/exhibitVariants'
import type { LocatedExhibit } from '../exhibit_maps/MultipleExhibitShowOnMapState'
import { locateExhibits } from '../exhibit_maps/mapRoundedPressed'
import { ExhibitListState } from '../exhibits/ExhibitListState'

export class BeaconExhibitListView {
  readonly list = new ExhibitListState(SQLiteProvider.db.getAllBeaconExhibitFromEDesc, nearestVariant)
  /** The listed exhibits that have a place; null until their floor plans are there. With none there is no map. */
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

  private async loadMap() {
    try {
      this.mapExhibits = await locateExhibits(this.list.exhibits ?? [])
    } finally {
      this.mapExhibits ??= []
    }
  }
}
