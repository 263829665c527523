import { named } from '../named'
import { deletePrivate } from '../purges'
import type { TableName } from '../schema/tables'

const tables = {
  // the catalogue, which goes with the account
  Museums: 'Museums',
  MuseumDesc: 'MuseumDescriptions',
  MuseumPhoto: 'Museumphotos',
  LanguagesMuseums: 'LanguagesMuseums',
  AgesMuseums: 'AgesMuseums',
  // the content of a museum, which goes when it is left
  EAudios: 'EAudios',
  EDescription: 'EDescriptions',
  EPCaptions: 'EPCaptions',
  HashTags: 'HashTags',
  HashTagsExhibits: 'HashTagsExhibits',
  Ephotos: 'Ephotos',
  Exhibits: 'Exhibits',
  Images: 'Images',
  TDescriptions: 'TDescriptions',
  TourAudios: 'TourAudios',
  TourExhibits: 'TourExhibits',
  Tours: 'Tours',
  Rooms: 'Rooms',
  RoomExhibits: 'RoomExhibits',
} as const satisfies Record<string, TableName>

/** Empties the private twins, with the files that only they name. */
export const privatePurges = named('deleteAllPrivate', tables, table => () => deletePrivate(table))
