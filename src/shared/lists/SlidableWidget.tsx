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
  const wasDragged = useRef(false)
  const isPublic = session.isPublic
  const furthest = { right: 2 * actionWidth, left: -actionWidth }

  const begin = (event: PointerEvent) => {
    wasDragged.current = false
    drag.current = { pointer: event.pointerId, startX: event.clientX, startOffset: offset, isMoving: false }
  }
  const move = (event: PointerEvent<HTMLElement>) => {
    const { current } = drag
    // A mouse that was released outside the row comes back with no button held.
    if (!current || current.pointer !== event.pointerId || event.buttons === 0) return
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
      wasDragged.current = true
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
    <Box sx={{ position: 'relative', overflow: 'hidden', isolation: 'isolate' }}>
      <Box
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={end}
        onPointerCancel={end}
        // A mouse ends its drag with a click, which must neither open the row nor slide it back. A tap on a row that
        // stands aside only slides it back.
        onClickCapture={event => {
          const endsDrag = wasDragged.current && event.detail > 0
          if (endsDrag || offset !== 0) event.stopPropagation()
          if (!endsDrag) setOffset(0)
        }}
        sx={{
          position: 'relative',
          zIndex: 1,
          touchAction: 'pan-y',
          userSelect: 'none',
          bgcolor: 'background.default',
          transition: drag.current?.isMoving ? 'none' : 'transform 180ms ease-out',
        }}
        style={{ transform: `translateX(${offset}px)` }}
      >
        {children}
      </Box>
      <Box sx={{ position: 'absolute', inset: 0, display: 'flex' }}>
        {actionButton('share', label('share'), <Share />, isPublic ? 'primary.main' : grey)}
        {actionButton('report', label('report'), <Report />, isPublic ? 'error.main' : grey)}
        <Box sx={{ flex: 1 }} />
        {actionButton('location', S.location, <LocationOn />, 'primary.main')}
      </Box>
    </Box>
  )
})
