import { insertedId, queryValue, write } from '../database'
import type { Id } from '../purges'
import { sql } from '../sql'

/** The visitor's favourite exhibits. They belong to the device, whatever account is in use. */
export const favouriteExhibits = {
  async isFavorite(exhibitId: Id) {
    return (await queryValue(sql`SELECT 1 FROM FavoritesExhibits WHERE exhibitId = ${exhibitId}`)) === 1
  },

  /** Answers the new row's id, or null when the exhibit is a favourite already. */
  async createFavExhibit(language: string, museumId: Id, exhibitId: Id) {
    return insertedId(
      await write(
        sql`INSERT INTO FavoritesExhibits (language, exhibitId, museumId)
          SELECT ${language}, ${exhibitId}, ${museumId}
          WHERE NOT EXISTS (SELECT 1 FROM FavoritesExhibits WHERE exhibitId = ${exhibitId})`,
      ),
    )
  },
}
