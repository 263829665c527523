import Box from '@mui/material/Box'
import Fade from '@mui/material/Fade'
import Paper from '@mui/material/Paper'
import Slide from '@mui/material/Slide'
import { type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react'
import { useEntry } from '../../navigation/screen'
import { thinScrollbar } from '../thinScrollbar'

interface SideDrawerProps {
  label: string
  children: (close: () => void) => ReactNode
}

/** A swipe this far towards the edge puts the drawer away. */
const swipeLength = 60

/** A panel at the side, as a dialog of the stack: back, a tap beside it and a swipe to the edge close it. */
export function SideDrawer({ label, children }: SideDrawerProps) {
  const entry = useEntry()
  const [isOpen, setOpen] = useState(true)
  const start = useRef<number>(null)
  const close = () => setOpen(false)

  useEffect(() => {
    entry.onBack = () => setOpen(false)
  }, [entry])

  const follow = (event: PointerEvent<HTMLElement>) => {
    if (start.current === null) return
    const distance = event.clientX - start.current
    event.currentTarget.style.translate = `${Math.min(0, distance)}px`
    if (distance < -swipeLength) {
      start.current = null
      close()
    }
  }
  const end = (event: PointerEvent<HTMLElement>) => {
    if (start.current !== null) event.currentTarget.style.translate = ''
    start.current = null
  }

  return (
    <>
      <Fade in={isOpen} appear>
        <Box onClick={close} sx={{ position: 'absolute', inset: 0, bgcolor: 'rgba(0, 0, 0, 0.54)' }} />
      </Fade>
      <Slide in={isOpen} appear direction="right" onExited={() => entry.close()}>
        <Paper
          role="dialog"
          aria-modal
          aria-label={label}
          square
          elevation={16}
          onPointerDown={event => {
            start.current = event.clientX
          }}
          onPointerMove={follow}
          onPointerUp={end}
          onPointerCancel={end}
          sx={{
            position: 'absolute',
            inset: '0 auto 0 0',
            width: 'min(320px, 100% - 56px)',
            overflowY: 'auto',
            bgcolor: 'background.default',
            backgroundImage: 'none',
            ...thinScrollbar,
            touchAction: 'pan-y',
            pt: 'env(safe-area-inset-top)',
            pb: 'env(safe-area-inset-bottom)',
          }}
        >
          {children(close)}
        </Paper>
      </Slide>
    </>
  )
}
