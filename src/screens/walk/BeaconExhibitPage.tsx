import Box from '@mui/material/Box'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TitleBar } from '../../shared/TitleBar'
import { Waiting } from '../../shared/Waiting'
import { WidgetMultipleExhibitShowOnMap } from '../exhibit_maps/WidgetMultipleExhibitShowOnMap'
import { ExhibitList } from '../exhibits/ExhibitList'
import { BeaconExhibitListView } from './BeaconExhibitListView'

/** The exhibits near the visitor, when there are several: on a map, and as a list to choose from. */
export const BeaconExhibitPage = screen(BeaconExhibitListView, ({ state: { list, mapExhibits } }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar title={S.incoming} />
    <Box
      component="main"
      sx={{ flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column', gap: '5px' }}
    >
      {!!mapExhibits?.length && <WidgetMultipleExhibitShowOnMap exhibits={mapExhibits} />}
      <Box sx={{ flex: 1, minHeight: 0 }}>
        {list.exhibits ? <ExhibitList list={list} numbered /> : <Waiting />}
      </Box>
    </Box>
  </Box>
))
