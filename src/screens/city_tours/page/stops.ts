import { placeOf } from '../../../geometry/placeOf'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'

const isLocated = ({ accuracy, latitude, longitude }: ListedExhibit) =>
  ![accuracy, latitude, longitude].includes('null')

/**
 * The stops that a city tour lists. One that its author has given no position is left out. One whose position is
 * not on the earth goes last, so that rows and pins have the same numbers.
 */
export function listedStops(exhibits: readonly ListedExhibit[]): ListedExhibit[] {
  const located = exhibits.filter(isLocated)
  return [...located.filter(stop => placeOf(stop)), ...located.filter(stop => !placeOf(stop))]
}

/** A numbered pin for each listed stop that has a place. */
export const markersOf = (stops: readonly ListedExhibit[]): MapExhibit[] =>
  stops.flatMap((stop, index) => {
    const place = placeOf(stop)
    return place
      ? { id: stop.exhibitId, name: stop.name ?? '', photo: stop.photo, place, number: index + 1 }
      : []
  })
