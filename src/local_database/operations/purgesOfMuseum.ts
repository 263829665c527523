import { write } from '../database'
import { deleteOfMuseum, type Id, type MuseumPurge } from '../purges'
import { type ChooseTable, publicTable } from '../schema/Table'
import type { TableName } from '../schema/tables'
import { sql } from '../sql'

const purgeOf = (name: TableName, own?: ChooseTable) => (museumId: Id, purge?: MuseumPurge) =>
  deleteOfMuseum(name, museumId, purge, own)

/**
 * Deletes a museum's rows of one table; each answers how many. The stops and audio files of tours are found
 * through `TDescriptions` and the exhibits of rooms through `Rooms`, which therefore go later. Media files stay.
 */
export const purgesOfMuseum = {
  deleteAllFromExhibits: purgeOf('Exhibits'),
  deleteAllFromEDescriptions: purgeOf('EDescriptions'),
  deleteAllFromEPCaption: purgeOf('EPCaptions'),
  deleteAllFromEAudios: purgeOf('EAudios'),
  deleteAllFromEPhotos: purgeOf('Ephotos'),
  deleteAllFromHashTags: purgeOf('HashTags'),
  deleteAllFromHashTagsExhibits: purgeOf('HashTagsExhibits'),
  deleteAllFromImages: purgeOf('Images'),
  deleteAllFromTours: purgeOf('Tours'),
  deleteAllFromTourExhibits: purgeOf('TourExhibits'),
  deleteAllFromTourAudios: purgeOf('TourAudios'),
  deleteAllFromTDescriptions: purgeOf('TDescriptions'),
  // Of these the public rows go, whatever account is in use.
  deleteAllFromBeacons: purgeOf('Beacons', publicTable),
  deleteAllFromRoomExhibits: purgeOf('RoomExhibits', publicTable),
  deleteAllFromRooms: purgeOf('Rooms', publicTable),

  /** Deletes the one photo that is named. */
  async deleteMuseumPhotosExceptOne(museumId: Id, photoId: number) {
    const { changes } = await write(
      sql`DELETE FROM Museumphotos WHERE museumId = ${museumId} AND id = ${photoId}`,
    )
    return changes
  },
}
