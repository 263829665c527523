import { TourAudio } from '../../../models/tours/TourAudio'
import { TourDescription } from '../../../models/tours/TourDescription'
import { query, queryRecords, queryValue, write } from '../../database'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'
import { exhibitsOfTour } from './exhibitLists'

/** The tours of museums and the city tours. */
export const tours = {
  /** The open museum's tours. */
  async getAllTours() {
    const { table, museum, language, ageCategory } = currentScope()
    return queryRecords(
      TourDescription,
      sql`SELECT * FROM ${table('TDescriptions')} WHERE language = ${language} AND museumId = ${museum}
        AND agecategoryId = ${ageCategory}`,
    )
  },

  /**
   * Takes the id of the tour's description, since each has its own recording, in the open language and age
   * category. The records have their `path` only.
   */
  async getAudiosPathByTourId(descriptionId: Id) {
    const { table, language, ageCategory } = currentScope()
    return queryRecords(
      TourAudio,
      sql`SELECT DISTINCT a.path FROM ${table('TourAudios')} AS a
        JOIN ${table('TDescriptions')} AS d ON d.id = a.tourDescriptionId
        WHERE d.id = ${descriptionId} AND d.language = ${language} AND d.agecategoryId = ${ageCategory}`,
    )
  },

  /**
   * Stores a description row for a city tour, which comes without one: its stops and audio files are found through
   * that row. Its id is negative, so that no description from the server can overwrite it, and never -1, which the
   * phones' SQLite plugin takes for a failed write.
   */
  async createTourDescForCityTour(tourId: Id, museumId: Id) {
    const { table } = currentScope()
    await write(
      sql`INSERT OR REPLACE INTO ${table('TDescriptions')} (id, tourId, museumId)
        VALUES (${-2 - Math.abs(Number(tourId))}, ${tourId}, ${museumId})`,
    )
  },

  /** The stops of a city tour, in their order. */
  getExhibitsFromEdescOfCityTour: async (tourId: Id) => exhibitsOfTour(tourId, currentScope().museum),

  /** The museums that a city tour's stops stand for, by the stop's exhibit id. Only public tours link to museums. */
  async getLinkedMuseums(museumId: Id) {
    const rows = await query(
      sql`SELECT id, linkedMuseumId FROM Exhibits WHERE museumId = ${museumId} AND linkedMuseumId IS NOT NULL`,
    )
    return new Map(rows.map(({ id, linkedMuseumId }) => [String(id), String(linkedMuseumId)]))
  },

  /** The file name of a city tour's recording, in the open language where there is one. */
  async getAudioPathCityTour(tourId: Id) {
    const { table, language } = currentScope()
    return (await queryValue(
      sql`SELECT path FROM ${table('TourAudios')} WHERE tourId = ${tourId}
        ORDER BY language IS NOT ${language}, id LIMIT 1`,
    )) as string | null
  },
}
