import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { screen } from '../../../navigation/screen'
import { ExhibitListView } from './ExhibitListView'
import { SearchableExhibits } from './SearchableExhibits'

/** The exhibits tab: all exhibits of the open museum, the nearest first. */
export const ExhibitPage = screen(ExhibitListView, ({ state }) => (
  <SearchableExhibits list={state.list} readForMap={SQLiteProvider.db.getExhibitsFromEdesc} />
))
