import { platform } from '../platform/platform'
import { reportFailure } from '../platform/reportFailure'
import { isOnline } from './isOnline'
import { mediaPath } from './mediaFiles'
import { request } from './request'

export interface Download {
  /** The file's name on the device. A file that is already on its way is not fetched twice. */
  name: string
  /** Where the content server has it, after its base address. */
  from: string
  isPicture: boolean
}

/**
 * "refused": the server answers and does not have the file or does not give it, or nobody wants it any more.
 * "failed": it could not be had in several tries.
 */
export type Outcome = 'saved' | 'refused' | 'failed'

const workers = 4
/** After each failure the next try waits longer; after the last one the file counts as missing. */
const pausesMs = [2_000, 8_000, 20_000]
/** A reply of which nothing more comes for so long is given up. */
const silenceMs = 15_000

interface Job {
  outcome: Promise<Outcome>
  cancelling: AbortController
}

/**
 * Fetches files to the device, a few at a time, for the whole app and beyond any page. A file that has its
 * name is whole: it is written under another one and renamed. Without a connection, downloads wait for one.
 */
export class DownloadQueue {
  private readonly jobs = new Map<string, Job>()
  private busyWorkers = 0
  private readonly waiting = new Set<() => void>()

  /** Ends with whether the file is on the device. */
  async fetch(download: Download): Promise<boolean> {
    return (await this.outcomeOf(download)) === 'saved'
  }

  outcomeOf(download: Download): Promise<Outcome> {
    const running = this.jobs.get(download.name)
    if (running) return running.outcome
    const cancelling = new AbortController()
    const outcome = this.run(download, cancelling.signal).finally(() => this.jobs.delete(download.name))
    this.jobs.set(download.name, { outcome, cancelling })
    return outcome
  }

  /** Ends the download of a file that is to be deleted: none of it comes to the device after this. */
  async cancel(name: string) {
    const job = this.jobs.get(name)
    job?.cancelling.abort()
    await job?.outcome
  }

  private async run(download: Download, cancelled: AbortSignal): Promise<Outcome> {
    const path = mediaPath(download.name)
    let failures = 0
    while (path && !cancelled.aborted) {
      await connection(cancelled)
      const outcome = await this.withWorker(cancelled, () => tryOnce(download, path, cancelled))
      if (outcome !== 'failed') return outcome
      // A connection that breaks off is no fault of the file.
      if (!(await isOnline())) continue
      if (failures === pausesMs.length) return 'failed'
      await pauseOrConnection(pausesMs[failures], cancelled)
      failures += 1
    }
    return 'refused'
  }

  private async withWorker(cancelled: AbortSignal, work: () => Promise<Outcome>): Promise<Outcome> {
    if (this.busyWorkers < workers) this.busyWorkers += 1
    else if (!(await this.turn(cancelled))) return 'refused'
    try {
      return await work()
    } finally {
      const [next] = this.waiting
      if (next) next()
      else this.busyWorkers -= 1
    }
  }

  /** Ends when a worker is free, with true, or when the download is cancelled. */
  private turn(cancelled: AbortSignal) {
    return new Promise<boolean>(resolve => {
      const take = () => {
        this.waiting.delete(take)
        resolve(true)
      }
      this.waiting.add(take)
      cancelled.addEventListener('abort', () => {
        if (this.waiting.delete(take)) resolve(false)
      })
    })
  }
}

export const downloads = new DownloadQueue()

async function tryOnce(
  { from, isPicture }: Download,
  path: string,
  cancelled: AbortSignal,
): Promise<Outcome> {
  try {
    if (await isWhole(path, isPicture)) return 'saved'
    const { status, ok, headers, bytes } = await load(from, cancelled)
    // Asking again helps only where the server is busy.
    if (status >= 400 && status < 500 && status !== 429) return 'refused'
    if (!ok || bytes.length < Number(headers.get('content-length'))) return 'failed'
    if (!(isPicture ? await platform.pictures.decodes(bytes) : isRecording(headers, bytes))) return 'refused'
    const unfinished = `${path}.part`
    await platform.files.write(unfinished, bytes)
    if (cancelled.aborted) {
      await platform.files.delete(unfinished)
      return 'refused'
    }
    await platform.files.rename(unfinished, path)
    return 'saved'
  } catch (failure) {
    if (cancelled.aborted) return 'refused'
    reportFailure('A download', failure)
    return 'failed'
  }
}

async function isWhole(path: string, isPicture: boolean) {
  if (!(await platform.files.exists(path))) return false
  return !isPicture || platform.pictures.decodes(await platform.files.read(path))
}

/** No phone can tell quickly whether it can play something, but a page of an error or a login says what it is. */
const isRecording = (headers: Headers, bytes: Uint8Array) =>
  bytes.length > 0 && !/^(text\/|application\/json)/.test(headers.get('content-type') ?? '')

/** A whole reply, however long it takes as long as it goes on. */
async function load(from: string, cancelled: AbortSignal) {
  const ending = new AbortController()
  const end = () => ending.abort()
  cancelled.addEventListener('abort', end)
  let silence = setTimeout(end, silenceMs)
  try {
    const { status, ok, headers, body } = await request(from, { withToken: true, signal: ending.signal })
    const parts: Uint8Array<ArrayBuffer>[] = []
    const reader = body?.getReader()
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      parts.push(part.value)
      clearTimeout(silence)
      silence = setTimeout(end, silenceMs)
    }
    return { status, ok, headers, bytes: new Uint8Array(await new Blob(parts).arrayBuffer()) }
  } finally {
    clearTimeout(silence)
    cancelled.removeEventListener('abort', end)
  }
}

/** Ends when there is a connection. */
const connection = (cancelled: AbortSignal) =>
  newsOfConnection(cancelled, end => void isOnline().then(online => online && end(), end))

/** A connection that returns ends the pause early. */
const pauseOrConnection = (pauseMs: number, cancelled: AbortSignal) =>
  newsOfConnection(cancelled, end => setTimeout(end, pauseMs))

/** Ends when a connection comes, when the download is cancelled, or when `begin` has its `end` called. */
function newsOfConnection(cancelled: AbortSignal, begin: (end: () => void) => void) {
  return new Promise<void>(resolve => {
    const stop = platform.connectivity.subscribe(state => {
      if (state !== 'none') end()
    })
    const end = () => {
      stop()
      cancelled.removeEventListener('abort', end)
      resolve()
    }
    cancelled.addEventListener('abort', end)
    if (cancelled.aborted) end()
    begin(end)
  })
}
