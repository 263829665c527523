import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { MapPage } from '../../../shared/maps/MapPage'
import { Waiting } from '../../../shared/Waiting'
import { FreeTourStartPageState } from './FreeTourStartPageState'
import { WalkView } from './WalkView'

/** The map on which the visitor walks, freely or along a started tour. */
export const FreeTourStartPage = screen(FreeTourStartPageState, ({ state, props }) => (
  <MapPage
    title={props.name ?? S.freenavigation}
    onSideList={state.isReady && state.map.exhibits.length > 0 ? () => state.showSideList() : undefined}
  >
    {state.isReady ? <WalkView state={state} /> : <Waiting />}
  </MapPage>
))
