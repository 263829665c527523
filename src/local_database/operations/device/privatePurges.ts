import { deletePrivate } from '../../purges'

/** Empties the private twins, with the files that only they name. */
export const privatePurges = {
  // The private catalogue, which is deleted at logout.
  deleteAllPrivateMuseums: () => deletePrivate('Museums'),
  deleteAllPrivateMuseumDesc: () => deletePrivate('MuseumDescriptions'),
  deleteAllPrivateMuseumPhoto: () => deletePrivate('Museumphotos'),
  deleteAllPrivateLanguagesMuseums: () => deletePrivate('LanguagesMuseums'),
  deleteAllPrivateAgesMuseums: () => deletePrivate('AgesMuseums'),
  // A museum's private content, which is deleted when the visitor leaves the museum.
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
