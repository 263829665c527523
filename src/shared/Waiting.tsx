import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import { observer } from 'mobx-react-lite'
import { label } from '../localization/label'

/** The circle that stands in for what is still loading. */
export const Waiting = observer(({ size = 40 }: { size?: number }) => (
  <Box sx={{ display: 'grid', placeItems: 'center', height: 1, minHeight: size }}>
    <CircularProgress size={size} color="accent" aria-label={label('loading')} />
  </Box>
))
