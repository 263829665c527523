import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Snackbar from '@mui/material/Snackbar'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { keepToastsAbove } from '../../shared/bars/bottomBars'
import { atMostTwoLines, maxListWidth, textSize } from '../../shared/theme'
import type { Removals } from './Removals'

const shownMs = 5000

interface UndoBarProps {
  removals: Removals
  /** Pixels that stay free below the bar. */
  gap?: number
}

/** Names the favourite that was removed last and offers to put it back. It floats over what stands above it. */
export const UndoBar = observer(({ removals, gap = 8 }: UndoBarProps) => (
  <Box sx={{ position: 'relative' }}>
    {removals.undoable && (
      <Snackbar
        key={removals.count}
        open
        autoHideDuration={shownMs}
        onClose={(_event, reason) => reason === 'timeout' && removals.endOffer()}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
        message={removals.undoable.name}
        action={
          <Button variant="text" color="secondary" onClick={() => void removals.undo()}>
            {S.undo}
          </Button>
        }
        ref={keepToastsAbove}
        style={{ position: 'absolute', inset: `auto 10px ${gap}px`, transform: 'none' }}
        slotProps={{
          content: {
            sx: {
              flex: 1,
              flexWrap: 'nowrap',
              minWidth: 0,
              maxWidth: maxListWidth - 20,
              py: 0.5,
              borderRadius: '10px',
              color: 'common.white',
              bgcolor: 'grey.800',
              backgroundImage: 'none',
              fontSize: textSize(15),
              '& .MuiSnackbarContent-message': { ...atMostTwoLines, p: 0 },
              '& .MuiSnackbarContent-action': { flexShrink: 0 },
              '& button': { fontSize: 'inherit' },
            },
          },
        }}
      />
    )}
  </Box>
))
