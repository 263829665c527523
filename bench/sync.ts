import { rowsOf } from '../src/local_database/testDatabase'
import type { SqlRow, SqlStatement } from '../src/platform/platform'
import { ratio, timeOf } from './ratio'
import { applyChangeLists, startVisit, tablesOfMuseum } from './visit'

/** Storing a large museum from its change lists, against inserting the same rows as they are. */
export function sync() {
  return ratio(15, async () => {
    await startVisit()
    const time = await timeOf(applyChangeLists)
    const inserts = await Promise.all(tablesOfMuseum.map(async table => insertOf(table, await rowsOf(table))))
    const empty = await startVisit()
    const bare = await timeOf(() => empty.write(inserts))
    return { time, bare }
  })
}

function insertOf(table: string, rows: SqlRow[]): SqlStatement {
  const columns = Object.keys(rows[0])
  return {
    sql: `INSERT INTO ${table} (${columns}) VALUES (${columns.map(() => '?')})`,
    each: rows.map(row => Object.values(row)),
  }
}
