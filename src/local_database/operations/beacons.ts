import { BeaconExhibits } from '../../models/BeaconExhibits'
import { StoredBeaconClass } from '../../models/StoredBeaconClass'
import { changeStatements } from '../changeStatements'
import { queryRecords, queryValue, write } from '../database'
import { type Id, purgeOfMuseum } from '../purges'
import { publicTable } from '../schema/Table'
import { selection } from '../selection'
import { sql } from '../sql'
import { describedExhibits } from './exhibitLists'

/** The beacons of museums, and the exhibits that they have announced. */
export const beacons = {
  async createMuseumBeacons(beacons: readonly StoredBeaconClass[]) {
    const { create } = changeStatements(publicTable('Beacons'))
    await write({ sql: create, each: beacons.map(beacon => Object.values(beacon.toJson())) })
  },

  /** Deletes the open museum's beacons; answers how many. */
  async deleteAllMuseumBeacons() {
    const { museum } = await selection()
    if (museum === null) return 0
    const { changes } = await write(purgeOfMuseum(publicTable, 'Beacons', museum))
    return changes
  },

  /** Deletes the beacons of museums that the public catalogue does not have. An empty one tells nothing. */
  async deleteBeaconsFromPrivateMuseums() {
    const { changes } = await write(
      sql`DELETE FROM Beacons WHERE museumId NOT IN (SELECT id FROM Museums) AND EXISTS (SELECT 1 FROM Museums)`,
    )
    return changes
  },

  async checkIfMuseumHasBeacons(): Promise<boolean> {
    const { museum } = await selection()
    return (await queryValue(sql`SELECT 1 FROM Beacons WHERE museumId = ${museum}`)) === 1
  },

  /** The open museum's beacons. */
  async getMuseumBeacons() {
    const { museum } = await selection()
    return queryRecords(StoredBeaconClass, sql`SELECT * FROM Beacons WHERE museumId = ${museum}`)
  },

  async deleteBeaconExhibit() {
    await write(deletion)
  },

  /**
   * Adds exhibits of the open museum to those that beacons have announced, or puts them in their place as one
   * unit. Answers the last one's texts; null without any id.
   */
  async getExhibitsBeaconFromEdesc(exhibitIds: readonly Id[], { isRefill = false } = {}) {
    const { table, museum, language, ageCategory } = await selection()
    const isOpen = sql`d.museumId = ${museum} AND d.language = ${language}
      AND d.visitorAgeCategoriesId = ${ageCategory}`
    await write(
      ...(isRefill ? [deletion] : []),
      sql`INSERT OR IGNORE INTO BeaconExhibits (exhibitId, language, museumId, name, description)
        SELECT d.exhibitId, d.language, d.museumId, d.name, d.description
        FROM json_each(${JSON.stringify(exhibitIds)}) AS wanted
        JOIN ${table('EDescriptions')} AS d ON d.exhibitId = CAST(wanted.value AS INTEGER)
        WHERE ${isOpen} ORDER BY wanted.key`,
    )
    const last = exhibitIds.at(-1)
    return last === undefined
      ? null
      : describedExhibits(table, sql`WHERE ${isOpen} AND d.exhibitId = ${last}`)
  },

  /**
   * The exhibits that beacons have announced: in the museum's order while no tour is walked, else those that
   * stand in a tour, in its order.
   */
  async getAllBeaconExhibitFromEDesc() {
    const { table, tour } = await selection()
    const places =
      tour === '0' || !tour
        ? sql`SELECT id, rowindex FROM ${table('Exhibits')}`
        : sql`SELECT exhibitsId AS id, min(rowindex) AS rowindex FROM ${table('TourExhibits')} GROUP BY exhibitsId`
    return queryRecords(
      BeaconExhibits,
      sql`SELECT b.* FROM BeaconExhibits AS b JOIN (${places}) AS p ON p.id = b.exhibitId ORDER BY p.rowindex`,
    )
  },
}

const deletion = sql`DELETE FROM BeaconExhibits`
