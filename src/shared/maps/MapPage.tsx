import Menu from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { S } from '../../localization/S'
import { TitleBar } from '../bars/TitleBar'

interface MapPageProps {
  title: string
  /** Stands before the title. */
  icon?: ReactNode
  /** A button after the title. */
  end?: ReactNode
  /** Opens the map's side list: by the bar's last button, or by a swipe in from the right edge. */
  onSideList?: () => void
  children: ReactNode
}

/** A page that a map fills below its bar. */
export const MapPage = observer(({ title, icon, end, onSideList, children }: MapPageProps) => (
  <Box sx={{ height: 1, display: 'flex', flexDirection: 'column' }}>
    <TitleBar
      title={title}
      icon={icon}
      end={
        <>
          {end}
          {onSideList && (
            <IconButton color="inherit" aria-label={S.exhibits} aria-haspopup="dialog" onClick={onSideList}>
              <Menu />
            </IconButton>
          )}
        </>
      }
    />
    <Box component="main" sx={{ position: 'relative', flex: 1, minHeight: 0 }}>
      {children}
      {onSideList && <RightEdge onSwipeIn={onSideList} />}
    </Box>
  </Box>
))

const swipeLength = 40

/** An invisible strip that keeps the map from taking the swipe for a pan. It is narrow, since it takes taps too. */
function RightEdge({ onSwipeIn }: { onSwipeIn: () => void }) {
  const startX = useRef(0)
  return (
    <Box
      onPointerDown={event => {
        startX.current = event.clientX
        event.currentTarget.setPointerCapture(event.pointerId)
      }}
      onPointerUp={({ currentTarget, pointerId, clientX }) => {
        if (currentTarget.hasPointerCapture(pointerId) && startX.current - clientX > swipeLength) onSwipeIn()
      }}
      sx={{ position: 'absolute', insetBlock: 0, right: 0, width: 16, touchAction: 'none' }}
    />
  )
}
