/*
 * Shows the tours of the open museum with a button for the free tour beside or below them. The
 * button stands outside the part that depends on the reading, so it is there while the tours load,
 * when they fail and when there are none. The list, the search text and the suggestions all live
 * in the state, which the two components here only read and call.
 */
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { TourIcon } from '../../../shared/icons'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { SearchableList } from '../../../shared/lists/SearchableList'
import { SuggestionsButton } from '../../../shared/SuggestionsButton'
import { onTurnedPhones } from '../../../shared/theme'
import { Waiting } from '../../../shared/Waiting'
import { StartWalkButton } from '../../walk/StartWalkButton'
import { TourList } from './TourList'
import { ToursListViewState } from './ToursListViewState'

/** The tours tab: the open museum's tours, with their search and the way to the suggested ones, and the free tour. */
export const ToursListView = screen(ToursListViewState, ({ state }) => (
  <Box
    sx={{ display: 'flex', flexDirection: 'column', height: 1, [onTurnedPhones]: { flexDirection: 'row' } }}
  >
    <Box sx={{ flex: 1, minHeight: 0, minWidth: 0 }}>
      <Tours state={state} />
    </Box>
    {/* Clear of the museum's code button, which reaches up from the middle of the tabs. */}
    <Box sx={{ pb: '44px', [onTurnedPhones]: { pb: 0, width: 1 / 3, alignSelf: 'center' } }}>
      <StartWalkButton title={S.freeTour} onPress={() => void state.entryIntoFreeTour()} />
    </Box>
  </Box>
))

/**
 * The checks go from failure to waiting to an empty museum, and their order counts: after a failed
 * first read the tours are still absent, which would look like waiting.
 */
const Tours = observer(({ state }: { state: ToursListViewState }) => {
  const { list, filteredTours } = state
  if (list.hasFailed) return <EmptyList Icon={TourIcon} text={S.oupsSomethingWentWrong} />
  if (!list.tours) return <Waiting />
  // Looks at all tours, not the filtered ones. A search that finds nothing must keep its field on
  // screen, so that the text can be changed.
  if (list.tours.length === 0) return <EmptyList Icon={TourIcon} text={S.noTourMuseum} />
  return (
    <SearchableList
      value={state.searchText}
      hint={S.nameTour}
      onChange={text => state.onItemChanged(text)}
      end={
        state.offersSuggestions && (
          <SuggestionsButton
            name={S.suggestedTours}
            count={state.suggestedTours.length}
            onPress={() => state.showSuggestions()}
          />
        )
      }
      hasResults={filteredTours.length > 0}
    >
      <TourList state={list} tours={filteredTours} />
    </SearchableList>
  )
})
