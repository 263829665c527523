/*
 * Draws the switch for `smartFocus` and, while that is on, turns the tile map by the compass. The
 * switch only writes to the `WalkMap`; the new value comes back through the observer and starts or
 * ends the effect in `useTurningMap`.
 */
import FormControlLabel from '@mui/material/FormControlLabel'
import Paper from '@mui/material/Paper'
import Switch from '@mui/material/Switch'
import { autorun } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { compass } from '../../../indoor/positioning/compass'
import { S } from '../../../localization/S'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import type { MapController } from '../../../shared/maps/tiles/MapController'
import { onNarrowPhones, textSize } from '../../../shared/theme'
import type { WalkMap } from './WalkMap'

/** Stands over the tile map. While it is on, the map follows the visitor and its top points where they look. */
export const SmartFocusSwitch = observer(({ map }: { map: WalkMap }) => {
  // While another page lies on top, the switch stays on but the compass no longer turns this map.
  const isInFront = stack.top === useEntry()
  useTurningMap(map.mapController, map.smartFocus && isInFront)
  return (
    <Paper
      elevation={3}
      sx={{
        position: 'absolute',
        top: 10,
        left: 20,
        mr: '20px',
        borderRadius: '22px',
        [onNarrowPhones]: { left: 10 },
      }}
    >
      <FormControlLabel
        label={map.smartFocus ? S.focusOn : S.focusOf}
        labelPlacement="start"
        control={
          <Switch
            color="secondary"
            checked={map.smartFocus}
            onChange={(_, isOn) => map.setSmartFocus(isOn)}
          />
        }
        slotProps={{ typography: { sx: { [onNarrowPhones]: { fontSize: textSize(14) } } } }}
        sx={{ minHeight: 44, m: 0, pl: 2, pr: 0.5 }}
      />
    </Paper>
  )
})

function useTurningMap(controller: MapController, isOn: boolean) {
  useEffect(() => {
    if (!isOn) return
    const stopCompass = compass.follow()
    // `autorun` runs at once and again when the heading changes, without drawing the component
    // anew. A heading of 0 is north and must turn the map too, hence the comparison with null.
    const stopTurning = autorun(() => {
      if (compass.heading !== null) controller.rotate(compass.heading)
    })
    // Runs when the switch goes off, the page is covered or the component goes away. Turning ends
    // first, so that nothing that stopping the compass does to the heading can reach the
    // controller.
    return () => {
      stopTurning()
      stopCompass()
    }
  }, [controller, isOn])
}
