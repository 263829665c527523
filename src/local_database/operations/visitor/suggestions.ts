import { Subscribers } from '../../../platform/subscribers'
import { query, write } from '../../database'
import { currentScope } from '../../scope'
import { type Id, oneOf, sql } from '../../sql'

/** For each kind of suggestion, the descriptions that show whether the suggested item is on the device. */
const descriptions = {
  exhibit: sql`SELECT DISTINCT exhibitId, 'exhibit' FROM EDescriptions WHERE exhibitId`,
  tour: sql`SELECT DISTINCT tourId, 'tour' FROM TDescriptions WHERE tourId`,
}
type Kind = keyof typeof descriptions

const changes = new Subscribers<void>()

/** What the location service suggests to the visitor, until a screen has shown it. */
export const suggestions = {
  /**
   * A new message of the service takes the place of the last one of its kind, as one unit. Only what the open
   * museum has on the device is stored.
   */
  replaceExhibitSuggestions: (exhibitIds: readonly Id[]) => replace('exhibit', exhibitIds),
  replaceTourSuggestions: (tourIds: readonly Id[]) => replace('tour', tourIds),

  getSuggestionsExhibits: () => idsOf('exhibit'),
  getSuggestionsTours: () => idsOf('tour'),

  /** Tells each time that suggestions have been stored or deleted; answers how to stop. */
  onSuggestionsChanged: (listener: () => void) => changes.add(listener),

  async deleteSuggestions() {
    await write(sql`DELETE FROM Suggestions`)
    changes.tell()
  },
  deleteOneExhibitSuggestion: (exhibitId: Id) => remove('exhibit', exhibitId),
  deleteOneTourSuggestion: (tourId: Id) => remove('tour', tourId),
}

async function replace(kind: Kind, ids: readonly Id[]): Promise<void> {
  const { museum } = currentScope()
  await write(
    sql`DELETE FROM Suggestions WHERE type = ${kind}`,
    sql`INSERT INTO Suggestions (exhibitOrTourId, type)
      ${descriptions[kind]} IN ${oneOf(ids)} AND museumId = ${museum}`,
  )
  changes.tell()
}

const idsOf = (kind: Kind) => query(sql`SELECT exhibitOrTourId FROM Suggestions WHERE type = ${kind}`)

async function remove(kind: Kind, id: Id): Promise<void> {
  await write(sql`DELETE FROM Suggestions WHERE type = ${kind} AND exhibitOrTourId = ${id}`)
  changes.tell()
}
