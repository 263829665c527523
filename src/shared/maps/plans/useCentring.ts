import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { type Centring, PlanFocus } from './PlanFocus'

export interface CentringOptions {
  /** Later values have no effect. */
  centring?: Centring
  /** For a screen that centres the plan itself: each new value brings the visitor to the middle at once. */
  centreRequests?: number
}

/**
 * Calls `centre` whenever a floor plan is to move to the visitor. The timer rests while the page is covered, so the
 * view must be an observer. Answers the gesture handlers of the zoomable view.
 */
export function useCentring(options: CentringOptions, hasVisitor: boolean, centre: () => void) {
  const { centring = 'never', centreRequests } = options
  const latestCentre = useRef(centre)
  useLayoutEffect(() => {
    latestCentre.current = centre
  })
  const [focus] = useState(() => new PlanFocus(centring, () => latestCentre.current()))
  const isInFront = stack.top === useEntry()
  const isVisitorInView = hasVisitor && isInFront

  useEffect(() => {
    if (isVisitorInView) focus.request()
    return () => focus.cancel()
  }, [focus, isVisitorInView])

  useEffect(() => {
    if (centreRequests) latestCentre.current()
  }, [centreRequests])

  const begin = () => focus.cancel()
  const end = () => isVisitorInView && focus.request()
  return {
    onPanningStart: begin,
    onPinchStart: begin,
    onZoomStart: begin,
    onPanningStop: end,
    onPinchStop: end,
    onZoomStop: end,
  }
}
