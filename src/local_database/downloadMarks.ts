import { write } from './database'
import type { TableName } from './schema/tables'
import { selection } from './selection'
import { sql } from './sql'

/** Marks files as being on the device, in every row of the table that names one of them. */
export const markSaved = (name: TableName) => async (mark: 'yes', paths: string | readonly string[]) => {
  const { table } = await selection()
  const names = JSON.stringify([paths].flat())
  await write(
    sql`UPDATE ${table(name)} SET hasBeenSaved = ${mark} WHERE path IN (SELECT value FROM json_each(${names}))`,
  )
}
