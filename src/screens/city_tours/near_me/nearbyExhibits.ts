import { nearestFirst } from '../../../geometry/nearestFirst'
import { placeOf } from '../../../geometry/placeOf'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { readExhibitReply } from '../../../models/exhibits/ExhibitReply'
import type { JsonObject } from '../../../models/readings'
import { reportFailure } from '../../../platform/reportFailure'
import type { ListedMapExhibit } from '../../../shared/maps/MapExhibit'
import { distanceText } from '../../../shared/texts/distanceText'

export interface NearbyExhibit extends ListedMapExhibit {
  /** Null when its position can't be read. It then has no pin and no distance. */
  place: Place | null
  author: string | null
  /** What the server has sent of it, which is all that its page needs. */
  row: JsonObject
}

/** Numbers the exhibits of a reply by their distance from the visitor. Those without a position go last. */
export function calculateDistances(rows: readonly JsonObject[], visitor: Place): NearbyExhibit[] {
  return nearestFirst(rows.flatMap(readRow), visitor, ({ place }) => place).map(
    ({ item, metres }, index) => ({
      ...item,
      number: index + 1,
      distance: metres === null ? undefined : `${distanceText(metres, 'exhibits').trim()} ${S.awayFromYou}`,
    }),
  )
}

/** A row that no page could be opened for is left out. */
function readRow(row: JsonObject): NearbyExhibit[] {
  try {
    const exhibit = readExhibitReply(row)
    const { exhibitId, name, author, photos } = exhibit
    return [{ id: exhibitId, name, author, photo: photos[0] ?? null, place: placeOf(exhibit), row }]
  } catch (failure) {
    reportFailure('Reading a nearby exhibit', failure)
    return []
  }
}
