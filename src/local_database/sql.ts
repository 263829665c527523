import type { SqlStatement, SqlValue } from '../platform/platform'
import { Table } from './schema/Table'

/**
 * Writes a statement. A table stands in it by its name, another piece of SQL as it is, and every other value
 * is bound: nothing from outside can become part of the statement.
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
