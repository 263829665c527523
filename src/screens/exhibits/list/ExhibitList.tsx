/*
 * Draws the search results of an ExhibitListState as windowed rows and hands the row options
 * through to each. A row gets its index within searchResults, not within all exhibits, because
 * entryIntoExhibitShow looks that index up in the same filtered list.
 */
import { observer } from 'mobx-react-lite'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { WindowedList } from '../../../shared/lists/WindowedList'
import type { ExhibitListState } from './ExhibitListState'
import { ExhibitRow, type ExhibitRowOptions, exhibitRowHeight } from './ExhibitRow'

export interface ExhibitListProps extends ExhibitRowOptions {
  list: ExhibitListState
}

const idOf = (exhibit: ListedExhibit) => exhibit.exhibitId

/** The exhibits that pass the list's search, one row each. */
export const ExhibitList = observer(({ list, ...options }: ExhibitListProps) => (
  <WindowedList
    items={list.searchResults}
    keyOf={idOf}
    rowHeight={() => exhibitRowHeight}
    grow
    row={(exhibit, index) => <ExhibitRow list={list} exhibit={exhibit} index={index} {...options} />}
    startOver={list.searchText}
    hasEndSpace
  />
))
