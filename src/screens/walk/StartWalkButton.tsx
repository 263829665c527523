/*
 * Draws a wide button with a title, an arrow and an optional line, and leaves the start of the
 * walk to its caller. Upright, the line stands below the title with a gap of 2px; on turned phones
 * it moves beside it, 16px apart, and wraps if the room is too narrow. The minimum height shrinks
 * there from 64 to 44, which leaves more for the tab above.
 */
import Navigation from '@mui/icons-material/Navigation'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { keepToastsAbove } from '../../shared/bars/bottomBars'
import { maxListWidth, onSmallPhones, onTurnedPhones, textSize } from '../../shared/theme'

interface StartWalkButtonProps {
  title: string
  onPress: () => void
  /** A line under the title. */
  children?: ReactNode
}

/** The large button at the foot of a tab, which begins a walk. */
export const StartWalkButton = ({ title, onPress, children }: StartWalkButtonProps) => (
  <Box
    ref={keepToastsAbove}
    sx={{ width: 1, maxWidth: maxListWidth, mx: 'auto', p: '8px 10px', [onTurnedPhones]: { py: 0.5 } }}
  >
    <Button
      fullWidth
      disableElevation={false}
      onClick={onPress}
      sx={{
        flexDirection: 'column',
        gap: '2px 16px',
        minHeight: 64,
        borderRadius: '15px',
        fontSize: textSize(22),
        fontWeight: 400,
        lineHeight: 1.2,
        textTransform: 'none',
        [onSmallPhones]: { minHeight: 56, fontSize: textSize(20) },
        [onTurnedPhones]: { minHeight: 44, flexDirection: 'row', flexWrap: 'wrap' },
      }}
    >
      <Box component="span" sx={{ display: 'flex', alignItems: 'center', gap: '10px' }}>
        {title}
        <Navigation color="secondary" sx={{ fontSize: 30 }} />
      </Box>
      {children}
    </Button>
  </Box>
)
