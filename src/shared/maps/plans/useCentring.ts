import { useEffect, useLayoutEffect, useRef } from 'react'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import type { PlanController } from './PlanController'

/**
 * Calls `centre` whenever a floor plan is to move to the visitor. The timer rests while the page is covered, so the
 * view must be an observer. Answers the gesture handlers of the zoomable view.
 */
export function useCentring(controller: PlanController, hasVisitor: boolean, centre: () => void) {
  const { centreCount } = controller
  const latestCentre = useRef(centre)
  useLayoutEffect(() => {
    latestCentre.current = centre
  })
  const isInFront = stack.top === useEntry()
  const isVisitorInView = hasVisitor && isInFront

  useEffect(() => {
    if (isVisitorInView) controller.request(() => latestCentre.current())
    return () => controller.cancel()
  }, [controller, isVisitorInView])

  useEffect(() => {
    if (centreCount) latestCentre.current()
  }, [centreCount])

  // A tap begins and ends a gesture too, but moves nothing.
  const begin = () => controller.cancel()
  const move = () => hasVisitor && controller.noteMoveByHand()
  const end = () => isVisitorInView && controller.request(() => latestCentre.current())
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
