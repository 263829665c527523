import { query } from '../../database'
import { currentScope } from '../../scope'
import { type Id, oneOf, sql } from '../../sql'

/** What is shown of a tour beside its name and description. */
export interface TourMarks {
  exhibitCount: number
  /** As the museum has written it; null when it hasn't. */
  estimatedTime: string | null
  /** Both are 0 for a tour that nobody has rated. */
  rating: number
  countOfRatings: number
  isFavourite: boolean
}

export const tourMarks = {
  /** By tour id, in one statement however many tours there are. Every tour that is asked for has an entry. */
  async getTourMarks(tourIds: readonly Id[]): Promise<ReadonlyMap<string, TourMarks>> {
    const { table, language } = currentScope()
    const rows = await query(
      sql`SELECT wanted.value AS tourId, t.estimatedtime, t.rating, t.countOfRatings,
          (SELECT count(*) FROM ${table('TourExhibits')}
            WHERE toursId = wanted.value AND language = ${language}) AS exhibitCount,
          EXISTS (SELECT 1 FROM FavoritesTours WHERE tourId = wanted.value) AS isFavourite
        FROM ${oneOf(tourIds.map(Number))} AS wanted LEFT JOIN ${table('Tours')} AS t ON t.id = wanted.value`,
    )
    return new Map(
      rows.map(({ tourId, exhibitCount, estimatedtime, rating, countOfRatings, isFavourite }) => [
        String(tourId),
        {
          exhibitCount: Number(exhibitCount),
          estimatedTime: estimatedtime && estimatedtime !== 'null' ? String(estimatedtime) : null,
          rating: Number(rating) || 0,
          countOfRatings: Number(countOfRatings) || 0,
          isFavourite: Boolean(isFavourite),
        },
      ]),
    )
  },
}
