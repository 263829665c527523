/*
 * Feeds the exhibits tab's list from the database, sorted by distance.
 */
import { sortByDistance } from '../../../geometry/sortByDistance'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { ExhibitListState } from './ExhibitListState'

/** The state of the exhibits tab. */
export class ExhibitListView {
  /**
   * The callback runs only on load, when this.list is already assigned.
   */
  readonly list: ExhibitListState = new ExhibitListState(async () =>
    sortByDistance(await SQLiteProvider.db.getExhibitsFromEdesc(), this.list.userPos),
  )

  initState() {
    return this.list.initState()
  }

  dispose() {
    this.list.dispose()
  }
}
