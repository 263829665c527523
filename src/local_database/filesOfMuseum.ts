import { query, write } from './database'
import { type Id, isOfMuseum, type MuseumPurge, twinsOf } from './purges'
import { privateTable, publicTable } from './schema/Table'
import { type TableName, tables } from './schema/tables'
import { sql } from './sql'

const mediaTables = (Object.keys(tables) as TableName[]).filter(name => publicTable(name).description.media)
/** The museums' own photos belong to the catalogue, which stays when a museum's content goes. */
const isContent = (name: TableName) => publicTable(name).description.media?.isTracked === true

interface WhichFiles extends MuseumPurge {
  /** Those alone that no other content names. */
  areUnshared?: boolean
}

/** The names of the files that a museum's content has, in all languages and for all age categories. */
export async function filesOfMuseum(museumId: Id, { areUnshared = false, ...purge }: WhichFiles = {}) {
  const twins = twinsOf(purge)
  const named = [publicTable, privateTable].flatMap(choose =>
    mediaTables.map(name => {
      const isOwn = twins.includes(choose) && isContent(name) && isOfMuseum(choose, name, museumId, purge)
      return sql`SELECT path, ${isOwn ? sql`(${isOwn}) IS 1` : sql`0`} AS isOwn FROM ${choose(name)}`
    }),
  )
  const rows = await query(
    sql`SELECT path FROM (${{
      sql: named.map(each => each.sql).join(' UNION ALL '),
      values: named.flatMap(each => each.values ?? []),
    }}) WHERE path IS NOT NULL GROUP BY path HAVING ${areUnshared ? sql`min(isOwn)` : sql`max(isOwn)`}`,
  )
  return rows.map(({ path }) => String(path))
}

/** Has a museum's files count as missing on the device. */
export async function markMissing(museumId: Id, purge: MuseumPurge) {
  const twins = twinsOf(purge)
  await write(
    ...twins.flatMap(choose =>
      mediaTables
        .filter(isContent)
        .map(
          name =>
            sql`UPDATE ${choose(name)} SET hasBeenSaved = 'no' WHERE ${isOfMuseum(choose, name, museumId, purge)}`,
        ),
    ),
  )
}
