import { observer } from 'mobx-react-lite'
import { PlanView } from '../../../shared/maps/plans/PlanView'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import type { MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'

/** Several exhibits and the visitor, on a floor plan or on a tile map. It fills its parent. */
export const ExhibitsMap = observer(({ state }: { state: MultipleExhibitShowOnMapState }) =>
  state.currentLayout ? (
    <PlanView
      image={state.currentLayout}
      pins={state.shownExhibits}
      onPinTap={(exhibit, overlapping) => state.showAlertDialog(exhibit, overlapping)}
      visitor={state.visitorOnPlan}
      controller={state.planController}
    />
  ) : (
    <TileMap
      start={state.start}
      pins={state.shownExhibits}
      onPinTap={exhibit => state.showAlertDialog(exhibit)}
      onHeapTap={state.listsHeaps ? heap => state.showAlertDialog(heap[0], heap) : undefined}
      visitor={state.userPos}
      lines={state.lines}
      recenter={state.userPos ?? state.start.center}
    />
  ),
)
