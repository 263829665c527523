/*
 * Shows one exhibit's pin with the visitor, and a tap on it opens the exhibit's popup. The state
 * settles plan or tile map when it is built, so the choice holds while the page is open.
 */
import { useMemo } from 'react'
import { screen } from '../../../navigation/screen'
import { MapPage } from '../../../shared/maps/MapPage'
import { PlanView } from '../../../shared/maps/plans/PlanView'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import { ExhibitShowOnMapState } from './ExhibitShowOnMapState'

/** One exhibit and the visitor: on the exhibit's floor plan inside the museum, else on a tile map. */
export const ExhibitShowOnMap = screen(ExhibitShowOnMapState, ({ state, props: { exhibit } }) => {
  // Keeps the same array between renders, so the map doesn't get new pins until the exhibit
  // changes.
  const pins = useMemo(() => [exhibit], [exhibit])
  const markers = {
    pins,
    visitor: state.visitor,
    isVisitorOnTop: false,
    onPinTap: () => state.showAlertDialog(),
  }
  return (
    <MapPage title={exhibit.name}>
      {state.plan ? (
        <PlanView image={state.plan} controller={state.planController} {...markers} />
      ) : (
        <TileMap start={state.start} recenter={state.userPos ?? exhibit.place} {...markers} />
      )}
    </MapPage>
  )
})
