import Paper from '@mui/material/Paper'
import Slide from '@mui/material/Slide'
import type { ReactNode } from 'react'
import { thinScrollbar } from '../thinScrollbar'
import { Scrim } from './Scrim'
import { useSlidingPanel } from './useSlidingPanel'

interface SideDrawerProps {
  label: string
  edge?: 'left' | 'right'
  children: (close: () => void) => ReactNode
}

/** A panel at the side, as a dialog of the stack: back, a tap beside it and a swipe to the edge close it. */
export function SideDrawer({ label, edge = 'left', children }: SideDrawerProps) {
  const { isOpen, close, onExited, swipe } = useSlidingPanel(edge)
  return (
    <Scrim isOpen={isOpen} onTap={close}>
      <Slide in={isOpen} appear direction={edge === 'left' ? 'right' : 'left'} onExited={onExited}>
        <Paper
          role="dialog"
          aria-modal
          aria-label={label}
          square
          elevation={16}
          {...swipe}
          sx={{
            position: 'absolute',
            insetBlock: 0,
            [edge]: 0,
            width: 'min(320px, 100% - 56px)',
            overflowY: 'auto',
            bgcolor: 'background.default',
            backgroundImage: 'none',
            ...thinScrollbar,
            // A scroller inside doesn't inherit this, and the browser would cancel a sideways swipe over it.
            '&, & div': { touchAction: 'pan-y' },
            // The phone's clock, which lies on it, is white.
            borderTop: 'env(safe-area-inset-top) solid',
            borderColor: 'primary.main',
          }}
        >
          {children(close)}
        </Paper>
      </Slide>
    </Scrim>
  )
}
