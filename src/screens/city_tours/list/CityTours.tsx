import Box from '@mui/material/Box'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { FilterRow } from '../../../shared/lists/FilterRow'
import { session } from '../../../storage/session'
import { NearMeButton } from '../near_me/NearMeButton'
import { CityTourList } from './CityTourList'
import { CityToursState } from './CityToursState'

/** The body of the city-tours home: the list of city tours with its search and filters. */
export const CityTours = screen(CityToursState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    {session.isPublic && (
      <FilterRow
        filter={state}
        everywhere={() => S.closerTours}
        // The drawer has no retry button for countries and cities that failed to load.
        onOpenFilter={() => state.loadMissing()}
        value={state.searchText}
        hint={S.cityTourName}
        onChange={text => state.onItemChanged(text)}
        end={<NearMeButton position={state.catalogue.position} />}
      />
    )}
    <Box sx={{ flex: 1, minHeight: 0 }}>
      <CityTourList state={state} />
    </Box>
  </Box>
))
