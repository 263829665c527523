import type { StoredBeaconClass } from '../../models/StoredBeaconClass'
import { changeStatements } from '../changeStatements'
import { write } from '../database'
import { purgeOfMuseum } from '../purges'
import { publicTable } from '../schema/Table'
import { selection } from '../selection'
import { sql } from '../sql'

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

  async deleteBeaconExhibit() {
    await write(sql`DELETE FROM BeaconExhibits`)
  },
}
