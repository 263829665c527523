import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { takeEachStep } from '../../platform/reportFailure'

/**
 * Deletes what museums have brought to an account for private use; the list of museums stays. A table that
 * can't be emptied is reported, and the others are emptied all the same.
 */
export async function deletePrivateContent() {
  const { db } = SQLiteProvider
  await takeEachStep('Deleting private content', [
    db.deleteAllPrivateEAudios,
    db.deleteAllPrivateEDescription,
    db.deleteAllPrivateEPCaptions,
    db.deleteAllPrivateHashTags,
    db.deleteAllPrivateHashTagsExhibits,
    db.deleteAllPrivateEphotos,
    db.deleteAllPrivateExhibits,
    db.deleteAllPrivateImages,
    db.deleteAllPrivateTDescriptions,
    db.deleteAllPrivateTourAudios,
    db.deleteAllPrivateTourExhibits,
    db.deleteAllPrivateTours,
    db.deleteAllPrivateRooms,
    db.deleteAllPrivateRoomExhibits,
  ])
}
