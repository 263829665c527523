import LocationOn from '@mui/icons-material/LocationOn'
import Report from '@mui/icons-material/Report'
import Share from '@mui/icons-material/Share'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { observer } from 'mobx-react-lite'
import { type PointerEvent, type ReactNode, useRef, useState } from 'react'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { session } from '../../storage/session'

export type SlidableAction = 'share' | 'report' | 'location'

const actionWidth = 84
/** Below this the finger is tapping or scrolling. */
const dragStart = 8

interface SlidableWidgetProps {
  children: ReactNode
  onAction: (action: SlidableAction) => void
}

/**
 * A list row that slides aside: to the right it shows share and report, to the left the location. The
 * actions are buttons all the time, so a keyboard or a screen reader reaches them without a drag.
 */
export const SlidableWidget = observer(({ children, onAction }: SlidableWidgetProps) => {
  const [offset, setOffset] = useState(0)
  const drag = useRef<{ pointer: number; startX: number; startOffset: number; isMoving: boolean }>(null)
  const isPublic = session.isPublic
  const furthest = { right: 2 * actionWidth, left: -actionWidth }

  const begin = (event: PointerEvent) => {
    drag.current = { pointer: event.pointerId, startX: event.clientX, startOffset: offset, isMoving: false }
  }
  const move = (event: PointerEvent<HTMLElement>) => {
    const { current } = drag
    if (!current || current.pointer !== event.pointerId) return
    const distance = event.clientX - current.startX
    if (!current.isMoving) {
      if (Math.abs(distance) < dragStart) return
      current.isMoving = true
      event.currentTarget.setPointerCapture(event.pointerId)
    }
    setOffset(Math.min(furthest.right, Math.max(furthest.left, current.startOffset + distance)))
  }
  const end = () => {
    if (drag.current?.isMoving) {
      if (offset > furthest.right / 2) setOffset(furthest.right)
      else setOffset(offset < furthest.left / 2 ? furthest.left : 0)
    }
    drag.current = null
  }

  const actionButton = (action: SlidableAction, name: string, icon: ReactNode, colour: string) => (
    <ButtonBase
      aria-label={name}
      onFocus={event => {
        if (event.target.matches(':focus-visible'))
          setOffset(action === 'location' ? furthest.left : furthest.right)
      }}
      onBlur={() => setOffset(0)}
      onClick={() => {
        setOffset(0)
        onAction(action)
      }}
      sx={{ width: actionWidth, bgcolor: colour, color: 'common.white', '& svg': { fontSize: 30 } }}
    >
      {icon}
    </ButtonBase>
  )
  const grey = 'grey.500'
  return (
    <Box sx={{ position: 'relative', overflow: 'hidden' }}>
      <Box sx={{ position: 'absolute', inset: 0, display: 'flex' }}>
        {actionButton('share', label('share'), <Share />, isPublic ? 'primary.main' : grey)}
        {actionButton('report', label('report'), <Report />, isPublic ? 'error.main' : grey)}
        <Box sx={{ flex: 1 }} />
        {actionButton('location', S.location, <LocationOn />, 'primary.main')}
      </Box>
      <Box
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={end}
        onPointerCancel={end}
        // The tap that ends a drag opens nothing.
        onClickCapture={event => {
          if (offset === 0) return
          event.stopPropagation()
          setOffset(0)
        }}
        sx={{
          position: 'relative',
          touchAction: 'pan-y',
          bgcolor: 'background.default',
          transition: drag.current?.isMoving ? 'none' : 'transform 180ms ease-out',
        }}
        style={{ transform: `translateX(${offset}px)` }}
      >
        {children}
      </Box>
    </Box>
  )
})
