/*
 * Shows a dialog over the map that lists the plans in the map's state and marks the current one. A
 * tap on a plan changes the state through `pickLayout`, then bubbles up to the surrounding box,
 * which closes the dialog.
 */
import Check from '@mui/icons-material/Check'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Paper from '@mui/material/Paper'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { planName } from '../../../services/content/floorPlans'
import type { MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'

/**
 * As an observer it follows `plans` and `currentLayout` in the map's own state, so it keeps no
 * copy of the choice.
 */
const FloorMenu = observer(({ state }: { state: MultipleExhibitShowOnMapState }) => {
  // The menu is pushed as an entry of its own, so closing this one leaves the map open below.
  const entry = useEntry()
  return (
    // Any tap closes it, on one of its buttons too.
    <Box onClick={() => entry.close()} sx={{ position: 'absolute', inset: 0 }}>
      <Paper
        role="dialog"
        aria-modal
        aria-label={S.floor}
        elevation={8}
        sx={{
          position: 'absolute',
          top: 'calc(env(safe-area-inset-top) + 48px)',
          right: 8,
          display: 'grid',
          maxWidth: 'calc(100% - 16px)',
          maxHeight: 'calc(100% - env(safe-area-inset-top) - 56px)',
          overflowY: 'auto',
          py: 0.5,
          bgcolor: 'primary.main',
          color: 'primary.contrastText',
        }}
      >
        {state.plans.map(image => {
          // Compared by identity, which works because the rows hand the very objects of `plans` to
          // `pickLayout`. When `currentLayout` is null no row is marked; the hidden check keeps
          // its width, so the names stay aligned.
          const isShown = image === state.currentLayout
          return (
            <ButtonBase
              key={image.plan.id}
              aria-current={isShown}
              onClick={() => state.pickLayout(image)}
              sx={{
                minHeight: 48,
                gap: 1.5,
                px: 2,
                justifyContent: 'start',
                textAlign: 'start',
                typography: 'body1',
              }}
            >
              <Check color="secondary" sx={{ visibility: isShown ? undefined : 'hidden' }} />
              {planName(image)}
            </ButtonBase>
          )
        })}
      </Paper>
    </Box>
  )
})

/** Opens the menu of the floor plans that hold the map's exhibits. */
export const showFloorMenu = (state: MultipleExhibitShowOnMapState) =>
  stack.pushDialog(<FloorMenu state={state} />)
