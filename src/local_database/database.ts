import type { RecordType } from '../models/record'
import {
  platform,
  type SqlChanges,
  type SqlConnection,
  type SqlRow,
  type SqlStatement,
  type SqlValue,
} from '../platform/platform'
import { databaseTab } from './databaseTab'
import { upgrade } from './schema/upgrade'
import { sql } from './sql'

let opening: Promise<SqlConnection> | undefined

/** The app's one connection, opened by the first operation. After a failure the next operation tries again. */
export function database(): Promise<SqlConnection> {
  opening ??= initDB().catch(failure => {
    opening = undefined
    throw failure
  })
  return opening
}

async function initDB(): Promise<SqlConnection> {
  const wait = () => {
    databaseTab.state = 'waiting'
  }
  const connection = await platform.databases.open('db.sqlite', wait).finally(() => {
    databaseTab.state = 'open'
  })
  try {
    await upgrade(connection)
  } catch (failure) {
    await connection.close()
    throw failure
  }
  return connection
}

/** The rows of one reading statement. */
export async function query(statement: SqlStatement): Promise<SqlRow[]> {
  return (await database()).query(statement)
}

/** The rows of one reading statement as records; an empty list when there are none. */
export async function queryRecords<Made>(type: RecordType<Made>, statement: SqlStatement): Promise<Made[]> {
  const rows = await query(statement)
  return rows.map(row => type.fromJson(row))
}

/** The first column of the first row; null when there is no row. */
export async function queryValue(statement: SqlStatement): Promise<SqlValue> {
  const [row] = await query(statement)
  return row ? Object.values(row)[0] : null
}

/** Whether a reading statement has any row. */
export async function exists(statement: SqlStatement): Promise<boolean> {
  return (await queryValue(sql`SELECT EXISTS (${statement}) AS isThere`)) === 1
}

/**
 * Runs the statements in one transaction, with no other operation's statement between them. Nothing can be awaited
 * inside, so a statement that depends on stored data reads it in its own SQL.
 */
export async function write(...statements: SqlStatement[]): Promise<SqlChanges> {
  return (await database()).write(statements)
}

/** The id of the row that a write added, or null when it added none. */
export function insertedId({ changes, lastInsertId }: SqlChanges): number | null {
  return changes > 0 ? lastInsertId : null
}

/** The app never closes its database: this is for tests, which start it anew. */
export async function closeDatabase() {
  const connection = await opening?.catch(() => undefined)
  opening = undefined
  await connection?.close()
}
