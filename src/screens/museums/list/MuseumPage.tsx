/*
 * Shows the museums home in one of three forms: waiting, empty with a way to the other home, or
 * the filter row above the list. The row and the list share one MuseumListViewState: typing calls
 * onItemChanged, which selects the museums anew, and the list observes the result.
 */
import MapIcon from '@mui/icons-material/Map'
import MuseumIcon from '@mui/icons-material/Museum'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { museumList } from '../../../services/MuseumList'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { FilterRow } from '../../../shared/lists/FilterRow'
import { Waiting } from '../../../shared/Waiting'
import { session } from '../../../storage/session'
import { pages } from '../../pages'
import { DynamicListMuseum } from './DynamicListMuseum'
import { MuseumListViewState } from './MuseumListViewState'

/** The body of the museums home: the list of museums with its search and filters. */
export const MuseumPage = screen(MuseumListViewState, ({ state, entry }) => {
  if (!museumList.museums) return <Waiting />
  if (museumList.museums.length === 0) {
    // Reached only when there are no museums at all; a search that matches nothing is answered
    // inside DynamicListMuseum. The button replaces this entry instead of adding one on top, so
    // going back doesn't return to the empty list.
    return (
      <EmptyList Icon={MuseumIcon} text={S.noMuseum}>
        <Button onClick={() => entry.replace(pages['/dwidget2']())}>{S.exploreCityTour}</Button>
      </EmptyList>
    )
  }
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      {session.isPublic && (
        <FilterRow
          filter={state}
          everywhere={() => S.allcountries}
          value={state.searchText}
          hint={S.museumName}
          onChange={text => state.onItemChanged(text)}
          end={
            <IconButton color="inherit" title={S.map} aria-label={S.map} onClick={() => state.openMap()}>
              <MapIcon sx={{ fontSize: 30 }} />
            </IconButton>
          }
        />
      )}
      <DynamicListMuseum state={state} />
    </Box>
  )
})
