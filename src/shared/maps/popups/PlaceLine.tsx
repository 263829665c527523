import Place from '@mui/icons-material/Place'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'

/** An address or the name of a room, after a pin. */
export const PlaceLine = ({ text }: { text: string }) => (
  <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'center', gap: 1 }}>
    <Place color="secondary" sx={{ fontSize: 30 }} />
    <Typography sx={{ overflowWrap: 'anywhere' }}>{text}</Typography>
  </Box>
)
