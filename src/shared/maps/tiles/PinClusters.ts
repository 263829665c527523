import Supercluster from 'supercluster'
import { type Bounds, getBounds, getZoom, maxZoom } from '../../../geometry/bounds'
import type { Place } from '../../../geometry/position'
import type { Camera } from './MapController'

/** Pins are named by their indexes in the list. A cluster splits when the map zooms in; a heap is left at the highest zoom. */
export type MapItem =
  | { kind: 'pin'; index: number }
  | { kind: 'cluster'; id: number; count: number; place: Place }
  | { kind: 'heap'; indexes: number[]; place: Place }

type PinIndex = Supercluster<{ index: number }>

/** Pins are grouped for whole zoom levels. */
export const clusterLevel = (zoom: number) => Math.ceil(zoom)

const topLevel = clusterLevel(maxZoom)
const clusterPixels = 120
/** A pin with its number is about this high, at the highest zoom. */
const heapPixels = 56

/** Groups the pins of a tile map that lie near each other. At the top level they stand alone, or in heaps. */
export class PinClusters {
  readonly #places: readonly Place[]
  readonly #clusters: PinIndex
  readonly #heaps: PinIndex | null

  constructor(places: readonly Place[], { makesHeaps = false } = {}) {
    this.#places = places
    this.#clusters = indexOf(places, { radius: clusterPixels, maxZoom: topLevel - 1 })
    const radius = heapPixels * 2 ** (topLevel - maxZoom)
    this.#heaps = makesHeaps ? indexOf(places, { radius, minZoom: topLevel, maxZoom: topLevel }) : null
  }

  within([southWest, northEast]: Bounds, level: number): MapItem[] {
    const heaps = level === topLevel ? this.#heaps : null
    return (heaps ?? this.#clusters)
      .getClusters([southWest.longitude, southWest.latitude, northEast.longitude, northEast.latitude], level)
      .map(({ properties, geometry }) => {
        if (!('cluster' in properties)) return { kind: 'pin', index: properties.index }
        const [longitude, latitude] = geometry.coordinates
        const place = { latitude, longitude }
        const { cluster_id: id, point_count: count } = properties
        return heaps
          ? { kind: 'heap', indexes: membersOf(heaps, id), place }
          : { kind: 'cluster', id, count, place }
      })
  }

  /** Where a tap on a cluster leads: to its first pin, at the zoom that fits its first and its last one. */
  cameraFor(clusterId: number): Camera {
    const members = membersOf(this.#clusters, clusterId)
    const center = this.#places[members[0]]
    const zoom = getZoom(getBounds(center, this.#places[members.at(-1)!]))
    // At that zoom the cluster may still be whole, and no further tap would ever open it.
    const splitsAt = this.#clusters.getClusterExpansionZoom(clusterId)
    return { center, zoom: clusterLevel(zoom) < splitsAt ? Math.min(splitsAt, maxZoom) : zoom }
  }
}

/** With an extent of 256, a tile's size, the radius counts in screen pixels. */
const indexOf = (places: readonly Place[], options: { radius: number; minZoom?: number; maxZoom: number }) =>
  new Supercluster<{ index: number }>({ ...options, extent: 256 }).load(
    places.map(({ latitude, longitude }, index) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [longitude, latitude] },
      properties: { index },
    })),
  )

const membersOf = (index: PinIndex, clusterId: number) =>
  index
    .getLeaves(clusterId, Number.POSITIVE_INFINITY)
    .map(({ properties }) => properties.index)
    .sort((a, b) => a - b)
