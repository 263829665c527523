import LocationOn from '@mui/icons-material/LocationOn'
import Report from '@mui/icons-material/Report'
import Share from '@mui/icons-material/Share'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { type FocusEvent, type PointerEvent, type ReactNode, useEffect, useRef, useState } from 'react'
import { within } from '../../geometry/within'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { ToastMsg } from '../../services/ToastMsg'
import { session } from '../../storage/session'

const actionWidth = 84
/** Below this the finger is tapping or scrolling. */
const dragStart = 8
const slideMs = 180

const Actions = styled('div')({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  transitionProperty: 'opacity',
})
const Action = styled(ButtonBase)(({ theme }) => ({
  width: actionWidth,
  color: theme.palette.common.white,
  '& svg': { fontSize: 30 },
}))

interface SlidableWidgetProps {
  children: ReactNode
  onShare: () => void
  onReport: () => void
  /** Without it the row doesn't slide to the left. */
  onLocation?: () => void
}

/**
 * A list row that slides aside: to the right it shows share and report, to the left the location. The
 * actions are buttons all the time, so a keyboard or a screen reader reaches them without a drag. Accounts for
 * private use can neither share nor report, and are told so.
 */
export const SlidableWidget = observer(({ children, onShare, onReport, onLocation }: SlidableWidgetProps) => {
  const [offset, setOffset] = useState(0)
  const drag = useRef<{ pointer: number; startX: number; startOffset: number; isMoving: boolean }>(null)
  const wasDragged = useRef(false)
  const furthest = { right: 2 * actionWidth, left: onLocation ? -actionWidth : 0 }

  const frame = useRef<HTMLElement>(null)
  const isAside = offset !== 0
  // A touch anywhere else slides the row back, so that only one row stands aside at a time.
  useEffect(() => {
    if (!isAside) return
    const slideBack = ({ target }: Event) => {
      if (!frame.current?.contains(target as Node)) setOffset(0)
    }
    document.addEventListener('pointerdown', slideBack, true)
    return () => document.removeEventListener('pointerdown', slideBack, true)
  }, [isAside])

  const begin = (event: PointerEvent) => {
    // A drag of the row is no swipe of the page around it.
    event.stopPropagation()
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
    setOffset(within([furthest.left, furthest.right], current.startOffset + distance))
  }
  const end = () => {
    if (drag.current?.isMoving) {
      wasDragged.current = true
      if (offset > furthest.right / 2) setOffset(furthest.right)
      else setOffset(offset < furthest.left / 2 ? furthest.left : 0)
    }
    drag.current = null
  }

  /** The handlers of an action button that is uncovered when the row stands at this offset. */
  const action = (shownAt: number, onAction: () => void) => ({
    onFocus: (event: FocusEvent) => event.target.matches(':focus-visible') && setOffset(shownAt),
    onBlur: () => setOffset(0),
    onClick: () => {
      setOffset(0)
      onAction()
    },
  })
  const { isPublic } = session
  const refuse = () => ToastMsg.show(S.noactionpermitted)
  return (
    <Box ref={frame} sx={{ position: 'relative', overflow: 'hidden', isolation: 'isolate' }}>
      <Box
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={end}
        onPointerCancel={end}
        // A mouse ends its drag with a click, which must neither open the row nor slide it back. A tap on a row that
        // stands aside only slides it back.
        onClickCapture={event => {
          const endsDrag = wasDragged.current && event.detail > 0
          if (endsDrag || isAside) event.stopPropagation()
          if (!endsDrag) setOffset(0)
        }}
        sx={{
          position: 'relative',
          zIndex: 1,
          touchAction: 'pan-y',
          userSelect: 'none',
          bgcolor: 'background.paper',
          transition: drag.current?.isMoving ? 'none' : `transform ${slideMs}ms ease-out`,
        }}
        style={{ transform: `translateX(${offset}px)` }}
      >
        {children}
      </Box>
      {/* Hidden at rest, or the buttons' colours would show at the row's rounded corners. */}
      <Actions style={{ opacity: isAside ? 1 : 0, transitionDelay: isAside ? '0s' : `${slideMs}ms` }}>
        <Action
          aria-label={label('share')}
          {...action(furthest.right, isPublic ? onShare : refuse)}
          sx={{ bgcolor: isPublic ? 'primary.main' : 'grey.600' }}
        >
          <Share />
        </Action>
        <Action
          aria-label={label('report')}
          {...action(furthest.right, isPublic ? onReport : refuse)}
          sx={{ bgcolor: isPublic ? 'error.main' : 'grey.500' }}
        >
          <Report />
        </Action>
        {onLocation && (
          <Action
            aria-label={S.location}
            {...action(furthest.left, onLocation)}
            sx={{ ml: 'auto', bgcolor: 'primary.main' }}
          >
            <LocationOn />
          </Action>
        )}
      </Actions>
    </Box>
  )
})
