import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { museumList } from '../../services/MuseumList'
import { deleteAllFromStorage, session } from '../../storage/session'

/** Ends the session, and forgets the museums that only an account for private use may see. */
export async function logOut() {
  museumList.resetCounter()
  if (!session.isPublic) {
    const { db } = SQLiteProvider
    await db.deleteAllPrivateLanguagesMuseums()
    await db.deleteAllPrivateAgesMuseums()
    await db.deleteAllPrivateMuseums()
    await db.deleteAllPrivateMuseumDesc()
    await db.deleteAllPrivateMuseumPhoto()
  }
  await deleteAllFromStorage()
}
