import { StoredExhibitClass } from '../../models/StoredExhibitClass'
import type { SqlStatement } from '../../platform/platform'
import { queryRecords, queryValue } from '../database'
import { named } from '../named'
import type { Id } from '../purges'
import { selection } from '../scope'
import { sql } from '../sql'

/** Exhibits by what a visitor types, scans or touches, and by their beacons. */
export const exhibitCodes = {
  /** The id of the open museum's exhibit with this id, QR text or NFC text; null when it has none. */
  ...named(
    'getExhibitId',
    { '': 'id', ByCustomCode: 'qrCustom', ByCustomNFC: 'nfc' },
    column => async (value: Id) => {
      const { table, museum } = await selection()
      return (await queryValue(
        sql`SELECT id FROM ${table('Exhibits')} WHERE ${{ sql: column }} = ${value} AND museumId = ${museum}`,
      )) as number | null
    },
  ),

  /** A list of one record that has its `code` only. */
  getExhibitCodeById: (exhibitId: Id) => exhibitsWhere(sql`id = ${exhibitId}`, sql`code`),
  getExhibitWithCodeByMuseumId: (museumId: Id, code: string) =>
    exhibitsWhere(sql`museumId = ${museumId} AND code = ${code}`),
  async getAllExhibitsByMuseumAndBeaconId(beaconId: Id) {
    const { museum } = await selection()
    return exhibitsWhere(sql`beaconId = ${beaconId} AND museumId = ${museum}`)
  },
}

async function exhibitsWhere(condition: SqlStatement, columns = sql`*`) {
  const { table } = await selection()
  return queryRecords(StoredExhibitClass, sql`SELECT ${columns} FROM ${table('Exhibits')} WHERE ${condition}`)
}
