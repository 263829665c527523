import { type DOMAttributes, type PointerEvent, useRef } from 'react'
import { type SwipeDirection, swipeOf, type TrackPoint } from './swipeOf'

/**
 * The handlers of an element that is swiped to the left or right, by finger or mouse. Fingers reach them only where
 * the element's `touch-action` keeps the browser from panning sideways.
 */
export function useSwipe(onSwipe: (direction: SwipeDirection) => void): DOMAttributes<HTMLElement> {
  const track = useRef<TrackPoint[]>([])
  const wasSwiped = useRef(false)
  const pointOf = ({ clientX: x, clientY: y, timeStamp: ms }: PointerEvent) => ({ x, y, ms })

  return {
    onPointerDown(event) {
      wasSwiped.current = false
      // A second finger pinches, and players have sliders of their own.
      const canSwipe = event.isPrimary && !(event.target as Element).closest('audio, video, .MuiSlider-root')
      track.current = canSwipe ? [pointOf(event)] : []
    },
    onPointerMove(event) {
      // A mouse that was released outside the element comes back with no button held.
      if (event.buttons === 0) track.current = []
      if (track.current.length > 0) track.current.push(pointOf(event))
    },
    onPointerUp(event) {
      const direction = swipeOf([...track.current, pointOf(event)])
      track.current = []
      wasSwiped.current = direction !== null
      if (direction) onSwipe(direction)
    },
    // A mouse ends its swipe with a click on whatever it has dragged. The keyboard's clicks have no `detail`.
    onClickCapture(event) {
      if (!wasSwiped.current || event.detail === 0) return
      event.preventDefault()
      event.stopPropagation()
    },
    // The browser's own dragging of a picture or a link would cancel the pointer.
    onDragStart: event => event.preventDefault(),
  }
}
