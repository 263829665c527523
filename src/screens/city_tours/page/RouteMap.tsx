/*
 * Chooses between a waiting sign, a note that there are no locations, and the map with its pins
 * and route. It reads all of this from the page's state and hands a tapped pin back to it.
 */
import LocationOff from '@mui/icons-material/LocationOff'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import { Waiting } from '../../../shared/Waiting'
import type { CityTourState } from './CityTourState'

/** The numbered stops of a city tour, and the line through them. It begins at the first stop. */
export const RouteMap = observer(({ state }: { state: CityTourState }) => {
  const { stops, markers, routePoints } = state
  // A failed load must not wait forever; it falls through to the empty note.
  if (!stops.exhibits && !stops.hasFailed) return <Waiting />
  // Past this line there is at least one point, so the centre is defined.
  if (markers.length === 0) return <EmptyList Icon={LocationOff} text={S.noLocation} />
  const [mapCenter] = routePoints
  return (
    <TileMap
      start={{ center: mapCenter, zoom: 15 }}
      recenter={mapCenter}
      pins={markers}
      onPinTap={stop => state.showStop(stop)}
      lines={[{ kind: 'route', points: routePoints, width: 2 }]}
    />
  )
})
