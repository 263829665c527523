import { alpha, styled, useTheme } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { useEntry } from '../../../navigation/screen'
import { platform } from '../../../platform/platform'
import { isOnline } from '../../../transfer/isOnline'
import type { MapPin } from '../PinMarker'
import { MapButtons } from './MapButtons'
import { type Camera, MapController } from './MapController'
import { TileCanvas } from './TileCanvas'
import { TilePins, TileVisitor } from './TileMarkers'
import { offlineTiles, type TileStyle, tileSource } from './tileSource'

export interface MapLine {
  /** The route of a tour is amber; the pointer from the visitor to the next exhibit is red. */
  kind: 'route' | 'pointer'
  points: readonly Place[]
  width: number
}

interface TileMapProps<Pin extends MapPin> {
  /** The first view. Later values don't move the map. */
  start: Camera
  /** Grouped anew whenever this is another array: hand over a computed value. */
  pins: readonly Pin[]
  onPinTap: (pin: Pin) => void
  /**
   * With this, pins that would hide each other at the highest zoom share one marker, whose tap hands them over in the
   * order of `pins`. Without it every pin stands alone there.
   */
  onHeapTap?: (heap: Pin[]) => void
  /** Whether a tapped pin also glides to the middle. */
  centersTappedPin?: boolean
  visitor?: Place | null
  /** Whether the visitor's arrow covers the pins, as it does by default. */
  isVisitorOnTop?: boolean
  lines?: readonly MapLine[]
  /** Where the re-centre button leads, keeping the zoom, or what it does. Without either there is no such button. */
  recenter?: Place | (() => void) | null
  /** For a screen that moves the map itself, or whose map comes and goes. */
  controller?: MapController
  /** Called for each movement of a finger that drags the map. */
  onDrag?: () => void
  /** Called when a finger is lifted from the map or a marker. */
  onRelease?: () => void
  /** Called once the map has moved into a tapped cluster. */
  onClusterTap?: () => void
  /** The screen's own controls, which position themselves over the map. */
  children?: ReactNode
}

const Frame = styled('div')(({ theme }) => ({
  position: 'relative',
  height: '100%',
  isolation: 'isolate',
  backgroundColor: theme.palette.mode === 'dark' ? theme.palette.common.black : theme.palette.common.white,
}))

const Surface = styled('div')({
  position: 'absolute',
  inset: 0,
  isolation: 'isolate',
  touchAction: 'none',
  userSelect: 'none',
  // With CssBaseline's "inherit", the browser works out the style of all that is in a marker whenever it moves.
  '& *': { boxSizing: 'border-box' },
  // The library's "hidden" would let the browser scroll the map to a focused marker outside the view.
  '& .ol-viewport': { overflow: 'clip !important' },
})

const Attribution = styled('small')(({ theme }) => ({
  position: 'absolute',
  right: 0,
  bottom: 0,
  maxWidth: 'calc(100% - 90px)',
  padding: '1px 8px',
  borderTopLeftRadius: 6,
  fontSize: 11,
  backgroundColor: alpha(theme.palette.background.paper, 0.85),
  pointerEvents: 'none',
}))

/** A map of streets or satellite pictures, with clustered pins, lines and the visitor. It fills its parent. */
export const TileMap = observer(<Pin extends MapPin>(props: TileMapProps<Pin>) => {
  const { start, pins, visitor, lines, recenter, onHeapTap } = props
  const entry = useEntry()
  const [controller] = useState(() => props.controller ?? new MapController())
  const [firstView] = useState(start)
  const [canvas, setCanvas] = useState<TileCanvas>()
  const surface = useRef<HTMLDivElement>(null)
  const wasDragged = useRef(false)
  const source = useTileSource(controller.style)
  const { palette } = useTheme()

  useLayoutEffect(() => {
    const made = new TileCanvas(surface.current!, firstView, controller, entry)
    setCanvas(made)
    return () => made.dispose()
  }, [firstView, controller, entry])

  const url = source?.url
  useEffect(() => {
    if (url) canvas?.showTiles(url)
  }, [canvas, url])

  useEffect(() => {
    const colors = { route: palette.secondary.main, pointer: alpha(palette.error.main, 0.5) }
    canvas?.showLines(lines?.map(line => ({ ...line, color: colors[line.kind] })) ?? [])
  }, [canvas, lines, palette])

  const onDrag = useEffectEvent(() => {
    wasDragged.current = true
    props.onDrag?.()
  })
  useEffect(() => canvas?.onDrag(() => onDrag()), [canvas])

  const tapPin = (index: number) => {
    const pin = pins[index]
    if (props.centersTappedPin) canvas?.glideTo(pin.place)
    props.onPinTap(pin)
  }
  const tapHeap = onHeapTap && ((indexes: readonly number[]) => onHeapTap(indexes.map(index => pins[index])))
  const tapCluster = ({ center, zoom }: Camera) => {
    controller.move(center, zoom)
    props.onClusterTap?.()
  }
  const onRecenter = typeof recenter === 'function' ? recenter : recenter && (() => controller.move(recenter))

  return (
    <Frame>
      <Surface
        ref={surface}
        role="group"
        aria-label={S.map}
        // Lets the arrow keys, plus and minus move the map.
        tabIndex={0}
        onPointerDown={() => {
          wasDragged.current = false
        }}
        onPointerUp={props.onRelease}
        // A marker moves with the pointer that drags it, so the browser ends such a drag with a click on the marker.
        onClickCapture={event => event.detail > 0 && wasDragged.current && event.stopPropagation()}
      >
        {canvas && visitor && (
          <TileVisitor canvas={canvas} place={visitor} isOnTop={props.isVisitorOnTop ?? true} />
        )}
        {canvas && (
          <TilePins
            canvas={canvas}
            pins={pins}
            onPinTap={tapPin}
            onClusterTap={tapCluster}
            onHeapTap={tapHeap}
          />
        )}
      </Surface>
      {source?.attribution && <Attribution>{source.attribution}</Attribution>}
      <MapButtons controller={controller} onRecenter={onRecenter ?? undefined} />
      {props.children}
    </Frame>
  )
})

/** Absent until the connection is known. */
function useTileSource(style: TileStyle) {
  const [hasConnected, setHasConnected] = useState<boolean>()
  useEffect(() => {
    // When the connection goes, the tiles that have come stay.
    const note = (isConnected: boolean) => setHasConnected(before => before || isConnected)
    void isOnline().then(note, () => note(false))
    return platform.connectivity.subscribe(state => note(state !== 'none'))
  }, [])
  if (hasConnected === undefined) return undefined
  return hasConnected ? tileSource(style) : offlineTiles
}
