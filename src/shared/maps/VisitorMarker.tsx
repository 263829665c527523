import Navigation from '@mui/icons-material/Navigation'
import { styled } from '@mui/material/styles'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { arrowTurn } from '../../geometry/arrowTurn'
import type { Place } from '../../geometry/position'
import { compass } from '../../indoor/positioning/compass'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { MarkerButton } from './MarkerButton'
import { showPosDialog } from './popups/showPosDialog'
import { Ripple } from './Ripple'

interface VisitorMarkerProps {
  on: 'tiles' | 'plan'
  /** Where the top of the map or floor plan points, in degrees clockwise from north. */
  bearing: number
  /** The place whose address a tap shows. */
  place?: Place
}

const sizes = { tiles: { arrow: 30, ripple: 100 }, plan: { arrow: 20, ripple: 40 } }

const AmberButton = styled(MarkerButton)(({ theme }) => ({
  color: theme.palette.secondary.main,
  // Only the arrow takes taps: the whole button would cover the pin of the exhibit at which the visitor stands.
  pointerEvents: 'none',
  '& svg': {
    pointerEvents: 'auto',
    // Amber alone is faint on light streets and floor plans.
    stroke: theme.palette.primary.main,
    strokeWidth: 2,
    strokeLinejoin: 'round',
    paintOrder: 'stroke',
  },
}))

/** The visitor, as an arrow that turns with the compass. Its middle is at the top left corner of its parent. */
export const VisitorMarker = observer(({ on, bearing, place }: VisitorMarkerProps) => {
  const heading = useHeading(stack.top === useEntry())
  const { arrow, ripple } = sizes[on]
  return (
    <AmberButton type="button" aria-label={S.userPosition} onClick={() => showPosDialog(place)}>
      <Ripple diameter={ripple} />
      <Navigation style={{ fontSize: arrow, rotate: `${arrowTurn(heading, bearing)}deg` }} />
    </AmberButton>
  )
})

/** The compass runs only while the page is in front; under a dialog the arrow keeps its last heading. */
function useHeading(isInFront: boolean) {
  const [heading, setHeading] = useState(() => compass.heading)
  useEffect(() => {
    if (!isInFront) return
    const stopCompass = compass.follow()
    const stopReading = reaction(
      () => compass.heading,
      now => now !== null && setHeading(now),
      { fireImmediately: true },
    )
    return () => {
      stopReading()
      stopCompass()
    }
  }, [isInFront])
  return heading
}
