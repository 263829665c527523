/*
 * Records the SQL statements that one read of the list issues, then replays just those for the
 * bare time, so that the ratio shows what the work around the query adds.
 */
import { SQLiteProvider } from '../src/local_database/SQLiteProvider'
import type { SqlStatement } from '../src/platform/platform'
import { ratio, timeOf } from './ratio'
import { applyChangeLists, startVisit } from './visit'

/** Reading a large museum's exhibit list as records, against its query alone. */
export async function exhibits() {
  const connection = await startVisit()
  await applyChangeLists()
  const statements: SqlStatement[] = []
  const { query } = connection
  connection.query = statement => {
    statements.push(statement)
    return query(statement)
  }
  const list = () => SQLiteProvider.db.getExhibitsFromEdesc()
  if ((await list()).length !== 400) throw new Error('The list lacks exhibits')
  // Recording ends before the rounds, or each timed read would add to the statements that are
  // replayed.
  connection.query = query

  return ratio(300, async () => ({
    time: await timeOf(list),
    bare: await timeOf(() => Promise.all(statements.map(query))),
  }))
}
