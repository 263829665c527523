import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { takeEachStep } from '../../platform/reportFailure'

/** Deletes the museums of an account for private use, and what its last walk has offered. */
export function deletePrivateCatalogue() {
  const { db } = SQLiteProvider
  return takeEachStep('Deleting the private catalogue', [
    db.deleteAllPrivateLanguagesMuseums,
    db.deleteAllPrivateAgesMuseums,
    db.deleteAllPrivateMuseums,
    db.deleteAllPrivateMuseumDesc,
    db.deleteAllPrivateMuseumPhoto,
    db.deleteBeaconExhibit,
  ])
}
