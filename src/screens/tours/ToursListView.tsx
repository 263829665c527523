/*
 * Chooses what the tours tab shows from how far the reading of the tours has come, and passes the
 * typed search text to the state, which supplies the filtered tours.
 */
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TourIcon } from '../../shared/icons'
import { EmptyList } from '../../shared/lists/EmptyList'
import { SearchableList } from '../../shared/lists/SearchableList'
import { Waiting } from '../../shared/Waiting'
import { SuggestionsButton } from './SuggestionsButton'
import { TourList } from './TourList'
import { ToursListViewState } from './ToursListViewState'

/** The tours tab: the open museum's tours, with their search and the way to the suggested ones. */
export const ToursListView = screen(ToursListViewState, ({ state }) => {
  const { list, filteredTours } = state
  // Comes before the check for absent tours, since a failed first reading may leave them absent
  // and the tab would wait forever.
  if (list.hasFailed) return <EmptyList Icon={TourIcon} text={S.oupsSomethingWentWrong} />
  if (!list.tours) return <Waiting />
  // Tests the unfiltered tours. When a search matches none of 12 tours, the search field stays,
  // and hasResults is false.
  if (list.tours.length === 0) return <EmptyList Icon={TourIcon} text={S.noTourMuseum} />
  return (
    <SearchableList
      value={state.searchText}
      hint={S.nameTour}
      onChange={text => state.onItemChanged(text)}
      end={
        state.offersSuggestions && (
          <SuggestionsButton count={state.suggestedTours.length} onPress={() => state.showSuggestions()} />
        )
      }
      hasResults={filteredTours.length > 0}
    >
      <TourList state={list} tours={filteredTours} />
    </SearchableList>
  )
})
