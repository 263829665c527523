/*
 * Draws React markers on a tile map: the pins and clusters near the view, and the visitor.
 * `TilePins` groups the pins by place, asks for the items inside the canvas's marker area, and
 * wraps each in an `AtPlace`. That component owns one element, which it hands to the canvas as a
 * marker and fills through a portal. React thus decides what a marker shows, while the canvas is
 * told its position and layer.
 */
import MoreHoriz from '@mui/icons-material/MoreHoriz'
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { Place } from '../../geometry/position'
import { label } from '../../localization/label'
import type { Camera } from './MapController'
import { MarkerButton } from './MarkerButton'
import { PinClusters } from './PinClusters'
import { type MapPin, PinMarker } from './PinMarker'
import type { TileCanvas } from './TileCanvas'
import { VisitorMarker } from './VisitorMarker'

interface TilePinsProps {
  canvas: TileCanvas
  pins: readonly MapPin[]
  /**
   * Gets the position in `pins`, not the pin's `id`.
   */
  onPinTap: (index: number) => void
  onClusterTap: (camera: Camera) => void
}

/** Clusters lie on top: one that a name or the visitor covered could not be opened. */
const layers = { pin: 1, pulsingPin: 2, visitor: 3, cluster: 4 }

const ClusterButton = styled(MarkerButton)(({ theme }) => ({
  border: `2px solid ${theme.palette.common.white}`,
  borderRadius: '50%',
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
}))

/** The pins and clusters in and around the view. Those further away have no elements. */
export const TilePins = observer(({ canvas, pins, onPinTap, onClusterTap }: TilePinsProps) => {
  // Built anew whenever `pins` is another array, even one with equal contents. The `index` of an
  // item found below counts in this same array.
  const clusters = useMemo(() => new PinClusters(pins.map(({ place }) => place)), [pins])
  const area = canvas.markerArea
  // The key prefixes keep the two kinds apart: a pin with id 3 and a cluster with id 3 are
  // siblings here.
  return area
    ? clusters.within(area.bounds, area.level).map(item =>
        item.kind === 'pin' ? (
          <AtPlace
            key={`pin ${pins[item.index].id}`}
            canvas={canvas}
            place={pins[item.index].place}
            layer={pins[item.index].isPulsing ? layers.pulsingPin : layers.pin}
          >
            <PinMarker pin={pins[item.index]} onTap={() => onPinTap(item.index)} />
          </AtPlace>
        ) : (
          <AtPlace key={`cluster ${item.id}`} canvas={canvas} place={item.place} layer={layers.cluster}>
            <ClusterButton
              type="button"
              aria-label={`${label('groupedPlaces')}: ${item.count}`}
              onClick={() => onClusterTap(clusters.cameraFor(item.id))}
            >
              <MoreHoriz />
            </ClusterButton>
          </AtPlace>
        ),
      )
    : null
})

export const TileVisitor = observer(({ canvas, place }: { canvas: TileCanvas; place: Place }) => (
  <AtPlace canvas={canvas} place={place} layer={layers.visitor}>
    <VisitorMarker on="tiles" bearing={canvas.bearing} place={place} />
  </AtPlace>
))

interface AtPlaceProps {
  canvas: TileCanvas
  place: Place
  layer: number
  children: ReactNode
}

/** Draws its children on a place of the map, and moves them with it. */
function AtPlace({ canvas, place, layer, children }: AtPlaceProps) {
  // The initialiser runs once per mounted marker, so the canvas and the portal keep sharing the
  // same element over later renders.
  const [element] = useState(() => document.createElement('div'))
  const marker = useRef<ReturnType<TileCanvas['addMarker']>>(null)
  const { latitude, longitude } = place

  // Must stay above the two effects below. Layout effects run in the order they are declared, so
  // on mounting the marker exists by the time its layer and place are set; the other way round,
  // `?.` would silently skip both.
  useLayoutEffect(() => {
    marker.current = canvas.addMarker(element)
    // React calls `remove` without its object, so it must not depend on `this`.
    return marker.current.remove
  }, [canvas, element])
  useLayoutEffect(() => marker.current?.setLayer(layer), [layer])
  // Depends on the two numbers, not on `place`: a new object with the same coordinates moves
  // nothing.
  useLayoutEffect(() => marker.current?.moveTo({ latitude, longitude }), [latitude, longitude])

  return createPortal(children, element)
}
