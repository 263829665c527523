import Box from '@mui/material/Box'
import Rating from '@mui/material/Rating'
import { observer } from 'mobx-react-lite'
import { type KeyboardEvent, type PointerEvent, useRef } from 'react'
import { within } from '../../geometry/within'
import { label } from '../../localization/label'

interface StarBarProps {
  /** From 0 to 5. */
  value: number
  onChange: (value: number) => void
}

const steps: Partial<Record<string, number>> = {
  ArrowRight: 0.5,
  ArrowUp: 0.5,
  ArrowLeft: -0.5,
  ArrowDown: -0.5,
}

/** Five stars to rate with, by halves: by a tap, by a finger drawn across them, or by the arrow keys. */
export const StarBar = observer(({ value, onChange }: StarBarProps) => {
  const touched = useRef<number>(null)

  const follow = (event: PointerEvent<HTMLElement>) => {
    const { left, width } = event.currentTarget.getBoundingClientRect()
    const halves = Math.ceil(((event.clientX - left) / width) * 10)
    const stars = within([0, 10], halves) / 2
    if (stars === touched.current) return
    const isFirstTouch = touched.current === null
    touched.current = stars
    // The last star that is lit goes out when it is tapped: else nobody could take all of them back.
    const putsOut = isFirstTouch && stars <= 1 && value > 0 && value <= 1
    onChange(putsOut ? 0 : stars)
  }

  const onKeyDown = (event: KeyboardEvent) => {
    const step = steps[event.key]
    if (!step) return
    event.preventDefault()
    onChange(within([0, 5], value + step))
  }

  return (
    <Box
      component="span"
      role="slider"
      tabIndex={0}
      aria-label={label('rating')}
      aria-valuemin={0}
      aria-valuemax={5}
      aria-valuenow={value}
      onKeyDown={onKeyDown}
      onPointerDown={event => {
        event.currentTarget.setPointerCapture(event.pointerId)
        touched.current = null
        follow(event)
      }}
      onPointerMove={event => event.currentTarget.hasPointerCapture(event.pointerId) && follow(event)}
      sx={{
        display: 'inline-flex',
        borderRadius: 1,
        cursor: 'pointer',
        touchAction: 'none',
      }}
    >
      <Rating
        aria-hidden
        readOnly
        value={value}
        precision={0.5}
        sx={{ pointerEvents: 'none', fontSize: 44, color: 'secondary.main' }}
      />
    </Box>
  )
})
