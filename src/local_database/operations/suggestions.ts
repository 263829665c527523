/*
 * Stores the ids of exhibits and tours that are suggested to the visitor, both kinds in the one
 * table `Suggestions`, told apart by `type`. Ids pass through `insert`, which keeps those that the
 * open museum has a description for; the `replace` operations hand it a deletion to run first, in
 * the same write. Reading and deleting go by kind, and `deleteSuggestions` alone empties both.
 */
import type { SqlStatement } from '../../platform/platform'
import { query, queryValue, write } from '../database'
import type { Id } from '../purges'
import { selection } from '../selection'
import { sql } from '../sql'

type Kind = 'exhibit' | 'tour'

/** What the location service suggests to the visitor, until a screen has shown it. */
export const suggestions = {
  /** Only what the open museum has on the device is stored. */
  insertExhibitSuggestion: (exhibitId: Id) => insert('exhibit', [exhibitId]),
  insertTourSuggestion: (tourId: Id) => insert('tour', [tourId]),
  /** A new message of the service takes the place of the last one of its kind, as one unit. */
  replaceExhibitSuggestions: (exhibitIds: readonly Id[]) => insert('exhibit', exhibitIds, removal('exhibit')),
  replaceTourSuggestions: (tourIds: readonly Id[]) => insert('tour', tourIds, removal('tour')),

  checkIfExhibitExistsLocally: (exhibitId: Id) => isDescribed('exhibit', exhibitId),
  checkIfTourExistsLocally: (tourId: Id) => isDescribed('tour', tourId),

  getSuggestionsExhibits: () => idsOf('exhibit'),
  getSuggestionsTours: () => idsOf('tour'),

  async deleteSuggestions() {
    await write(sql`DELETE FROM Suggestions`)
  },
  deleteOneExhibitSuggestion: (exhibitId: Id) => remove('exhibit', sql`AND exhibitOrTourId = ${exhibitId}`),
  deleteOneTourSuggestion: (tourId: Id) => remove('tour', sql`AND exhibitOrTourId = ${tourId}`),
  deleteAllExhibitSuggestions: () => remove('exhibit'),
  deleteAllTourSuggestions: () => remove('tour'),
}

/** One description in any language is enough. */
const described = {
  // Both queries name their column `id`, so that `insert` and `isDescribed` can wrap either one.
  exhibit: (museum: string | null) =>
    sql`SELECT exhibitId AS id FROM EDescriptions WHERE museumId = ${museum}`,
  tour: (museum: string | null) => sql`SELECT tourId AS id FROM TDescriptions WHERE museumId = ${museum}`,
} satisfies Record<Kind, (museum: string | null) => SqlStatement>

/**
 * The ids travel as one JSON value, and the cast makes text and number ids equal. With 12 and 14
 * asked for as `[12,"12",14]` and only 12 described, the one row (12, kind) is stored. `DISTINCT`
 * is needed because an item has a description for each language. With an empty list, or no open
 * museum, nothing is inserted, but statements in `before` still run.
 */
async function insert(kind: Kind, ids: readonly Id[], ...before: SqlStatement[]): Promise<void> {
  const { museum } = await selection()
  await write(
    ...before,
    sql`INSERT OR IGNORE INTO Suggestions (exhibitOrTourId, type)
      SELECT DISTINCT id, ${kind} FROM (${described[kind](museum)})
      WHERE id IN (SELECT CAST(value AS INTEGER) FROM json_each(${JSON.stringify(ids)}))`,
  )
}

async function isDescribed(kind: Kind, id: Id): Promise<boolean> {
  const { museum } = await selection()
  return (await queryValue(sql`SELECT 1 FROM (${described[kind](museum)}) WHERE id = ${id}`)) === 1
}

const idsOf = (kind: Kind) => query(sql`SELECT exhibitOrTourId FROM Suggestions WHERE type = ${kind}`)

/**
 * Without a condition this covers every suggestion of the kind.
 */
const removal = (kind: Kind, condition = sql``) =>
  sql`DELETE FROM Suggestions WHERE type = ${kind} ${condition}`

async function remove(kind: Kind, condition?: SqlStatement): Promise<void> {
  await write(removal(kind, condition))
}
