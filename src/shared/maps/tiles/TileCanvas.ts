import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { buffer, containsExtent, type Extent, getBottomLeft, getTopRight, intersects } from 'ol/extent'
import Feature from 'ol/Feature'
import LineString from 'ol/geom/LineString'
import { defaults as defaultInteractions } from 'ol/interaction/defaults'
import TileLayer from 'ol/layer/Tile'
import VectorLayer from 'ol/layer/Vector'
import OlMap from 'ol/Map'
import Overlay from 'ol/Overlay'
import { fromLonLat, transform } from 'ol/proj'
import VectorSource from 'ol/source/Vector'
import XYZ from 'ol/source/XYZ'
import Stroke from 'ol/style/Stroke'
import Style from 'ol/style/Style'
import type Tile from 'ol/Tile'
import View from 'ol/View'
import { degrees, radians } from '../../../geometry/angles'
import { type Bounds, maxZoom, minZoom } from '../../../geometry/bounds'
import type { Place } from '../../../geometry/position'
import { type Entry, stack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import type { Camera, MapController } from './MapController'
import { clusterLevel } from './PinClusters'

/** Metres to a pixel, at the equator. */
const resolutionAtZoom0 = 156543.03392804097
const resolutionOf = (zoom: number) => resolutionAtZoom0 / 2 ** zoom
/** Rounded, so that a whole zoom comes back whole. */
const zoomOf = (resolution: number) => Number(Math.log2(resolutionAtZoom0 / resolution).toFixed(6))

/** OpenLayers rounds its `maxZoom` option down, so the view gets its own list of levels. */
const zoomLevels = [...Array.from({ length: maxZoom - minZoom + 1 }, (_, step) => minZoom + step), maxZoom]

/** In metres. The tiles repeat to the east and the west, but end in the north and the south. */
const equatorToEdge = (256 * resolutionAtZoom0) / 2
const earth: Extent = [-Infinity, -equatorToEdge, Infinity, equatorToEdge]

const pointOf = ({ latitude, longitude }: Place) => fromLonLat([longitude, latitude])
function placeAt(point: number[]): Place {
  const [longitude, latitude] = transform(point, 'EPSG:3857', 'EPSG:4326')
  return { latitude, longitude }
}

/** Markers are made for this many pixels around the view, and anew once less than a marker's width of that is left. */
const markerMargin = { made: 160, least: 60 }

const glideMs = 500
/** Over a weak connection tiles fail too, and no change of the connection is told. */
const retryMs = 5000
/** While no tile arrives, the pause between two tries doubles, up to this many times `retryMs`. */
const longestPause = 64

/** The OpenLayers map behind a `TileMap`. No other file uses that library. */
export class TileCanvas {
  /** The part of the earth that needs markers. It changes in steps, so that most frames of a pan need no React. */
  markerArea: { bounds: Bounds; level: number } | null = null
  /** Where the top of the map points, in degrees clockwise from north. */
  bearing = 0
  #markerExtent: Extent = []
  readonly #tiles = new TileLayer<XYZ>()
  readonly #failedTiles = new Set<Tile>()
  readonly #retries = setInterval(() => this.reloadFailedTiles(), retryMs)
  /** The pause before the next try, and how much of it has passed, counted in `retryMs`. */
  #pause = 1
  #waited = 0
  readonly #stopWatchingConnection = platform.connectivity.subscribe(() => this.retrySoon())
  readonly #lines = new VectorSource()
  readonly #view: View
  readonly #map: OlMap
  readonly #controller: MapController
  readonly #entry: Entry

  constructor(target: HTMLElement, { center, zoom }: Camera, controller: MapController, entry: Entry) {
    this.#controller = controller
    this.#entry = entry
    this.#view = new View({
      center: pointOf(center),
      resolution: resolutionOf(zoom),
      resolutions: zoomLevels.map(resolutionOf),
      extent: earth,
      smoothExtentConstraint: false,
      // Without it the view refuses a zoom at which the earth is smaller than the screen.
      showFullExtent: true,
      constrainRotation: false,
    })
    this.#map = new OlMap({
      target,
      view: this.#view,
      layers: [this.#tiles, new VectorLayer({ source: this.#lines, updateWhileInteracting: true })],
      controls: [],
      interactions: defaultInteractions({ shiftDragZoom: false }),
      // A finger that trembles while it taps a marker must not count as a drag.
      moveTolerance: 6,
    })
    makeObservable(this, { markerArea: observableRef, bearing: observable })
    controller.attach(this)
    this.#map.on('postrender', () => this.publishView())
    this.publishView()
  }

  dispose() {
    clearInterval(this.#retries)
    this.#stopWatchingConnection()
    this.#controller.detach()
    this.#map.dispose()
  }

  showTiles(url: string) {
    const source = new XYZ({ url })
    this.#failedTiles.clear()
    this.retrySoon()
    source.on('tileloaderror', ({ tile }) => this.#failedTiles.add(tile))
    source.on('tileloadend', () => this.retrySoon())
    this.#tiles.setSource(source)
  }

  private retrySoon() {
    this.#pause = 1
  }

  /** Asks again for the failed tiles in view, while nothing covers them: OpenLayers asks for each tile only once. */
  private reloadFailedTiles() {
    this.#waited += 1
    const grid = this.#tiles.getSource()?.getTileGrid()
    if (!grid || this.#waited < this.#pause || stack.top !== this.#entry) return
    const seen = this.#view.calculateExtent()
    const zoom = grid.getZForResolution(this.#view.getResolution()!)
    const tiles = [...this.#failedTiles].filter(
      ({ tileCoord }) => tileCoord[0] === zoom && intersects(seen, grid.getTileCoordExtent(tileCoord)),
    )
    if (tiles.length === 0) return
    this.#waited = 0
    this.#pause = Math.min(2 * this.#pause, longestPause)
    for (const tile of tiles) {
      this.#failedTiles.delete(tile)
      tile.load()
    }
  }

  showLines(lines: readonly { points: readonly Place[]; color: string; width: number }[]) {
    this.#lines.clear()
    for (const { points, color, width } of lines) {
      const line = new Feature(new LineString(points.map(pointOf)))
      line.setStyle(new Style({ stroke: new Stroke({ color, width }) }))
      this.#lines.addFeature(line)
    }
  }

  /** Keeps the element's top left corner on a place of the map. */
  addMarker(element: HTMLElement) {
    const overlay = new Overlay({ element, stopEvent: false, insertFirst: false })
    this.#map.addOverlay(overlay)
    return {
      setLayer: (zIndex: number) => element.parentElement?.style.setProperty('z-index', String(zIndex)),
      moveTo: (place: Place) => overlay.setPosition(pointOf(place)),
      remove: () => void this.#map.removeOverlay(overlay),
    }
  }

  /** Calls the listener for each movement of a finger that drags the map; answers how to stop. */
  onDrag(listener: () => void) {
    this.#map.on('pointerdrag', listener)
    return () => this.#map.un('pointerdrag', listener)
  }

  glideTo(place: Place) {
    this.#view.animate({ center: pointOf(place), duration: glideMs })
  }

  turnTo(bearing: number) {
    this.#view.setRotation(radians(-bearing))
  }

  jumpTo({ center, zoom }: Camera) {
    this.#view.cancelAnimations()
    this.#view.setResolution(resolutionOf(zoom))
    this.#view.setCenter(pointOf(center))
    this.publishView()
  }

  private publishView() {
    const { center, resolution, rotation } = this.#view.getState()
    const zoom = zoomOf(resolution)
    const level = clusterLevel(zoom)
    const seen = this.#view.calculateExtent()
    const around = (pixels: number) => buffer(seen, pixels * resolution)
    runInAction(() => {
      this.#controller.camera = { center: placeAt(center), zoom }
      this.bearing = degrees(-rotation)
      if (level === this.markerArea?.level && containsExtent(this.#markerExtent, around(markerMargin.least)))
        return
      this.#markerExtent = around(markerMargin.made)
      const bounds = [
        placeAt(getBottomLeft(this.#markerExtent)),
        placeAt(getTopRight(this.#markerExtent)),
      ] as const
      this.markerArea = { bounds, level }
    })
  }
}
