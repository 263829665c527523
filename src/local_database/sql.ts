import type { SqlStatement, SqlValue } from '../platform/platform'
import { Table } from './schema/Table'

/** The id of a row. The server sends numbers, and the selection keeps texts. */
export type Id = string | number

/**
 * A template tag for SQL. A table is inserted by its name and a nested statement as it is; every other value is bound
 * as a parameter, so that input from outside can't change the statement.
 */
export function sql(
  texts: TemplateStringsArray,
  ...parts: (SqlValue | Table | SqlStatement)[]
): SqlStatement {
  let statement = texts[0]
  const values: SqlValue[] = []
  for (const [place, part] of parts.entries()) {
    if (part instanceof Table) statement += part.name
    else if (part !== null && typeof part === 'object') {
      statement += part.sql
      values.push(...(part.values ?? []))
    } else {
      statement += '?'
      values.push(part)
    }
    statement += texts[place + 1]
  }
  return { sql: statement, values }
}

/** A list of any length as one bound value, for the right side of an IN. */
export const oneOf = (values: readonly unknown[]) =>
  sql`(SELECT value FROM json_each(${JSON.stringify(values)}))`

/** Several selects as one compound select. */
export const joined = (
  selects: readonly SqlStatement[],
  by: 'UNION' | 'UNION ALL' | 'EXCEPT',
): SqlStatement => ({
  sql: selects.map(select => select.sql).join(` ${by} `),
  values: selects.flatMap(select => select.values ?? []),
})
