import Navigation from '@mui/icons-material/Navigation'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { CountdownTimerState } from './CountdownTimerState'

/** Announces the walk for a moment. It stays below the walk's page, and goes with it. */
export const CountdownTimer = screen(CountdownTimerState, ({ state }) => (
  <Box
    component="main"
    sx={{
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: '10px',
      height: 1,
      px: 2,
      bgcolor: 'primary.main',
      color: 'secondary.main',
    }}
  >
    <Typography component="h1" sx={{ fontSize: textSize(40), lineHeight: 1.25, textAlign: 'center' }}>
      {S.tourbegins}
    </Typography>
    <Box sx={{ display: 'grid', placeItems: 'center', '& > *': { gridArea: '1 / 1' } }}>
      {/* Hidden below the walk, the ring would go on turning for an hour. */}
      {!state.hasWalkBegun && (
        <CircularProgress size={60} thickness={1.5} color="inherit" aria-label={label('loading')} />
      )}
      <Navigation sx={{ fontSize: 40, mt: '-4px' }} />
    </Box>
  </Box>
))
