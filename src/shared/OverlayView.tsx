/*
 * Draws whatever content loadingOverlay holds as a box in the middle of the window, with an
 * indicator that depends on the kind of content. The view keeps no state of its own: it reads the
 * content while it renders as an observer, and draws nothing when there is none. The outer box is
 * fixed over the whole window, so taps land on it and not on the page beneath.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import ErrorIcon from '@mui/icons-material/Error'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { loadingOverlay, type OverlayContent } from '../services/loadingOverlay'

const indicatorSize = 45

function Indicator({ content }: { content: OverlayContent }) {
  switch (content.kind) {
    case 'success':
      return <CheckCircle sx={{ fontSize: indicatorSize }} />
    case 'error':
      return <ErrorIcon sx={{ fontSize: indicatorSize }} />
    case 'progress':
      // The value is a fraction while a determinate circle counts to 100, so 0.25 is drawn as 25,
      // a quarter of the ring.
      return (
        <CircularProgress
          size={indicatorSize}
          color="secondary"
          variant="determinate"
          value={content.value * 100}
          enableTrackSlot
        />
      )
    case 'loading':
      return <CircularProgress size={indicatorSize} color="inherit" />
  }
}

export const OverlayView = observer(() => {
  const { content } = loadingOverlay
  if (!content) return null
  return (
    <Box sx={{ position: 'fixed', inset: 0, zIndex: 'tooltip', display: 'grid', placeItems: 'center', p: 3 }}>
      <Box
        role={content.kind === 'error' ? 'alert' : 'status'}
        sx={{
          display: 'grid',
          justifyItems: 'center',
          gap: 1.5,
          p: 2.5,
          maxWidth: 320,
          textAlign: 'center',
          borderRadius: '10px',
          color: 'primary.contrastText',
          bgcolor: 'primary.main',
          boxShadow: 8,
        }}
      >
        <Indicator content={content} />
        {content.text && <Typography>{content.text}</Typography>}
      </Box>
    </Box>
  )
})
