import { exists, write } from '../../database'
import { markChanges } from '../../markChanges'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** Which exhibits the visitor has seen. */
export const seenMarks = {
  async setExhibitAsSeen(exhibitId: Id): Promise<void> {
    const { table } = currentScope()
    await write(sql`UPDATE ${table('Exhibits')} SET hasBeenSeen = 1 WHERE id = ${exhibitId}`)
    markChanges.tell()
  },

  async getIfExhibitHasBeenSeen(exhibitId: Id): Promise<boolean> {
    const { table } = currentScope()
    return exists(sql`SELECT 1 FROM ${table('Exhibits')} WHERE hasBeenSeen = 1 AND id = ${exhibitId}`)
  },

  /** Whether the visitor has seen any public exhibit of the open museum. */
  async checkIfMarkedExhibits(): Promise<boolean> {
    const { museum } = currentScope()
    return exists(sql`SELECT 1 FROM Exhibits WHERE hasBeenSeen = 1 AND museumId = ${museum}`)
  },

  /** Forgets what the visitor has seen of the open museum's public exhibits. */
  async setExhibitsNotMarked(): Promise<void> {
    const { museum } = currentScope()
    await write(sql`UPDATE Exhibits SET hasBeenSeen = 0 WHERE museumId = ${museum}`)
    markChanges.tell()
  },
}
