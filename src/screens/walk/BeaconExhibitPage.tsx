import Box from '@mui/material/Box'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TitleBar } from '../../shared/bars/TitleBar'
import { fadingIn } from '../../shared/fadingIn'
import { inLandscape } from '../../shared/theme'
import { Waiting } from '../../shared/Waiting'
import { ExhibitList } from '../exhibits/list/ExhibitList'
import { WidgetMultipleExhibitShowOnMap } from '../exhibits/maps/WidgetMultipleExhibitShowOnMap'
import { BeaconExhibitListView } from './BeaconExhibitListView'

/** The exhibits near the visitor, when there are several: on a map, and as a list to choose from. */
export const BeaconExhibitPage = screen(BeaconExhibitListView, ({ state: { list, hasMap, mapExhibits } }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1, ...fadingIn }}>
    <TitleBar title={S.incoming} />
    <Box
      component="main"
      sx={{
        flex: 1,
        minHeight: 0,
        display: 'flex',
        flexDirection: 'column',
        [inLandscape]: { flexDirection: 'row' },
      }}
    >
      {hasMap && (
        <Box sx={{ flex: 'none', height: '40vh', [inLandscape]: { height: 1, width: 1 / 2 } }}>
          {mapExhibits ? <WidgetMultipleExhibitShowOnMap exhibits={mapExhibits} /> : <Waiting />}
        </Box>
      )}
      <Box sx={{ flex: 1, minHeight: 0, minWidth: 0, pt: '5px' }}>
        {list.exhibits ? <ExhibitList list={list} numbered /> : <Waiting />}
      </Box>
    </Box>
  </Box>
))
