import type { JsonObject } from '../../../models/readings'
import type { SqlStatement } from '../../../platform/platform'
import { reportFailure } from '../../../platform/reportFailure'
import { changeStatements } from '../../changeStatements'
import { readRows } from '../../changes'
import { exists, write } from '../../database'
import { deletePrivateFiles } from '../../purges'
import { allTables } from '../../schema/upgrade'
import { oneOf, sql } from '../../sql'

type WithTwin = 'Museums' | 'MuseumDescriptions' | 'Museumphotos' | 'LanguagesMuseums' | 'AgesMuseums'
/** The tables that the server's lists of all museums fill. */
export type CatalogueTable = WithTwin | `Private${WithTwin}` | 'Languages' | 'Ages'

/** The museum catalogue, which is fetched whole at every start with a connection. */
export const catalogue = {
  /**
   * Replaces one table by the server's list, as one unit. Of two items with one id the first is stored. One that
   * can't be read keeps its stored row. A list in which nothing can be read or recognised replaces nothing.
   */
  async replaceCatalogue(name: CatalogueTable, items: readonly JsonObject[]) {
    const table = allTables.find(table => table.name === name)!
    const offered = name === 'Museums' ? items.filter(item => !isDeleted(item)) : items
    const { rows, failures, unreadable } = readRows(table, offered)
    const isKept = isRowOf(name, unreadable)
    if (failures.length > 0) {
      if (rows.length === 0 && !(await exists(sql`SELECT 1 FROM ${table} WHERE ${isKept}`))) throw failures[0]
      reportFailure(`Reading ${failures.length} of ${items.length} items for ${name}`, failures[0])
    }
    if (name === 'PrivateMuseumphotos') await deletePrivateFiles('Museumphotos', items)
    await write(
      // The photos' table is not emptied: the server lists one photo for each museum, and the table also holds the
      // other photos of downloaded museums.
      ...(name === 'Museumphotos' ? [] : [sql`DELETE FROM ${table} WHERE (${isKept}) IS NOT 1`]),
      { sql: changeStatements(table).create, each: rows },
      ...(name === 'Ages' ? [withoutSameNames] : []),
      ...(name === 'Museums' ? [withoutFavourites(items.filter(isDeleted))] : []),
    )
  },
}

const isDeleted = ({ deletedAt }: JsonObject) => String(deletedAt ?? null) !== 'null'

/** The condition for the stored rows of these items. Age categories come without an id. */
function isRowOf(name: CatalogueTable, items: readonly JsonObject[]): SqlStatement {
  if (name !== 'Ages') return sql`id IN ${oneOf(items.map(({ id }) => id))}`
  const keys = items.map(({ agecategoryId, language }) => `${agecategoryId}/${language}`)
  return sql`agecategoryId || '/' || language IN ${oneOf(keys)}`
}

/** Keeps one age category for each name and language. */
const withoutSameNames = sql`DELETE FROM Ages WHERE id NOT IN (SELECT min(id) FROM Ages GROUP BY name, language)`

function withoutFavourites(museums: readonly JsonObject[]): SqlStatement {
  return sql`DELETE FROM FavoritesMuseums WHERE museumId IN ${oneOf(museums.map(({ id }) => id))}`
}
