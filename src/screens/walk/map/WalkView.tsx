/*
 * Lays out the page of a walk: a header for a floor plan, the map, and the controls below or
 * beside it. What is shown comes from `state.map`, whose ranking picks the plan and the next
 * exhibit, and taps are handed back to `state` or to the suggestions. `ShownMap` chooses between
 * an empty page, a floor plan and the tile map.
 */
import LocationOff from '@mui/icons-material/LocationOff'
import Pause from '@mui/icons-material/Pause'
import PlayArrow from '@mui/icons-material/PlayArrow'
import Box from '@mui/material/Box'
import Fab from '@mui/material/Fab'
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { PlanView } from '../../../shared/maps/plans/PlanView'
import { TileMap } from '../../../shared/maps/tiles/TileMap'
import { SuggestionsButton } from '../../../shared/SuggestionsButton'
import { onTurnedPhones } from '../../../shared/theme'
import type { FreeTourStartPageState } from './FreeTourStartPageState'
import { NextExhibit } from './NextExhibit'
import { PlanHeader } from './PlanHeader'
import { SmartFocusSwitch } from './SmartFocusSwitch'

interface Props {
  state: FreeTourStartPageState
}

/** On a turned phone the map takes the whole height, and the rest stands beside it. */
const Layout = styled('div')({
  height: '100%',
  display: 'grid',
  gridTemplate: '"header" auto "map" minmax(0, 1fr) "controls" auto / minmax(0, 1fr)',
  [onTurnedPhones]: {
    gridTemplate: '"map header" auto "map controls" minmax(0, 1fr) / minmax(0, 1fr) 280px',
  },
})

/**
 * The bottom padding is 10px at least and grows with the safe area: an inset of 34px gives 34px,
 * one of 0 gives 10px.
 */
const Controls = styled('div')({
  gridArea: 'controls',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'flex-end',
  gap: 10,
  padding: '10px 10px max(10px, env(safe-area-inset-bottom))',
})

export const WalkView = observer(({ state }: Props) => {
  const { map, suggestions } = state
  // A refresh replaces the ranking as a whole, so these three belong together. Without a plan
  // there is no header, and its `auto` row takes no height.
  const { plan, next, userPos } = map.ranking
  return (
    <Layout>
      {plan && <PlanHeader image={plan} />}
      <Box sx={{ gridArea: 'map' }}>
        <ShownMap state={state} />
      </Box>
      <Controls>
        <Box sx={{ display: 'flex', justifyContent: 'space-between', px: '10px' }}>
          <Fab
            color="secondary"
            aria-label={label(state.isPaused ? 'resumeTour' : 'pauseTour')}
            aria-haspopup="dialog"
            onClick={() => void state.askToPauseOrResume()}
            sx={{ zIndex: 0 }}
          >
            {state.isPaused ? <PlayArrow /> : <Pause />}
          </Fab>
          {suggestions.areOffered && (
            <SuggestionsButton
              name={S.exhibitSugg}
              size={56}
              count={suggestions.exhibits.length}
              onPress={() => suggestions.show(userPos)}
            />
          )}
        </Box>
        {next && <NextExhibit {...next} onOpen={() => state.open([next.exhibit])} />}
      </Controls>
    </Layout>
  )
})

const ShownMap = observer(({ state }: Props) => {
  const { map } = state
  // The camera is null when the ranking has no next exhibit, for example before the exhibits are
  // loaded. An unknown visitor alone doesn't lead here, since the camera then centres on the
  // exhibit.
  if (!map.camera) return <EmptyList Icon={LocationOff} text={S.noLocation} />
  if (map.plan) {
    // A plan gets `visitorOnPlan`, which is null for a GPS position or a visitor on another floor,
    // so the plan can appear without the visitor on it. The tile map below takes the position as
    // it is.
    return (
      <PlanView
        image={map.plan}
        pins={map.pins}
        onPinTap={(exhibit, overlapping) => state.showAlertDialog(exhibit, overlapping)}
        visitor={map.visitorOnPlan}
        isVisitorOnTop
        controller={map.planController}
      />
    )
  }
  // Dragging switches `smartFocus` off; otherwise the next refresh would move the map back to the
  // visitor. That also ends the turning by the compass, as the switch drawn inside the map reads
  // the same value.
  return (
    <TileMap
      start={map.camera}
      controller={map.mapController}
      pins={map.pins}
      onPinTap={exhibit => state.showAlertDialog(exhibit)}
      onHeapTap={heap => state.showAlertDialog(heap[0], heap)}
      visitor={map.ranking.userPos}
      lines={map.lines}
      recenter={map.camera.center}
      onDrag={() => map.setSmartFocus(false)}
    >
      <SmartFocusSwitch map={map} />
    </TileMap>
  )
})
