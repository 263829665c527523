/*
 * Turns a list of pins and the visitor's place into React elements that the tile map carries
 * along. The canvas publishes the area that needs markers, the grouping answers which pins,
 * clusters and heaps lie in it, and each result is drawn through a portal into an element that the
 * canvas positions. Panning inside that area moves the elements without a new grouping or drawing.
 * Items refer to pins by index, so an index is valid only for the array that was grouped.
 */
import MoreHoriz from '@mui/icons-material/MoreHoriz'
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { Place } from '../../../geometry/position'
import { label } from '../../../localization/label'
import { uniqueKeys } from '../../uniqueKeys'
import { MarkerButton } from '../MarkerButton'
import { type MapPin, PinMarker } from '../PinMarker'
import { Ripple } from '../Ripple'
import { VisitorMarker } from '../VisitorMarker'
import type { Camera } from './MapController'
import { PinClusters } from './PinClusters'
import type { TileCanvas } from './TileCanvas'

interface TilePinsProps {
  canvas: TileCanvas
  pins: readonly MapPin[]
  onPinTap: (index: number) => void
  onClusterTap: (camera: Camera) => void
  onHeapTap?: (indexes: readonly number[]) => void
}

/** Clusters lie on top: one that a name or the visitor covered could not be opened. */
const layers = { coveredVisitor: 0, pin: 1, heap: 2, pulsingPin: 3, visitor: 4, cluster: 5 }

const ClusterButton = styled(MarkerButton)(({ theme }) => ({
  border: `2px solid ${theme.palette.common.white}`,
  borderRadius: '50%',
  font: `bold 15px ${theme.typography.fontFamily}`,
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
}))

/** The pins, heaps and clusters in and around the view. Those further away have no elements. */
export const TilePins = observer(({ canvas, pins, onPinTap, onClusterTap, onHeapTap }: TilePinsProps) => {
  const makesHeaps = onHeapTap !== undefined
  // Kept while the area changes, since grouping the whole list is the costly part. Cluster ids
  // belong to this instance, so `cameraFor` must be asked of the one that gave the id.
  const clusters = useMemo(
    () =>
      new PinClusters(
        pins.map(({ place }) => place),
        { makesHeaps },
      ),
    [pins, makesHeaps],
  )
  // Made from the whole list, not from the pins in view, so that a pin keeps its key, and with it
  // its element, while the map moves.
  const keys = useMemo(() => uniqueKeys(pins.map(({ id }) => String(id))), [pins])
  const area = canvas.markerArea
  if (!area) return null
  return clusters.within(area.bounds, area.level).map(item => {
    if (item.kind === 'cluster') {
      return (
        <AtPlace key={`cluster ${item.id}`} canvas={canvas} place={item.place} layer={layers.cluster}>
          <ClusterButton
            type="button"
            aria-label={`${label('groupedPlaces')}: ${item.count}`}
            onClick={() => onClusterTap(clusters.cameraFor(item.id))}
          >
            <MoreHoriz />
          </ClusterButton>
        </AtPlace>
      )
    }
    if (item.kind === 'heap') {
      // The indexes come in ascending order, so `heap[0]` is the heap's earliest pin in the list.
      // Indexes 0 and 2 give a button that reads "2×".
      const heap = item.indexes.map(index => pins[index])
      return (
        <AtPlace key={`heap ${heap[0].id}`} canvas={canvas} place={item.place} layer={layers.heap}>
          <ClusterButton
            type="button"
            aria-label={`${label('groupedPlaces')}: ${heap.length}`}
            aria-haspopup="dialog"
            onClick={() => onHeapTap?.(item.indexes)}
          >
            {heap.some(pin => pin.isPulsing) && (
              <Ripple diameter={90} sx={{ color: 'primary.main', zIndex: -1 }} />
            )}
            {/* Without the sign it would read as the number of an exhibit. */}
            {`${heap.length}×`}
          </ClusterButton>
        </AtPlace>
      )
    }
    const pin = pins[item.index]
    return (
      <AtPlace
        key={`pin ${keys[item.index]}`}
        canvas={canvas}
        place={pin.place}
        layer={pin.isPulsing ? layers.pulsingPin : layers.pin}
      >
        <PinMarker pin={pin} onTap={() => onPinTap(item.index)} />
      </AtPlace>
    )
  })
})

interface TileVisitorProps {
  canvas: TileCanvas
  place: Place
  isOnTop: boolean
}

/**
 * The bearing is read in this observer, so a turn of the map redraws the visitor even while the
 * marker area stays the same.
 */
export const TileVisitor = observer(({ canvas, place, isOnTop }: TileVisitorProps) => (
  <AtPlace canvas={canvas} place={place} layer={isOnTop ? layers.visitor : layers.coveredVisitor}>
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
  // Created by hand and once, because OpenLayers puts it into a container of its own. React fills
  // it through the portal but doesn't place it in the page itself.
  const [element] = useState(() => document.createElement('div'))
  const marker = useRef<ReturnType<TileCanvas['addMarker']>>(null)
  const { latitude, longitude } = place

  // Must stay the first of the three effects: they run in this order, and the other two need the
  // marker. The layer is set on the parent that the overlay gives the element.
  useLayoutEffect(() => {
    marker.current = canvas.addMarker(element)
    return marker.current.remove
  }, [canvas, element])
  useLayoutEffect(() => marker.current?.setLayer(layer), [layer])
  // Depends on the two numbers, not on the object, so an equal place in a new object doesn't move
  // the marker.
  useLayoutEffect(() => marker.current?.moveTo({ latitude, longitude }), [latitude, longitude])

  return createPortal(children, element)
}
