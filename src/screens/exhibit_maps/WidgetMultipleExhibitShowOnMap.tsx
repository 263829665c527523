import Box from '@mui/material/Box'
import { screen } from '../../navigation/screen'
import { ExhibitsMap } from './ExhibitsMap'
import { type LocatedExhibit, MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'

const EmbeddedMap = screen(MultipleExhibitShowOnMapState, ({ state }) => <ExhibitsMap state={state} />)

/** The map of several exhibits as a box in another page. It keeps to the exhibits that it was first given. */
export const WidgetMultipleExhibitShowOnMap = ({ exhibits }: { exhibits: readonly LocatedExhibit[] }) => (
  <Box sx={{ height: '40vh' }}>
    <EmbeddedMap exhibits={exhibits} isEmbedded />
  </Box>
)
