import { platform } from '../platform/platform'
import { reportFailure } from '../platform/reportFailure'
import { Subscribers } from '../platform/subscribers'
import { WriteFailure } from '../platform/writeFile'
import { isOnline } from './isOnline'
import { mediaPath } from './mediaFiles'
import { type Download, type Outcome, saveFile } from './saveFile'

/** Browsers let six requests to a server run at once: one is left for what the visitor looks at. */
const workers = 5
/**
 * The pauses before the second, third and last try. Together they stay well below the 30 seconds after which a
 * museum's download gives up, so that one broken file does not end it.
 */
const pausesMs = [2_000, 5_000, 10_000]

interface Job {
  outcome: Promise<Outcome>
  cancellation: AbortController
}

/**
 * Fetches files to the device, a few at a time, for the whole app and beyond any page. A failed download is tried again;
 * without a connection, downloads wait for one.
 */
class DownloadQueue {
  /** Told when a piece of any file arrives, and whether the device could write a file. */
  readonly activity = new Subscribers<'arriving' | 'written' | 'notWritten'>()
  /** Told the name of each file that a download has ended with on the device. */
  readonly savedFiles = new Subscribers<string>()
  readonly #jobs = new Map<string, Job>()
  #busyWorkers = 0
  /** The jobs that wait for a worker. The newest is served first: it is what the visitor wants now. */
  readonly #waiting: (() => void)[] = []

  /** Ends with whether the file is on the device. */
  async fetch(download: Download): Promise<boolean> {
    return (await this.outcomeOf(download)) === 'saved'
  }

  outcomeOf(download: Download): Promise<Outcome> {
    const running = this.#jobs.get(download.name)
    if (running) return running.outcome
    const cancellation = new AbortController()
    const outcome = this.run(download, cancellation.signal).finally(() => this.#jobs.delete(download.name))
    this.#jobs.set(download.name, { outcome, cancellation })
    return outcome
  }

  /** Ends the download of a file: none of it comes to the device after this. */
  async cancel(name: string) {
    const job = this.#jobs.get(name)
    job?.cancellation.abort()
    await job?.outcome
  }

  cancelAll() {
    for (const { cancellation } of this.#jobs.values()) cancellation.abort()
  }

  private async run(download: Download, signal: AbortSignal): Promise<Outcome> {
    const path = mediaPath(download.name)
    if (!path) return 'refused'
    let failures = 0
    while (!signal.aborted) {
      const outcome = await this.withWorker(signal, () => this.tryOnce(download, path, signal))
      if (outcome === 'saved') this.savedFiles.tell(download.name)
      if (outcome !== 'failed') return outcome
      // A try that failed because the connection was lost doesn't count against the file.
      if (!(await isOnline())) continue
      if (failures === pausesMs.length) return 'failed'
      await waitForConnection(signal, pausesMs[failures])
      failures += 1
    }
    return 'failed'
  }

  private async tryOnce(download: Download, path: string, signal: AbortSignal): Promise<Outcome> {
    let hasArrived = false
    const onProgress = () => {
      hasArrived = true
      this.activity.tell('arriving')
    }
    try {
      // The job keeps its worker while it waits: without a connection no other job could use it.
      if (!(await isOnline())) await waitForConnection(signal)
      signal.throwIfAborted()
      const outcome = await saveFile(download, path, { signal, onProgress })
      // A file that was found on the device says nothing about its disk.
      if (hasArrived && outcome === 'saved') this.activity.tell('written')
      return outcome
    } catch (failure) {
      if (signal.aborted) return 'failed'
      if (failure instanceof WriteFailure) this.activity.tell('notWritten')
      reportFailure('A download', failure)
      return 'failed'
    }
  }

  private async withWorker(signal: AbortSignal, work: () => Promise<Outcome>): Promise<Outcome> {
    if (this.#busyWorkers < workers) this.#busyWorkers += 1
    else if (!(await this.turn(signal))) return 'failed'
    try {
      return await work()
    } finally {
      const next = this.#waiting.pop()
      if (next) next()
      else this.#busyWorkers -= 1
    }
  }

  /** Ends with true when there is a free worker, and with false when the download is cancelled before. */
  private turn(signal: AbortSignal) {
    return new Promise<boolean>(resolve => {
      const take = () => resolve(true)
      this.#waiting.push(take)
      signal.addEventListener('abort', () => {
        const place = this.#waiting.indexOf(take)
        if (place !== -1) this.#waiting.splice(place, 1)
        resolve(false)
      })
    })
  }
}

export let downloads = new DownloadQueue()

/** For tests: cancels every download and begins with an empty queue. */
export function resetDownloads() {
  downloads.cancelAll()
  downloads = new DownloadQueue()
}

/** Ends when a connection comes or the signal is aborted, and after `pauseMs` at the latest, if that is given. */
export function waitForConnection(signal: AbortSignal, pauseMs?: number) {
  return new Promise<void>(resolve => {
    if (signal.aborted) return resolve()
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = platform.connectivity.subscribe(state => {
      if (state !== 'none') end()
    })
    const end = () => {
      stop()
      clearTimeout(timer)
      resolve()
    }
    signal.addEventListener('abort', end)
    if (pauseMs) timer = setTimeout(end, pauseMs)
    // The connection may have come back just before the subscription.
    else isOnline().then(online => online && end(), end)
  })
}
