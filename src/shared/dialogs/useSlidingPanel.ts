import { type PointerEvent, useEffect, useRef, useState } from 'react'
import { useEntry } from '../../navigation/screen'

/** The direction in which a panel leaves, by the edge of the screen that it stands at. */
const exits = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, bottom: { x: 0, y: 1 } }

/** A swipe this far towards the edge puts the panel away. */
const swipeLength = 60

/**
 * What drawers and sheets share: the panel follows a finger towards its edge, and slides out before its entry of the
 * stack is closed. `swipe` holds the panel's pointer handlers.
 */
export function useSlidingPanel(edge: keyof typeof exits) {
  const entry = useEntry()
  const [isOpen, setOpen] = useState(true)
  const start = useRef<number>(null)
  const close = () => setOpen(false)
  const { x, y } = exits[edge]
  const towardsEdge = (event: PointerEvent) => event.clientX * x + event.clientY * y

  useEffect(() => {
    entry.onBack = () => setOpen(false)
  }, [entry])

  const begin = (event: PointerEvent<HTMLElement>) => {
    start.current = towardsEdge(event)
  }
  const follow = (event: PointerEvent<HTMLElement>) => {
    if (start.current === null) return
    const distance = Math.max(0, towardsEdge(event) - start.current)
    event.currentTarget.style.translate = `${distance * x}px ${distance * y}px`
    if (distance > swipeLength) {
      start.current = null
      close()
    }
  }
  const end = (event: PointerEvent<HTMLElement>) => {
    if (start.current !== null) event.currentTarget.style.translate = ''
    start.current = null
  }

  const swipe = { onPointerDown: begin, onPointerMove: follow, onPointerUp: end, onPointerCancel: end }
  return { isOpen, close, onExited: () => entry.close(), swipe }
}
