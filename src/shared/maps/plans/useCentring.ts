import { useEffect, useLayoutEffect, useRef } from 'react'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import type { PlanFocus } from './PlanFocus'

interface CentringOptions {
  focus: PlanFocus
  centreRequests?: number
}

/**
 * Calls `centre` whenever a floor plan is to move to the visitor. The timer rests while the page is covered, so the
 * view must be an observer. Answers the gesture handlers of the zoomable view.
 */
export function useCentring(options: CentringOptions, hasVisitor: boolean, centre: () => void) {
  const { focus, centreRequests } = options
  const latestCentre = useRef(centre)
  useLayoutEffect(() => {
    latestCentre.current = centre
  })
  const isInFront = stack.top === useEntry()
  const isVisitorInView = hasVisitor && isInFront

  useEffect(() => {
    if (isVisitorInView) focus.request(() => latestCentre.current())
    return () => focus.cancel()
  }, [focus, isVisitorInView])

  useEffect(() => {
    if (centreRequests) latestCentre.current()
  }, [centreRequests])

  // A tap begins and ends a gesture too, but moves nothing.
  const begin = () => focus.cancel()
  const move = () => hasVisitor && focus.noteMoveByHand()
  const end = () => isVisitorInView && focus.request(() => latestCentre.current())
  return {
    onPanningStart: begin,
    onPinchStart: begin,
    onZoomStart: begin,
    onPanning: move,
    onPinch: move,
    onZoom: move,
    onPanningStop: end,
    onPinchStop: end,
    onZoomStop: end,
  }
}
