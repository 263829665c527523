import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo, useRef } from 'react'
import { type ReactZoomPanPinchRef, TransformComponent, TransformWrapper } from 'react-zoom-pan-pinch'
import { type Corners, cornersOf, planBearing } from '../../../geometry/floorPlan'
import { focusOnPlan } from '../../../geometry/focusOnPlan'
import {
  calculateUsersXYonImage,
  calculateXYonImage,
  fitPicture,
  getIntersectedExhibits,
  type PlanPoint,
  type Size,
} from '../../../geometry/planProjection'
import type { Place } from '../../../geometry/position'
import { type PlanImage, planName } from '../../../services/content/floorPlans'
import { useSizeOf } from '../../useSizeOf'
import { type MapPin, PinMarker } from '../PinMarker'
import { VisitorMarker } from '../VisitorMarker'
import type { PlanController } from './PlanController'
import { PlanDot } from './PlanDot'
import { useCentring } from './useCentring'

interface PlanViewProps<Pin extends MapPin> {
  image: PlanImage
  /** Those with a number are drawn as dots, others as pins. */
  pins: readonly Pin[]
  /** `overlapping` holds the tapped pin too, and is in the order of `pins`. */
  onPinTap: (pin: Pin, overlapping: Pin[]) => void
  /** Drawn only within the plan's corners. */
  visitor?: Place | null
  /** Whether the visitor's arrow covers the dots, which otherwise cover it. */
  isVisitorOnTop?: boolean
  /** The screen keeps it over a change of plan and a turn of the phone. */
  controller: PlanController
}

const maxScale = 5

/** How far the plan can be moved past the edges of its box: enough for a visitor in a corner to be in the middle. */
const overhang = 0.2

/** The dots have the z-index 1. */
const aboveDots = 2

const Frame = styled('div')({ height: '100%', overflow: 'clip', isolation: 'isolate', touchAction: 'none' })

/** Undoes the zoom, so that the markers keep their size. */
const MarkerLayer = styled('div')({ position: 'absolute', scale: 'calc(1 / var(--zoom, 1))' })

/** A floor plan that can be pinched and dragged, with exhibits and the visitor. It fills its parent. */
export function PlanView<Pin extends MapPin>(props: PlanViewProps<Pin>) {
  const frame = useRef<HTMLDivElement>(null)
  const box = useSizeOf(frame)
  const { plan } = props.image
  const corners = useMemo(() => cornersOf(plan), [plan])
  return (
    <Frame ref={frame}>
      {corners && box && (
        // Another plan, and a turned phone, begin with the whole plan in view.
        <ZoomablePlan key={`${plan.id} ${box.width}`} {...props} corners={corners} box={box} />
      )}
    </Frame>
  )
}

const ZoomablePlan = observer(
  <Pin extends MapPin>(props: PlanViewProps<Pin> & { corners: Corners; box: Size }) => {
    const { image, corners, box, pins, onPinTap } = props
    const view = useRef<ReactZoomPanPinchRef>(null)
    const markers = useRef<HTMLDivElement>(null)
    const area = fitPicture(image, box)
    const placed = pins.map(pin => ({ pin, ...calculateXYonImage(corners, pin.place, area) }))
    const visitor = calculateUsersXYonImage(corners, props.visitor ?? null, area)

    const gestures = useCentring(props.controller, visitor !== null, () => {
      if (!visitor) return
      const { x, y, zoom } = focusOnPlan(visitor, box)
      void view.current?.setTransform(x, y, zoom)
    })

    return (
      <TransformWrapper
        ref={view}
        maxScale={maxScale}
        minPositionX={-overhang * box.width}
        maxPositionX={overhang * box.width}
        minPositionY={-overhang * box.height}
        maxPositionY={overhang * box.height}
        keyboard={{ disabled: false }}
        onTransform={(_, { scale }) => markers.current?.style.setProperty('--zoom', String(scale))}
        {...gestures}
        onZoomStart={(_, event) => {
          // After a double tap the browser would imitate a mouse, whose events end the zoom or repeat it.
          event.preventDefault()
          gestures.onZoomStart()
        }}
      >
        <TransformComponent
          wrapperStyle={box}
          contentStyle={box}
          wrapperProps={{ role: 'group', 'aria-label': planName(image) }}
        >
          <img
            src={image.url}
            alt=""
            style={{
              position: 'absolute',
              left: area.x,
              top: area.y,
              width: area.width,
              height: area.height,
            }}
          />
          <MarkerLayer ref={markers}>
            {placed.map(marker => {
              const Marker = marker.pin.number ? PlanDot : PinMarker
              const overlapping = () => getIntersectedExhibits(marker, placed).map(({ pin }) => pin)
              return (
                <AtPoint key={marker.pin.id} point={marker}>
                  <Marker pin={marker.pin} onTap={() => onPinTap(marker.pin, overlapping())} />
                </AtPoint>
              )
            })}
            {visitor && (
              <AtPoint point={visitor} zIndex={props.isVisitorOnTop ? aboveDots : undefined}>
                <VisitorMarker on="plan" bearing={planBearing(corners)} />
              </AtPoint>
            )}
          </MarkerLayer>
        </TransformComponent>
      </TransformWrapper>
    )
  },
)

const zoomed = (pixels: number) => `calc(${pixels}px * var(--zoom, 1))`

const AtPoint = ({ point, zIndex, children }: { point: PlanPoint; zIndex?: number; children: ReactNode }) => (
  <div style={{ position: 'absolute', left: zoomed(point.x), top: zoomed(point.y), zIndex }}>{children}</div>
)
