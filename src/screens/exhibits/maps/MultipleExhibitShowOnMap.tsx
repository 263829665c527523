import MoreVert from '@mui/icons-material/MoreVert'
import IconButton from '@mui/material/IconButton'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { planName } from '../../../services/content/floorPlans'
import { MapPage } from '../../../shared/maps/MapPage'
import { ExhibitsMap } from './ExhibitsMap'
import { MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'
import { showFloorMenu } from './showFloorMenu'

/** The exhibits of a museum or a tour on a map, with the menu of floors and the side list. */
export const MultipleExhibitShowOnMap = screen(MultipleExhibitShowOnMapState, ({ state }) => (
  <MapPage
    title={state.currentLayout ? planName(state.currentLayout) : S.map}
    end={
      state.plans.length > 1 && (
        <IconButton
          color="inherit"
          aria-label={S.floor}
          aria-haspopup="dialog"
          onClick={() => showFloorMenu(state)}
        >
          <MoreVert />
        </IconButton>
      )
    }
    onSideList={() => state.showSideList()}
  >
    <ExhibitsMap state={state} />
  </MapPage>
))
