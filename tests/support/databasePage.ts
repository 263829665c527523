import { museumOf } from '../../bench/museumOf'
import { query } from '../../src/local_database/database'
import { SQLiteProvider } from '../../src/local_database/SQLiteProvider'
import { SyncedMuseum } from '../../src/models/museums/SyncedMuseum'
import { startPlatform } from '../../src/platform/start'
import { selection } from '../../src/storage/selection'

/**
 * The app's database in a page of its own, as `database`: a test can kill it without the app's pages in the
 * way. It is part of test builds only.
 */
const databasePage = {
  appliedLists: 0,

  /** Downloads a museum again and again, until the page is gone. Each time its rows carry the next version. */
  async syncForever(version: number) {
    for (; ; version++) {
      for (const [table, records] of museumOf(100, version)) {
        await db.applyChanges(table, records)
        databasePage.appliedLists += 1
      }
      await db.replaceMuseumAtSynced(new SyncedMuseum({ ...entry, lastSync: String(version) }))
    }
  },

  async inspect() {
    const [{ integrity_check: integrity }] = await query({ sql: 'PRAGMA integrity_check' })
    const lists = await Promise.all(
      datedLists.map(async ([table, records]) => {
        const rows = await query({ sql: `SELECT DISTINCT updatedAt, count(*) OVER () AS c FROM ${table}` })
        const versions = rows.map(({ updatedAt }) => Number(updatedAt))
        return { table, versions, isWhole: rows.length === 0 || rows[0].c === records.length }
      }),
    )
    const synced = Number(await db.isSyncedMuseum(entry.museumId, entry.language, entry.ageCategory))
    return { integrity, lists, synced }
  },
}

export type DatabasePage = typeof databasePage

const { db } = SQLiteProvider
const entry = { museumId: '7', language: 'en', ageCategory: '2' }
const datedLists = museumOf(100, 0).filter(([table]) => table !== 'Exhibits' && table !== 'TourExhibits')

await startPlatform()
await selection.set({ museum: entry.museumId })
Object.assign(globalThis, { database: databasePage })
