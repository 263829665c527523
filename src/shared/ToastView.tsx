import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useState } from 'react'
import { stack } from '../navigation/stack'
import { toasts } from '../services/ToastMsg'
import { bottomBars } from './bars/bottomBars'
import { onSmallPhones, onTurnedPhones, textSize } from './theme'

/** How far the bars of the page in front reach up from the bottom of the screen, in pixels. */
function heightOf(bars: readonly Element[]) {
  const inFront = bars.filter(bar => !bar.closest('[inert]'))
  return Math.max(0, ...inFront.map(bar => innerHeight - bar.getBoundingClientRect().top))
}

const frontDialogHasTextField = () =>
  document.querySelector('[role="dialog"]:not([inert] *) :read-write') !== null

const atTop = { alignItems: 'flex-start', pt: 'calc(4px + env(safe-area-inset-top))' }

/** The live region stays on the page, so that screen readers notice each new message. */
export const ToastView = observer(() => {
  const toast = toasts.current
  const { top } = stack
  const bars = [...bottomBars]
  const [barHeight, setBarHeight] = useState(0)
  const [isOverForm, setIsOverForm] = useState(false)
  // A toast often outlasts the page that it was shown on, so the bars are measured again for each top entry.
  useLayoutEffect(() => {
    if (!toast) return
    setBarHeight(heightOf(bars))
    setIsOverForm(frontDialogHasTextField())
  })

  return (
    <Box
      role="status"
      style={{ paddingBottom: `calc(12px + max(${barHeight}px, env(safe-area-inset-bottom)))` }}
      sx={{
        position: 'fixed',
        inset: 0,
        px: 2,
        zIndex: 'tooltip',
        display: 'flex',
        justifyContent: 'center',
        alignItems: toast?.place === 'centre' ? 'center' : 'flex-end',
        pointerEvents: 'none',
        // A dialog's buttons reach the bottom of a turned phone, so the toast stands at the top there.
        ...(top?.kind === 'dialog' && toast?.place === 'bottom' && { [onTurnedPhones]: atTop }),
        // Above an open keyboard a dialog fills the screen: its field is at the centre, its buttons at the bottom.
        ...(isOverForm && { [onSmallPhones]: atTop }),
      }}
    >
      {toast && (
        <Typography
          key={toast.id}
          sx={{
            maxWidth: 560,
            px: 2.5,
            py: 1.25,
            // Cards, bars and some pages have the toast's own colour.
            border: 2,
            borderRadius: '22px',
            fontSize: textSize(16),
            [onSmallPhones]: { px: 1.5, lineHeight: 1.25 },
            textAlign: 'center',
            color: `${toast.colour}.contrastText`,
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
