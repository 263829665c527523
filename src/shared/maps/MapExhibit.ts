import type { MapPin } from './PinMarker'

/** An exhibit as tile maps, floor plans, their popups and their side list show it. */
export interface MapExhibit extends MapPin {
  id: string
  /** The file name of its first photo. */
  photo: string | null
  /** How far it is from the visitor, as `getDistanceDescFromBuild` says it. Blank or absent when that is unknown. */
  distance?: string
  /** Whether the side list says that it stands inside the museum, as it does beside a tile map. */
  isIndoors?: boolean
}

/** A list can also hold an exhibit that has no place on the map. */
export type ListedMapExhibit = Omit<MapExhibit, 'place'>
