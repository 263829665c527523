/*
 * Keeps the visitor's favourite exhibits, tours and museums in three public tables and lists them
 * for the screens. `add`, `remove` and `isStored` do the work for all three kinds, with `kinds`
 * telling which column identifies a favourite. The tables hold little more than ids, so the lists
 * take their texts from the content tables; city tours are the exception and carry their own.
 * Adding or removing a single exhibit also tells the listeners of `markChanges`.
 */
import { FavoritesTours } from '../../../models/tours/FavoritesTours'
import { TourDescription } from '../../../models/tours/TourDescription'
import type { SqlValue } from '../../../platform/platform'
import { exists, insertedId, queryRecords, write } from '../../database'
import { markChanges } from '../../markChanges'
import { publicTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, oneOf, sql } from '../../sql'
import { namedMuseums } from '../catalogue/museums'
import { listedExhibits } from '../content/exhibitLists'

/** The three kinds of favourites, each with the column that holds the favourite's id. */
const kinds = {
  FavoritesExhibits: 'exhibitId',
  FavoritesTours: 'tourId',
  FavoritesMuseums: 'museumId',
} as const
type Kind = keyof typeof kinds

/** The visitor's favourites. They belong to the device, whatever account is in use. */
export const favourites = {
  isFavorite: (exhibitId: Id) => isStored('FavoritesExhibits', exhibitId),
  isFavoriteTour: (tourId: Id) => isStored('FavoritesTours', tourId),
  isFavoriteMuseum: (museumId: Id) => isStored('FavoritesMuseums', museumId),

  /** The four `create` operations answer the new row's id, or null when it is a favourite already. */
  async createFavExhibit(language: string, museumId: Id, exhibitId: Id) {
    const id = await add('FavoritesExhibits', { language, exhibitId, museumId })
    // Told after the write has finished, so that a listener that reads the marks again finds the
    // new state.
    markChanges.tell()
    return id
  },
  createFavTour: (tourId: Id, museumId: Id) => add('FavoritesTours', { tourId, museumId }),
  createFavMuseum: (museumId: Id) => add('FavoritesMuseums', { museumId }),
  // The texts are stored with the favourite, and `isCityTour` is what `getAllFavCityTours` selects
  // by. A favourite is identified by `tourId` alone: if that id is stored already, the answer is
  // null and these texts are not saved.
  createFavCityTour: (
    tourId: Id,
    museumId: Id,
    tourName: string,
    path: string | null,
    exhibitsAmount: string | null,
    estimatedtime: string | null,
    author: string | null,
    description: string | null,
    rating: string | null,
  ) =>
    add('FavoritesTours', {
      tourId,
      museumId,
      isCityTour: '1',
      tourName: withSingleQuotes(tourName),
      path,
      exhibitsAmount,
      estimatedtime,
      author,
      description: description === null ? null : withSingleQuotes(description),
      rating,
    }),

  async deleteFavExhibit(exhibitId: Id) {
    await remove('FavoritesExhibits', exhibitId)
    markChanges.tell()
  },
  deleteFavTour: (tourId: Id) => remove('FavoritesTours', tourId),
  deleteFavMuseum: (museumId: Id) => remove('FavoritesMuseums', museumId),

  /** Forgets the favourites among exhibits or tours that the server has deleted. */
  async deleteFavExhibits(exhibitIds: readonly unknown[]) {
    await write(sql`DELETE FROM FavoritesExhibits WHERE exhibitId IN ${oneOf(exhibitIds)}`)
  },
  async deleteFavTours(tourIds: readonly unknown[]) {
    await write(sql`DELETE FROM FavoritesTours WHERE tourId IN ${oneOf(tourIds)}`)
  },

  /** The open museum's favourite exhibits. */
  async getAllFavExhibitsByMuseumId() {
    // An exhibit is listed through its description in the open language and age category; a
    // favourite without one is left out. The `d` in the condition is a name from the query that
    // `listedExhibits` builds.
    const { museum, language, ageCategory } = currentScope()
    return listedExhibits(
      publicTable,
      sql`WHERE d.exhibitId IN (SELECT exhibitId FROM FavoritesExhibits) AND d.museumId = ${museum}
        AND d.language = ${language} AND d.visitorAgeCategoriesId = ${ageCategory}`,
    )
  },

  /** The open museum's favourite tours. */
  async getAllFavToursByMuseumId() {
    // Here the age category's column is `agecategoryId`, unlike the one for exhibits.
    const { museum, language, ageCategory } = currentScope()
    return queryRecords(
      TourDescription,
      sql`SELECT * FROM TDescriptions
        WHERE tourId IN (SELECT tourId FROM FavoritesTours) AND museumId = ${museum}
          AND language = ${language} AND agecategoryId = ${ageCategory}`,
    )
  },

  /** The favourite museums, named as in the list of all. */
  getAllFavMuseums: (language: string) =>
    namedMuseums(publicTable, language, sql`WHERE m.id IN (SELECT museumId FROM FavoritesMuseums)`),

  getAllFavCityTours: () =>
    queryRecords(FavoritesTours, sql`SELECT * FROM FavoritesTours WHERE isCityTour = '1'`),
}

/**
 * Turns `The "old" town` into `The 'old' town`.
 */
const withSingleQuotes = (text: string) => text.replaceAll('"', "'")

/**
 * The column name is passed as a piece of SQL, since a plain string would be bound as a value and
 * compared as text.
 */
const isStored = (kind: Kind, id: Id) =>
  exists(sql`SELECT 1 FROM ${publicTable(kind)} WHERE ${{ sql: kinds[kind] }} = ${id}`)

/**
 * Checks and inserts in one statement, so that two calls at the same moment can't both add the
 * favourite. For tour 4 of museum 7 the values are `['4', '7', '4']`: two for the columns, in the
 * order of the row's keys, and the id once more for the check. The keys become part of the SQL
 * text, so they must be column names written in the code and never outside input.
 */
async function add<K extends Kind>(
  kind: K,
  row: Readonly<Record<(typeof kinds)[K], Id> & Record<string, SqlValue>>,
): Promise<number | null> {
  const column = kinds[kind]
  const columns = Object.keys(row)
  return insertedId(
    await write({
      sql: `INSERT INTO ${kind} (${columns}) SELECT ${columns.map(() => '?')}
        WHERE NOT EXISTS (SELECT 1 FROM ${kind} WHERE ${column} = ?)`,
      values: [...Object.values(row), row[column]],
    }),
  )
}

async function remove(kind: Kind, id: Id): Promise<void> {
  await write(sql`DELETE FROM ${publicTable(kind)} WHERE ${{ sql: kinds[kind] }} = ${id}`)
}
