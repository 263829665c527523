/*
 * Lists the museums that the state selects and tells it when the visitor touches or scrolls. Both
 * are caught in the capture phase, because a scroll inside the list doesn't bubble up to this box.
 * The first such event freezes the order, so a position that arrives later can't move the rows.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { Museum } from '../../../models/museums/Museum'
import { photoCardHeight } from '../../../shared/lists/PhotoCard'
import { WindowedList } from '../../../shared/lists/WindowedList'
import type { MuseumListViewState } from './MuseumListViewState'
import { MuseumRow } from './MuseumRow'

/**
 * Stands outside the component so that each render passes the same function.
 */
const idOf = (museum: Museum) => museum.id

/** The museums that pass the search and the filters, one card each. */
export const DynamicListMuseum = observer(({ state }: { state: MuseumListViewState }) => (
  <Box
    sx={{ flex: 1, minHeight: 0 }}
    onPointerDownCapture={() => state.holdOrder()}
    onScrollCapture={() => state.holdOrder()}
  >
    {state.museums.length === 0 && (
      <Typography sx={{ p: 3, fontStyle: 'italic', textAlign: 'center' }}>{S.noMuseums}</Typography>
    )}
    <WindowedList
      items={state.museums}
      keyOf={idOf}
      rowHeight={photoCardHeight}
      row={museum => <MuseumRow museum={museum} state={state} />}
      startOver={`${state.searchText}/${state.selectedCountry}/${state.selectedCity}`}
      hasEndSpace
    />
  </Box>
))
