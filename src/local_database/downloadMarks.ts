import { write } from './database'
import type { TableName } from './schema/tables'
import { selection } from './selection'
import { sql } from './sql'

/** Marks a file as being on the device, in every row of the table that names it. */
export const markSaved = (name: TableName) => async (mark: 'yes', path: string) => {
  const { table } = await selection()
  await write(sql`UPDATE ${table(name)} SET hasBeenSaved = ${mark} WHERE path = ${path}`)
}
