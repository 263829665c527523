import { SyncedMuseum } from '../../../models/museums/SyncedMuseum'
import { changeStatements } from '../../changeStatements'
import { query, queryRecords, write } from '../../database'
import { publicTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** The `lastSync` since which everything counts as changed. */
export const beforeEverything = '0000-00-00 00:00:00'

/**
 * The register of the museums and city tours on the device: a row for each language and age category. For a
 * city tour, `museumId` is the id that its content is stored under.
 */
export const register = {
  /**
   * When the museum was last synchronised; "" when it never was. A city tour has no such moment and answers null,
   * unless the museum with the same id is on the device too.
   */
  async isSyncedMuseum(museumId: Id, language: string, ageCategory: Id): Promise<string | null> {
    const [row] = await query(
      sql`SELECT lastSync FROM SyncedMuseums
        WHERE museumId = ${museumId} AND language = ${language} AND ageCategory = ${ageCategory}
        ORDER BY isCityTour IS 'cityTour'`,
    )
    return row ? (row.lastSync as string | null) : ''
  },

  /**
   * Puts a new row in the place of the museum's row for this language and age category, as one unit. The row of a
   * city tour with the same id stays: it tells what is still to be deleted.
   */
  async replaceMuseumAtSynced(museum: SyncedMuseum): Promise<void> {
    const { museumId, language, ageCategory, isCityTour } = museum
    await write(
      sql`DELETE FROM SyncedMuseums WHERE museumId = ${museumId} AND language = ${language}
        AND ageCategory = ${ageCategory} AND isCityTour IS ${isCityTour}`,
      { sql: changeStatements(publicTable('SyncedMuseums')).create, values: Object.values(museum.toJson()) },
    )
  },

  /** Each museum and city tour on the device. A museum that shares its id with a city tour keeps its own name. */
  async getDistinctSyncedMuseums() {
    const rows = await query(
      sql`SELECT museumId, name, min(isCityTour IS 'cityTour') FROM SyncedMuseums GROUP BY museumId`,
    )
    return rows.map(({ museumId, name }) => ({ museumId: Number(museumId), name: String(name ?? '') }))
  },

  getAllCityTours: () =>
    queryRecords(SyncedMuseum, sql`SELECT * FROM SyncedMuseums WHERE isCityTour = 'cityTour'`),

  /** The age categories in which the open museum is on the device in a language. */
  async getAgesByLanguage(language: string): Promise<number[]> {
    const { museum } = currentScope()
    const rows = await query(
      sql`SELECT ageCategory FROM SyncedMuseums WHERE language = ${language} AND museumId = ${museum}
        AND isCityTour IS NOT 'cityTour'`,
    )
    return rows.map(({ ageCategory }) => ageCategory as number)
  },

  /** The languages in which a museum is on the device; no age categories, in spite of the name. */
  async selectSaved_Languages_And_AgeCategories(museumId: Id): Promise<string[]> {
    const rows = await query(
      sql`SELECT DISTINCT language FROM SyncedMuseums WHERE museumId = ${museumId} AND isCityTour IS NOT 'cityTour'`,
    )
    return rows.map(({ language }) => language as string)
  },
}
