import Box from '@mui/material/Box'
import Fade from '@mui/material/Fade'
import type { ReactNode } from 'react'

interface ScrimProps {
  isOpen: boolean
  onTap: () => void
  children: ReactNode
}

/** Dims the page behind a drawer or a sheet, and takes the taps beside it. */
export const Scrim = ({ isOpen, onTap, children }: ScrimProps) => (
  <Box sx={{ position: 'absolute', inset: 0, overflow: 'clip' }}>
    <Fade in={isOpen} appear>
      <Box onClick={onTap} sx={{ position: 'absolute', inset: 0, bgcolor: 'rgba(0, 0, 0, 0.54)' }} />
    </Fade>
    {children}
  </Box>
)
