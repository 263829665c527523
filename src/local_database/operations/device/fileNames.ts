import type { SqlStatement, SqlValue } from '../../../platform/platform'
import { query } from '../../database'
import { isFurtherPhoto, isOfMuseum, type MuseumPurge, twins } from '../../purges'
import { type ChooseTable, publicTable } from '../../schema/Table'
import { type TableName, tables } from '../../schema/tables'
import { currentScope, type Scope } from '../../scope'
import { type Id, joined, oneOf, sql } from '../../sql'

const mediaTables = (Object.keys(tables) as TableName[]).filter(name => publicTable(name).description.media)

/** The names of the files that rows name. Several rows, also of different museums, can name one file. */
export const fileNames = {
  /** The files of a museum's content in the account's tables, in all languages and for all age categories. */
  getFilesOfMuseum(museumId: Id) {
    const { table } = currentScope()
    const selects = mediaTables
      .filter(name => table(name).description.media?.isTracked)
      .map(name => sql`SELECT path FROM ${table(name)} WHERE ${isOfMuseum(table, name, museumId)}`)
    return pathsOf(joined(selects, 'UNION'))
  },

  /** The files that no row names once a museum or city tour is deleted. A museum keeps its first photo. */
  getFilesToDelete(museumId: Id, purge: MuseumPurge = {}) {
    function isDeleted(choose: ChooseTable, name: TableName) {
      if (name !== 'Museumphotos') return isOfMuseum(choose, name, museumId, purge)
      return purge.isCityTour || choose(name).isPrivate ? sql`0` : isFurtherPhoto(museumId)
    }
    const selects = twins.flatMap(choose =>
      mediaTables.map(
        name => sql`SELECT path, (${isDeleted(choose, name)}) IS 1 AS isDeleted FROM ${choose(name)}`,
      ),
    )
    // The photo of a favourite city tour stays.
    selects.push(sql`SELECT path, 0 FROM FavoritesTours`)
    return pathsOf(
      sql`SELECT path FROM (${joined(selects, 'UNION ALL')}) GROUP BY path HAVING min(isDeleted)`,
    )
  },

  /** The files that these rows of a table name. */
  async getFilesOfRows(name: TableName, ids: readonly unknown[], { table }: Scope) {
    if (!table(name).description.media) return []
    return pathsOf(sql`SELECT path FROM ${table(name)} WHERE id IN ${oneOf(ids)}`)
  },

  /** Those of these files that no row names. */
  getUnusedFiles(paths: readonly SqlValue[]) {
    const named = twins.flatMap(choose => mediaTables.map(name => sql`SELECT path FROM ${choose(name)}`))
    named.push(sql`SELECT path FROM FavoritesTours`)
    return pathsOf(joined([sql`SELECT value AS path FROM ${oneOf(paths)}`, ...named], 'EXCEPT'))
  },

  /** The photos of all public museums. */
  getCataloguePhotos: () => pathsOf(sql`SELECT path FROM Museumphotos`),
}

async function pathsOf(statement: SqlStatement): Promise<string[]> {
  const rows = await query(statement)
  return rows.flatMap(({ path }) => (path === null ? [] : String(path)))
}
