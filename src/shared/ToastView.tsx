import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { toasts } from '../services/ToastMsg'
import { textSize } from './theme'

/** The live region stays on the page, so that screen readers notice each new message. */
export const ToastView = observer(() => {
  const toast = toasts.current
  return (
    <Box
      role="status"
      sx={{
        position: 'fixed',
        inset: 0,
        p: 3,
        pb: 'calc(72px + env(safe-area-inset-bottom))',
        zIndex: 'tooltip',
        display: 'flex',
        justifyContent: 'center',
        alignItems: toast?.place === 'centre' ? 'center' : 'flex-end',
        pointerEvents: 'none',
      }}
    >
      {toast && (
        <Typography
          key={toast.id}
          sx={{
            px: 2.5,
            py: 1.25,
            borderRadius: '22px',
            fontSize: textSize(16),
            textAlign: 'center',
            color: 'common.white',
            bgcolor: `${toast.colour}.main`,
            boxShadow: 6,
          }}
        >
          {toast.text}
        </Typography>
      )}
    </Box>
  )
})
