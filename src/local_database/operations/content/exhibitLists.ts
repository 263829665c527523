import { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { StoredExhibitClass } from '../../../models/exhibits/StoredExhibitClass'
import type { SqlStatement } from '../../../platform/platform'
import { exists, query, queryRecords, queryValue } from '../../database'
import type { ChooseTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** The exhibits (e) joined with their descriptions (d), as a list shows them. */
export function listedExhibits(table: ChooseTable, rest: SqlStatement): Promise<ListedExhibit[]> {
  return queryRecords(
    ListedExhibit,
    sql`SELECT d.exhibitId, d.name, e.accuracy, e.latitude, e.longitude, e.floorId, e.map,
        (SELECT path FROM ${table('Ephotos')} WHERE exhibitId = e.id ORDER BY rowindex LIMIT 1) AS photo
      FROM ${table('EDescriptions')} AS d JOIN ${table('Exhibits')} AS e ON e.id = d.exhibitId ${rest}`,
  )
}

/** The exhibits of a tour, in its order; of one museum alone where it is given. */
export async function exhibitsOfTour(tourId: Id | null, museumId?: Id | null) {
  const { table, language, ageCategory } = currentScope()
  const isOfMuseum = museumId === undefined ? sql`` : sql`AND d.museumId = ${museumId}`
  return listedExhibits(
    table,
    sql`JOIN ${table('TourExhibits')} AS t ON t.exhibitsId = d.exhibitId AND t.language = d.language
      WHERE t.toursId = ${tourId} AND d.language = ${language}
        AND d.visitorAgeCategoriesId = ${ageCategory} ${isOfMuseum} ORDER BY t.rowindex`,
  )
}

/** Lists of exhibits, with their texts in the open language and age category. */
export const exhibitLists = {
  /** The open museum's exhibits, in the museum's order. */
  async getExhibitsFromEdesc() {
    const { table, museum, language, ageCategory } = currentScope()
    return listedExhibits(
      table,
      sql`WHERE d.museumId = ${museum} AND d.language = ${language}
        AND d.visitorAgeCategoriesId = ${ageCategory} ORDER BY e.rowindex`,
    )
  },

  /** The current tour's exhibits, in the tour's order. */
  getListOfTourExhibitsIds: async () => exhibitsOfTour(currentScope().tour),

  /** These exhibits of the museum, in the order of the ids; one without a text is left out. */
  async getIncomingExhibitsDescByMuseumId(museumId: Id, exhibitIds: readonly Id[]) {
    const { table, language, ageCategory } = currentScope()
    return listedExhibits(
      table,
      sql`JOIN json_each(${JSON.stringify(exhibitIds)}) AS wanted ON e.id = CAST(wanted.value AS INTEGER)
        WHERE e.museumId = ${museumId} AND d.language = ${language}
          AND d.visitorAgeCategoriesId = ${ageCategory} GROUP BY wanted.key ORDER BY wanted.key`,
    )
  },

  /** The exhibits' own rows, without texts. */
  async getAllExhibitsByMuseumId(museumId: Id) {
    const { table } = currentScope()
    return queryRecords(
      StoredExhibitClass,
      sql`SELECT * FROM ${table('Exhibits')} WHERE museumId = ${museumId}`,
    )
  },

  async getAmountOfTourExhibit(tourId: Id): Promise<number> {
    const { table, language } = currentScope()
    return Number(
      await queryValue(
        sql`SELECT count(*) FROM ${table('TourExhibits')} WHERE toursId = ${tourId} AND language = ${language}`,
      ),
    )
  },

  /** The exhibit's place in the tour; rejects when it does not stand in it. */
  async getRowOfTourExhibit(exhibitId: Id, tourId: Id): Promise<string> {
    const { table, language } = currentScope()
    const [row] = await query(
      sql`SELECT rowindex FROM ${table('TourExhibits')}
        WHERE exhibitsId = ${exhibitId} AND language = ${language} AND toursId = ${tourId}`,
    )
    if (!row) throw new RangeError('The exhibit is not in the tour')
    return String(row.rowindex)
  },

  /** 1 when the open museum has exhibit descriptions, in spite of the name; null when it has none. */
  async checkIfEDescriptionsAreEmpty(): Promise<1 | null> {
    const { table, museum, language, ageCategory } = currentScope()
    const areThere = await exists(
      sql`SELECT 1 FROM ${table('EDescriptions')} WHERE language = ${language}
        AND visitorAgeCategoriesId = ${ageCategory} AND museumId = ${museum}`,
    )
    return areThere ? 1 : null
  },
}
