import { StoredBeaconClass } from '../../../models/museums/StoredBeaconClass'
import { changeStatements } from '../../changeStatements'
import { exists, query, write } from '../../database'
import { publicTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, oneOf, sql } from '../../sql'
import { listedExhibits } from './exhibitLists'

/** The beacons of museums, and the exhibits that they have announced. */
export const beacons = {
  /** Puts these beacons in the place of the open museum's, as one unit. */
  async replaceMuseumBeacons(beacons: readonly StoredBeaconClass[], { museum } = currentScope()) {
    const { create } = changeStatements(publicTable('Beacons'))
    await write(sql`DELETE FROM Beacons WHERE museumId = ${museum}`, {
      sql: create,
      each: beacons.map(beacon => Object.values(beacon.toJson())),
    })
  },

  /**
   * Deletes the beacons of museums that are not in the public catalogue. While the catalogue is empty, nothing is
   * deleted.
   */
  async deleteBeaconsFromPrivateMuseums() {
    const { changes } = await write(
      sql`DELETE FROM Beacons WHERE museumId NOT IN (SELECT id FROM Museums) AND EXISTS (SELECT 1 FROM Museums)`,
    )
    return changes
  },

  async checkIfMuseumHasBeacons(): Promise<boolean> {
    const { museum } = currentScope()
    return exists(sql`SELECT 1 FROM Beacons WHERE museumId = ${museum}`)
  },

  /** The open museum's beacons. */
  async getMuseumBeacons() {
    const { museum } = currentScope()
    return StoredBeaconClass.createBeacons(await query(sql`SELECT * FROM Beacons WHERE museumId = ${museum}`))
  },

  async deleteBeaconExhibit() {
    await write(deletion)
  },

  /** Replaces the exhibits that beacons have announced by these exhibits of the open museum, in one transaction. */
  async replaceBeaconExhibits(exhibitIds: readonly Id[]) {
    const { table, museum, language, ageCategory } = currentScope()
    await write(
      deletion,
      sql`INSERT OR IGNORE INTO BeaconExhibits (exhibitId, language, museumId, name, description)
        SELECT exhibitId, language, museumId, name, description FROM ${table('EDescriptions')}
        WHERE exhibitId IN ${oneOf(exhibitIds)}
          AND museumId = ${museum} AND language = ${language} AND visitorAgeCategoriesId = ${ageCategory}`,
    )
  },

  /**
   * The exhibits that beacons have announced. Outside a tour they come in the museum's order. During a tour only
   * those that belong to some tour are listed, and one that belongs to several is sorted by its place in the current
   * tour.
   */
  async getAllBeaconExhibitFromEDesc() {
    const { table, tour, language, ageCategory } = currentScope()
    const places =
      tour === '0' || !tour
        ? sql`SELECT id, rowindex FROM ${table('Exhibits')}`
        : sql`SELECT exhibitsId AS id, rowindex, max(toursId = ${tour} AND language = ${language}) FROM ${table('TourExhibits')}
            GROUP BY exhibitsId`
    return listedExhibits(
      table,
      sql`JOIN (${places}) AS p ON p.id = e.id
        WHERE e.id IN (SELECT exhibitId FROM BeaconExhibits) AND d.language = ${language}
          AND d.visitorAgeCategoriesId = ${ageCategory} ORDER BY p.rowindex`,
    )
  },
}

const deletion = sql`DELETE FROM BeaconExhibits`
