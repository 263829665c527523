import Place from '@mui/icons-material/Place'
import Box from '@mui/material/Box'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { LoadingPage } from '../../../shared/LoadingPage'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import { MuseumOnMapState } from './MuseumOnMapState'
import { MuseumPopup } from './MuseumPopup'

/** One or several museums on a tile map, with the visitor. */
export const MuseumOnMap = screen(MuseumOnMapState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar title={state.title} icon={<Place />} />
    {state.userPos === undefined ? (
      <LoadingPage text={S.map} Icon={Place} />
    ) : (
      <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
        <TileMap
          start={state.firstView}
          pins={state.pins}
          visitor={state.userPos}
          recenter={state.userPos ?? state.firstView.center}
          onPinTap={museum => stack.pushDialog(<MuseumPopup museum={museum} />)}
        />
      </Box>
    )}
  </Box>
))
