/*
 * Reads exhibits together with their texts. Each list awaits the selection, then hands
 * `describedExhibits` the end of the statement, which filters and orders the rows. The join is
 * inner, so an exhibit without a matching description is left out.
 */
import { ExhibitDescription } from '../../models/ExhibitDescription'
import type { SqlStatement } from '../../platform/platform'
import { queryRecords } from '../database'
import type { ChooseTable } from '../schema/Table'
import { selection } from '../selection'
import { sql } from '../sql'

/** The exhibits (e) joined with their descriptions (d), as an `ExhibitDescription` reads them. */
export function describedExhibits(table: ChooseTable, rest: SqlStatement): Promise<ExhibitDescription[]> {
  // `rest` directly follows the ON clause, so it can open with a further JOIN or with WHERE. `id`
  // is the description's, `exhibitId` the exhibit's.
  return queryRecords(
    ExhibitDescription,
    sql`SELECT e.map, e.accuracy, e.code, e.latitude, e.longitude, e.floorId, e.museumId,
        d.id, d.exhibitId, d.name, d.description
      FROM ${table('EDescriptions')} AS d JOIN ${table('Exhibits')} AS e ON e.id = d.exhibitId ${rest}`,
  )
}

export const exhibitLists = {
  /** The open museum's exhibits, in the museum's order. */
  async getExhibitsFromEdesc() {
    const { table, museum, language, ageCategory } = await selection()
    return describedExhibits(
      table,
      sql`WHERE d.museumId = ${museum} AND d.language = ${language}
        AND d.visitorAgeCategoriesId = ${ageCategory} ORDER BY e.rowindex`,
    )
  },

  /** The current tour's exhibits, in the tour's order. */
  async getListOfTourExhibitsIds() {
    // `TourExhibits` rows carry a language too; without matching it, an exhibit listed for two
    // languages would appear twice.
    const { table, tour, language, ageCategory } = await selection()
    return describedExhibits(
      table,
      sql`JOIN ${table('TourExhibits')} AS t ON t.exhibitsId = d.exhibitId AND t.language = d.language
        WHERE t.toursId = ${tour} AND d.language = ${language}
          AND d.visitorAgeCategoriesId = ${ageCategory} ORDER BY t.rowindex`,
    )
  },
}
