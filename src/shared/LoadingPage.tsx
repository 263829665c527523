import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { textSize } from './theme'

/** What the visitor sees while a museum or a city tour is prepared. The icon stands in the circle, 36 pixels wide. */
export const LoadingPage = ({ text, icon }: { text: string; icon: ReactNode }) => (
  <Box
    component="main"
    sx={{
      height: 1,
      display: 'grid',
      placeContent: 'center',
      justifyItems: 'center',
      gap: 2,
      p: 3,
      color: 'accent.main',
    }}
  >
    <Typography role="status" sx={{ fontSize: textSize(20), textAlign: 'center' }}>
      {text}
    </Typography>
    <Box sx={{ display: 'grid', placeItems: 'center', '& > *': { gridArea: '1 / 1' } }}>
      <CircularProgress aria-hidden size={72} thickness={1.5} color="inherit" />
      {icon}
    </Box>
  </Box>
)
