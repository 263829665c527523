import HearingDisabled from '@mui/icons-material/HearingDisabled'
import Box from '@mui/material/Box'
import { textSize } from '../theme'

/** Stands in the place of a player where there is nothing to hear. */
export const NoAudioBar = () => (
  <Box
    sx={{
      display: 'flex',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 1,
      width: 1,
      minHeight: 44,
      borderRadius: '15px',
      bgcolor: 'grey.700',
      color: 'common.white',
      fontSize: textSize(15),
      fontWeight: 'bold',
    }}
  >
    <HearingDisabled aria-hidden sx={{ fontSize: 30 }} />
    0:00/0:00
  </Box>
)
