import { readMessage } from '../../local_database/operations/visitor/eventQueue'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground } from '../../platform/reportFailure'
import { MorvikRabbit } from './MorvikRabbit'

const periodMs = 2000

let timer: ReturnType<typeof setInterval> | undefined
/** A row stays in the queue until the broker has confirmed it, and must not be offered again meanwhile. */
let isRowUnderWay = false

/** Sends the events that wait in the queue, the oldest first and one at each tick, whenever the link is open. */
export const OfflineMorvikService = {
  sendOfflineDataPeriodicallyToMorvik() {
    timer ??= setInterval(() => inBackground('Sending a queued event', sendOldest()), periodMs)
  },

  /** The app never stops the resender: this is for tests, which start it anew. */
  stop() {
    clearInterval(timer)
    timer = undefined
    isRowUnderWay = false
  },
}

async function sendOldest() {
  const link = MorvikRabbit.getInstance()
  if (isRowUnderWay || !link.isPublisherOpen) return
  isRowUnderWay = true
  try {
    const [row] = (await SQLiteProvider.db.getOfflineData()) ?? []
    const message = row && readMessage(row.data)
    if (message) await link.publishQueued(message, row.id)
  } finally {
    isRowUnderWay = false
  }
}
