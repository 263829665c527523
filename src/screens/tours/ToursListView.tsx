import SearchOff from '@mui/icons-material/SearchOff'
import Box from '@mui/material/Box'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TourIcon } from '../../shared/icons'
import { EmptyList } from '../../shared/lists/EmptyList'
import { SearchField } from '../../shared/lists/SearchField'
import { maxListWidth, onTurnedPhones } from '../../shared/theme'
import { Waiting } from '../../shared/Waiting'
import { SuggestionsButton } from './SuggestionsButton'
import { TourList } from './TourList'
import { ToursListViewState } from './ToursListViewState'

/** The tours tab: the open museum's tours, with their search and the way to the suggested ones. */
export const ToursListView = screen(ToursListViewState, ({ state }) => {
  const { list, filteredTours } = state
  if (state.hasFailed) return <EmptyList Icon={TourIcon} text={S.oupsSomethingWentWrong} />
  if (!list.tours) return <Waiting />
  if (list.tours.length === 0) return <EmptyList Icon={TourIcon} text={S.noTourMuseum} />
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <Box
        sx={{
          display: 'flex',
          gap: 1.5,
          width: 1,
          maxWidth: maxListWidth,
          mx: 'auto',
          p: '10px 10px 6px',
          color: 'text.label',
          [onTurnedPhones]: { py: 0.5 },
        }}
      >
        <SearchField value={state.searchText} hint={S.nameTour} onChange={text => state.onItemChanged(text)} />
        {state.offersSuggestions && (
          <SuggestionsButton count={state.suggestedTours.length} onPress={() => state.showSuggestions()} />
        )}
      </Box>
      <Box sx={{ flex: 1, minHeight: 0 }}>
        {filteredTours.length > 0 ? (
          <TourList state={list} tours={filteredTours} />
        ) : (
          <EmptyList Icon={SearchOff} text={S.noTourMuseum} />
        )}
      </Box>
    </Box>
  )
})
