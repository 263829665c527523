import type { JsonObject } from '../../../models/readings'
import { insertedId, query, write } from '../../database'
import { sql } from '../../sql'

const oldestAgeMs = 7 * 24 * 60 * 60 * 1000

/** Messages for the location service that wait for a connection, the oldest first. */
export const eventQueue = {
  /** Answers the message's id in the queue. */
  async createOfflineData(message: JsonObject) {
    return insertedId(await write(sql`INSERT INTO OfflineMorvikData (data) VALUES (${storedForm(message)})`))
  },

  /** The oldest message as a list of one; null when none waits. One that can't be read is dropped. */
  async getOfflineData(): Promise<[{ id: number; data: string }] | null> {
    const [row] = await query(sql`SELECT * FROM OfflineMorvikData ORDER BY id LIMIT 1`)
    if (!row) return null
    const [id, data] = [row.id as number, String(row.data)]
    if (readMessage(data)) return [{ id, data }]
    await eventQueue.deleteSentOfflineData(id)
    return eventQueue.getOfflineData()
  },

  async deleteSentOfflineData(id: number): Promise<void> {
    await write(sql`DELETE FROM OfflineMorvikData WHERE id = ${id}`)
  },

  /** Forgets the whole queue when the first message that has a timestamp is older than a week. */
  async checkOfflineDataIfAreTooOld(): Promise<void> {
    for (const { data } of await query(sql`SELECT data FROM OfflineMorvikData ORDER BY id`)) {
      const timestamp = Number.parseInt(String(readMessage(String(data))?.data?.timestamp), 10)
      if (Number.isNaN(timestamp)) continue
      if (Date.now() - timestamp > oldestAgeMs) await write(sql`DELETE FROM OfflineMorvikData`)
      return
    }
  },
}

/**
 * The stored form of a message: JSON with apostrophes for its quotes. An apostrophe inside a value is written as a
 * Unicode escape, or it would be read back as a quote and end the value.
 */
const storedForm = (message: JsonObject) =>
  JSON.stringify(message).replaceAll("'", '\\u0027').replaceAll('"', "'")

/** What was put in the queue; null when it can't be read back. */
export function readMessage(data: string): (JsonObject & { data?: JsonObject }) | null {
  try {
    const message: unknown = JSON.parse(data.replaceAll("'", '"'))
    return typeof message === 'object' ? (message as JsonObject) : null
  } catch {
    return null
  }
}
