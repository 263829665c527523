import Supercluster from 'supercluster'
import { type Bounds, getBounds, getZoom, maxZoom } from '../../geometry/bounds'
import type { Place } from '../../geometry/position'
import type { Camera } from './MapController'

/** A pin that stands alone, by its index in the list, or a cluster of pins. */
export type MapItem =
  { kind: 'pin'; index: number } | { kind: 'cluster'; id: number; count: number; place: Place }

/** Pins are grouped for whole zoom levels. Above the last whole level every pin stands alone and can be tapped. */
export const clusterLevel = (zoom: number) => Math.ceil(zoom)

/** Groups the pins of a tile map that lie within 120 pixels of each other. */
export class PinClusters {
  private readonly places: readonly Place[]
  private readonly index = new Supercluster<{ index: number }>({
    radius: 120,
    extent: 256,
    maxZoom: Math.floor(maxZoom),
  })

  constructor(places: readonly Place[]) {
    this.places = places
    this.index.load(
      places.map(({ latitude, longitude }, index) => ({
        type: 'Feature',
        geometry: { type: 'Point', coordinates: [longitude, latitude] },
        properties: { index },
      })),
    )
  }

  within([southWest, northEast]: Bounds, level: number): MapItem[] {
    return this.index
      .getClusters([southWest.longitude, southWest.latitude, northEast.longitude, northEast.latitude], level)
      .map(({ properties, geometry }) => {
        if (!('cluster' in properties)) return { kind: 'pin', index: properties.index }
        const [longitude, latitude] = geometry.coordinates
        const { cluster_id: id, point_count: count } = properties
        return { kind: 'cluster', id, count, place: { latitude, longitude } }
      })
  }

  /** Where a tap on a cluster leads: to its first pin, at the zoom that fits its first and its last one. */
  cameraFor(clusterId: number): Camera {
    const members = this.index
      .getLeaves(clusterId, Number.POSITIVE_INFINITY)
      .map(({ properties }) => properties.index)
      .sort((a, b) => a - b)
    const center = this.places[members[0]]
    const zoom = getZoom(getBounds(center, this.places[members.at(-1)!]))
    // At that zoom the cluster may still be whole, and no further tap would ever open it.
    const splitsAt = this.index.getClusterExpansionZoom(clusterId)
    return { center, zoom: clusterLevel(zoom) < splitsAt ? Math.min(splitsAt, maxZoom) : zoom }
  }
}
