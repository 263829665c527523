/*
 * Chooses between three views of the shared museumList: waiting, empty, or the list with its
 * controls. The search field, the filter drawer and the map button all work on the same
 * MuseumListViewState, which the list below them receives too, so they need no link to each other.
 */
import FilterList from '@mui/icons-material/FilterList'
import MapIcon from '@mui/icons-material/Map'
import MuseumIcon from '@mui/icons-material/Museum'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { museumList } from '../../services/MuseumList'
import { FilterDrawer } from '../../shared/dialogs/FilterDrawer'
import { EmptyList } from '../../shared/lists/EmptyList'
import { SearchField } from '../../shared/lists/SearchField'
import { maxListWidth } from '../../shared/theme'
import { Waiting } from '../../shared/Waiting'
import { session } from '../../storage/session'
import { DynamicListMuseum } from './DynamicListMuseum'
import { MuseumListViewState } from './MuseumListViewState'

/** The body of the museums home: the list of museums with its search and filters. */
export const MuseumPage = screen(MuseumListViewState, ({ state }) => {
  // Absent museums mean that the list hasn't arrived, an empty array that it has and holds
  // nothing. This check must come first, since reading the length of an absent list would throw.
  if (!museumList.museums) return <Waiting />
  if (museumList.museums.length === 0) return <EmptyList Icon={MuseumIcon} text={S.noMuseum} />
  // The column fills the height it is given. The controls appear in a public session only, and the
  // drawer gets the state itself as its filter, so a choice made there acts on this page's state
  // directly.
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      {session.isPublic && (
        <Box
          sx={{
            display: 'flex',
            alignItems: 'center',
            gap: 0.5,
            width: 1,
            maxWidth: maxListWidth,
            mx: 'auto',
            px: 0.5,
            py: 1,
            color: 'text.label',
          }}
        >
          <IconButton
            color="inherit"
            aria-label={S.filters}
            aria-haspopup="dialog"
            onClick={() =>
              stack.pushDialog(<FilterDrawer filter={state} everywhere={() => S.allcountries} />)
            }
          >
            <FilterList sx={{ fontSize: 30 }} />
          </IconButton>
          <SearchField
            value={state.searchText}
            hint={S.museumName}
            onChange={text => state.onItemChanged(text)}
          />
          <IconButton color="inherit" title={S.map} aria-label={S.map} onClick={() => state.openMap()}>
            <MapIcon sx={{ fontSize: 30 }} />
          </IconButton>
        </Box>
      )}
      <DynamicListMuseum state={state} />
    </Box>
  )
})
