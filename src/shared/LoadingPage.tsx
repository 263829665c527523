import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import type SvgIcon from '@mui/material/SvgIcon'
import Typography from '@mui/material/Typography'
import { textSize } from './theme'

/** What the visitor sees while a museum or a city tour is prepared. */
export const LoadingPage = ({ text, Icon }: { text: string; Icon: typeof SvgIcon }) => (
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
      <Icon sx={{ fontSize: 36 }} />
    </Box>
  </Box>
)
