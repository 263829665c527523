import { screen } from '../../../navigation/screen'
import { MapPopup } from '../../../shared/maps/popups/MapPopup'
import { MuseumPopupState } from './MuseumPopupState'

/** The sheet of a tapped museum: its address, its photo, and the way into it. */
export const MuseumPopup = screen(MuseumPopupState, ({ state, props: { museum } }) => (
  <MapPopup
    title={museum.name}
    place={museum.place}
    needsAddress
    photo={state.photo}
    onVisitMuseum={state.offersVisit ? () => state.visitMuseum() : undefined}
  />
))
