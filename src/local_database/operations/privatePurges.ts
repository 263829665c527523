import { deletePrivate } from '../purges'

/** Empties the private twins, with the files that only they name. */
export const privatePurges = {
  // the catalogue, which goes with the account
  deleteAllPrivateMuseums: () => deletePrivate('Museums'),
  deleteAllPrivateMuseumDesc: () => deletePrivate('MuseumDescriptions'),
  deleteAllPrivateMuseumPhoto: () => deletePrivate('Museumphotos'),
  deleteAllPrivateLanguagesMuseums: () => deletePrivate('LanguagesMuseums'),
  deleteAllPrivateAgesMuseums: () => deletePrivate('AgesMuseums'),
  // the content of a museum, which goes when it is left
  deleteAllPrivateEAudios: () => deletePrivate('EAudios'),
  deleteAllPrivateEDescription: () => deletePrivate('EDescriptions'),
  deleteAllPrivateEPCaptions: () => deletePrivate('EPCaptions'),
  deleteAllPrivateHashTags: () => deletePrivate('HashTags'),
  deleteAllPrivateHashTagsExhibits: () => deletePrivate('HashTagsExhibits'),
  deleteAllPrivateEphotos: () => deletePrivate('Ephotos'),
  deleteAllPrivateExhibits: () => deletePrivate('Exhibits'),
  deleteAllPrivateImages: () => deletePrivate('Images'),
  deleteAllPrivateTDescriptions: () => deletePrivate('TDescriptions'),
  deleteAllPrivateTourAudios: () => deletePrivate('TourAudios'),
  deleteAllPrivateTourExhibits: () => deletePrivate('TourExhibits'),
  deleteAllPrivateTours: () => deletePrivate('Tours'),
  deleteAllPrivateRooms: () => deletePrivate('Rooms'),
  deleteAllPrivateRoomExhibits: () => deletePrivate('RoomExhibits'),
}
