import { write } from '../database'
import { named } from '../named'
import { deleteOfMuseum, type Id, type MuseumPurge } from '../purges'
import { publicTable } from '../schema/Table'
import type { TableName } from '../schema/tables'
import { sql } from '../sql'

const content = {
  Exhibits: 'Exhibits',
  EDescriptions: 'EDescriptions',
  EPCaption: 'EPCaptions',
  EAudios: 'EAudios',
  EPhotos: 'Ephotos',
  HashTags: 'HashTags',
  HashTagsExhibits: 'HashTagsExhibits',
  Images: 'Images',
  Tours: 'Tours',
  TourExhibits: 'TourExhibits',
  TourAudios: 'TourAudios',
  TDescriptions: 'TDescriptions',
} as const satisfies Record<string, TableName>
/** Of these the public rows go, whatever account is in use. */
const publicContent = {
  Beacons: 'Beacons',
  RoomExhibits: 'RoomExhibits',
  Rooms: 'Rooms',
} as const satisfies Record<string, TableName>

/**
 * Deletes a museum's rows of one table; each answers how many. The stops and audio files of tours are found
 * through `TDescriptions` and the exhibits of rooms through `Rooms`, which therefore go later. Media files stay.
 */
export const purgesOfMuseum = {
  ...named(
    'deleteAllFrom',
    content,
    table => (museumId: Id, options?: MuseumPurge) => deleteOfMuseum(table, museumId, options),
  ),
  ...named(
    'deleteAllFrom',
    publicContent,
    table => (museumId: Id, options?: MuseumPurge) => deleteOfMuseum(table, museumId, options, publicTable),
  ),

  /** Deletes the one photo that is named. */
  async deleteMuseumPhotosExceptOne(museumId: Id, photoId: number) {
    const { changes } = await write(
      sql`DELETE FROM Museumphotos WHERE museumId = ${museumId} AND id = ${photoId}`,
    )
    return changes
  },
}
