/*
 * Runs the app in an iframe and hands that element to `DeskState`, which reaches the phone through
 * it. The space around the frame is measured, and the scale follows from it.
 */
import { Box } from '@mui/material'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useRef, useState } from 'react'
import type { DeskProps } from './DeskState'

const screen = { short: 390, long: 844 }
const bezel = 12
const margin = 16

/** The app at the size of a phone. In a window that is too small the picture shrinks, and the app's layout stays. */
export const PhoneFrame = observer(({ desk }: DeskProps) => {
  const stage = useRef<HTMLElement>(null)
  // The window's size serves until the observer reports the size of the stage.
  const [room, setRoom] = useState({ width: innerWidth, height: innerHeight })
  useLayoutEffect(() => {
    const sizes = new ResizeObserver(([{ contentRect }]) => setRoom(contentRect))
    sizes.observe(stage.current!)
    return () => sizes.disconnect()
  }, [])

  // Turning changes the size of the same iframe, so the app isn't loaded again.
  const [width, height] = desk.isTurned ? [screen.long, screen.short] : [screen.short, screen.long]
  const around = 2 * (bezel + margin)
  // Upright the phone needs 844 + 56 = 900 pixels of height, so a stage 720 high gives a scale of
  // 0.8. A larger stage doesn't enlarge it.
  const scale = Math.min(1, room.width / (width + around), room.height / (height + around))
  return (
    <Box component="main" ref={stage} sx={{ flex: 1, position: 'relative', overflow: 'hidden' }}>
      <Box
        component="iframe"
        title="The app"
        src="/"
        ref={(frame: HTMLIFrameElement | null) => {
          // React calls this with null and then the element after a render. `frame` isn't
          // observable, so setting it causes no further render.
          desk.frame = frame
        }}
        style={{ width, height, transform: `translate(-50%, -50%) scale(${scale})` }}
        sx={{
          position: 'absolute',
          top: '50%',
          left: '50%',
          boxSizing: 'content-box',
          border: `${bezel}px solid`,
          borderColor: 'grey.900',
          borderRadius: '32px',
          outline: '2px solid',
          outlineColor: theme => theme.palette.grey[700],
          bgcolor: 'common.black',
          boxShadow: 8,
        }}
      />
    </Box>
  )
})
