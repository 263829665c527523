import { query } from '../../database'
import { markChanges } from '../../markChanges'
import { currentScope } from '../../scope'
import { sql } from '../../sql'

/** The favourite and seen marks of many exhibits at once, for lists. */
export const exhibitMarks = {
  /** The ids of all favourite exhibits and of the open museum's seen ones, in one statement. */
  async getExhibitMarks() {
    const { table, museum } = currentScope()
    const rows = await query(
      sql`SELECT 'favourite' AS mark, exhibitId FROM FavoritesExhibits
        UNION ALL SELECT 'seen', id FROM ${table('Exhibits')} WHERE hasBeenSeen = 1 AND museumId = ${museum}`,
    )
    const idsWith = (mark: string) => rows.filter(row => row.mark === mark).map(row => String(row.exhibitId))
    return { favourites: idsWith('favourite'), seen: idsWith('seen') }
  },

  /** Tells each time that a mark has been set or removed; answers how to stop. */
  onExhibitMarksChanged: (listener: () => void) => markChanges.add(listener),
}
