import { getBounds, getZoom } from '../../../geometry/bounds'
import type { Place } from '../../../geometry/position'
import type { Camera } from '../../../shared/maps/tiles/MapController'

/** The first view of a tile map: the exhibit and the visitor, or the exhibit alone at `zoomAlone`. */
export function startView(exhibit: Place, visitor: Place | null, zoomAlone: number): Camera {
  if (!visitor) return { center: exhibit, zoom: zoomAlone }
  const center = {
    latitude: (exhibit.latitude + visitor.latitude) / 2,
    longitude: (exhibit.longitude + visitor.longitude) / 2,
  }
  return { center, zoom: getZoom(getBounds(exhibit, visitor)) }
}
