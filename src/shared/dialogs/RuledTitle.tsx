import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** The title of a blue dialog: centred, with a line under it. */
export const RuledTitle = ({ children }: { children: ReactNode }) => (
  <Box
    component="span"
    sx={{
      display: 'block',
      pb: 1.5,
      borderBottom: 1,
      borderColor: 'secondary.main',
      lineHeight: 1.3,
      textAlign: 'center',
    }}
  >
    {children}
  </Box>
)
