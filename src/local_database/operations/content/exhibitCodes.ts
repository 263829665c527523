import type { SqlStatement } from '../../../platform/platform'
import { queryValue } from '../../database'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** Exhibits by what a visitor types, scans or touches. A code stored as "null" is none. */
export const exhibitCodes = {
  /** The id of the open museum's exhibit with this id, QR text or NFC text; null when it has none. */
  getExhibitId: (exhibitId: Id) => idWhere(sql`id = ${exhibitId}`),
  getExhibitIdByCustomCode: (code: Id) => idWhere(sql`nullif(qrCustom, 'null') = ${code}`),
  getExhibitIdByCustomNFC: (code: Id) => idWhere(sql`nullif(nfc, 'null') = ${code}`),
}

async function idWhere(condition: SqlStatement) {
  const { table, museum } = currentScope()
  const id = await queryValue(
    sql`SELECT id FROM ${table('Exhibits')} WHERE ${condition} AND museumId = ${museum}`,
  )
  return id as number | null
}
