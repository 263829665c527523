/*
 * Connects a tile map to the state of the near exhibits. Lifting the finger looks up the town in
 * the middle of the map, and the next drag or tap on a cluster asks for that town's exhibits. The
 * state decides whether a request is really due, so the handlers may call it at each movement. A
 * pin opens a popup and the side list opens rows, and both lead to an exhibit's page through the
 * same method of the state.
 */
import NearMeIcon from '@mui/icons-material/NearMe'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { ExhibitIcon } from '../../../shared/icons'
import { MapPage } from '../../../shared/maps/MapPage'
import { numberedName } from '../../../shared/maps/PinMarker'
import { MapPopup } from '../../../shared/maps/popups/MapPopup'
import { OpenExhibitButton } from '../../../shared/maps/popups/OpenExhibitButton'
import { showSideList } from '../../../shared/maps/showSideList'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import { AddressSearch } from './AddressSearch'
import { type NearbyPin, NearMeState } from './NearMeState'

/** The exhibits that the server knows around the visitor, or around another place, on a tile map. */
export const NearMe = screen(NearMeState, ({ state }) => (
  <MapPage title={S.exhibitsNearme} icon={<NearMeIcon />} onSideList={() => showList(state)}>
    <TileMap
      start={{ center: state.position, zoom: state.zoom }}
      controller={state.mapController}
      pins={state.pins}
      visitor={state.position}
      centersTappedPin
      recenter={() => state.moveMapToNearest()}
      onPinTap={pin => showAlertDialog(state, pin)}
      onDrag={() => void state.loadPins()}
      onClusterTap={() => void state.loadPins()}
      onRelease={() => {
        // Also allows the next `loadPins` to ask again, which it refuses after its first request
        // until a new lookup.
        void state.updateAddress()
        closeKeyboard()
      }}
    >
      {state.currentAddress !== '' && <AddressSearch state={state} />}
      {state.isLoading && <LoadingMark />}
    </TileMap>
  </MapPage>
))

/**
 * Needed because touching the map need not take the focus from the address field. Does nothing
 * when the focus is on something other than an input.
 */
function closeKeyboard() {
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur()
}

const showList = (state: NearMeState) =>
  showSideList({
    // Passed as a function, like the rows below, so that the list can read the current values
    // after the map has loaded another town.
    heading: () => state.listHeading,
    emptyText: S.noExhibitAround,
    exhibits: () => state.exhibitRows,
    // The index counts in `exhibitRows`, the same array that the list is given, so both must keep
    // the same order.
    onOpen: index => void state.navigateToExhibitShowOnline(state.exhibitRows[index]),
  })

const showAlertDialog = (state: NearMeState, pin: NearbyPin) =>
  stack.pushDialog(
    <MapPopup
      title={numberedName(pin)}
      titleEnd={<OpenExhibitButton onClick={() => void state.navigateToExhibitShowOnline(pin)} />}
      distance={pin.distance}
      place={pin.place}
      needsAddress
      author={pin.author}
      photo={pin.photo}
    />,
  )

/**
 * Both children share one grid cell, which puts the icon in the middle of the turning ring.
 * Touches pass through to the map.
 */
const LoadingMark = observer(() => (
  <Box
    sx={{
      position: 'absolute',
      top: '50%',
      left: '50%',
      translate: '-50% -50%',
      display: 'grid',
      placeItems: 'center',
      p: 0.5,
      borderRadius: '50%',
      color: 'secondary.main',
      bgcolor: 'primary.main',
      pointerEvents: 'none',
      '& > *': { gridArea: '1 / 1' },
    }}
  >
    <CircularProgress aria-label={label('loading')} size={64} thickness={2.5} color="inherit" />
    <ExhibitIcon sx={{ fontSize: 30 }} />
  </Box>
))
