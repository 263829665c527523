import { platform } from '../platform/platform'
import { reportFailure } from '../platform/reportFailure'
import { isOnline } from './isOnline'
import { mediaPath } from './mediaFiles'
import { request } from './request'

export interface Download {
  /** The file's name on the device. A file that is already on its way is not fetched twice. */
  name: string
  /** Its address on the content server. */
  from: string
  isPicture: boolean
}

/**
 * "refused": the server answers and does not have the file or does not give it, or nobody wants it any more.
 * "failed": it could not be had in several tries.
 */
export type Outcome = 'saved' | 'refused' | 'failed'

/** Browsers let six requests to a server run at once: one is left for what the visitor looks at. */
const workers = 5
/** After each failure the next try waits longer; after the last one the file counts as missing. */
const pausesMs = [2_000, 8_000, 20_000]
/** A reply of which nothing more comes for so long is given up. */
const silenceMs = 15_000

interface Job {
  outcome: Promise<Outcome>
  isCancelled: boolean
  /** Ends what the job is waiting for: its turn, a connection, a pause or a reply. */
  interrupt: () => void
}

/**
 * Fetches files to the device, a few at a time, for the whole app and beyond any page. A file that has its
 * name is whole: it is written under another one and renamed. Without a connection, downloads wait for one.
 */
export class DownloadQueue {
  private readonly jobs = new Map<string, Job>()
  private busyWorkers = 0
  /** Those who wait for a worker. The last to come is the first to get one: it is what the visitor wants now. */
  private readonly waiting: (() => void)[] = []

  /** Ends with whether the file is on the device. */
  async fetch(download: Download): Promise<boolean> {
    return (await this.outcomeOf(download)) === 'saved'
  }

  outcomeOf(download: Download): Promise<Outcome> {
    const running = this.jobs.get(download.name)
    if (running) return running.outcome
    const job: Job = { outcome: Promise.resolve('refused'), isCancelled: false, interrupt() {} }
    this.jobs.set(download.name, job)
    job.outcome = this.run(download, job).finally(() => this.jobs.delete(download.name))
    return job.outcome
  }

  /** Ends the download of a file that is to be deleted: none of it comes to the device after this. */
  async cancel(name: string) {
    const job = this.jobs.get(name)
    if (!job) return
    job.isCancelled = true
    job.interrupt()
    await job.outcome
  }

  cancelAll() {
    for (const name of this.jobs.keys()) void this.cancel(name)
  }

  private async run(download: Download, job: Job): Promise<Outcome> {
    const path = mediaPath(download.name)
    let failures = 0
    while (path && !job.isCancelled) {
      const outcome = await this.withWorker(job, () => tryOnce(download, path, job))
      if (outcome !== 'failed') return outcome
      // A connection that breaks off is no fault of the file.
      if (!(await isOnline())) continue
      if (failures === pausesMs.length) return 'failed'
      await pauseOrConnection(pausesMs[failures], job)
      failures += 1
    }
    return 'refused'
  }

  private async withWorker(job: Job, work: () => Promise<Outcome>): Promise<Outcome> {
    if (this.busyWorkers < workers) this.busyWorkers += 1
    else if (!(await this.turn(job))) return 'refused'
    try {
      return await work()
    } finally {
      const next = this.waiting.pop()
      if (next) next()
      else this.busyWorkers -= 1
    }
  }

  /** Ends with true when there is a free worker, and with false when the download is cancelled before. */
  private turn(job: Job) {
    return new Promise<boolean>(resolve => {
      const take = () => resolve(true)
      this.waiting.push(take)
      job.interrupt = () => {
        const place = this.waiting.indexOf(take)
        if (place === -1) return
        this.waiting.splice(place, 1)
        resolve(false)
      }
    })
  }
}

export let downloads = new DownloadQueue()

/** For tests: cancels every download and begins with an empty queue. */
export function resetDownloads() {
  downloads.cancelAll()
  downloads = new DownloadQueue()
}

async function tryOnce({ from, isPicture }: Download, path: string, job: Job): Promise<Outcome> {
  try {
    // The worker waits too: others would only meet the same.
    if (!(await isOnline())) await connection(job)
    if (job.isCancelled) return 'refused'
    if (await isWhole(path, isPicture)) return 'saved'
    const { status, ok, headers, bytes } = await load(from, job)
    // Asking again helps only where the server is busy.
    if (status >= 400 && status < 500 && status !== 429) return 'refused'
    if (!ok || bytes.length < Number(headers.get('content-length'))) return 'failed'
    if (!(isPicture ? await platform.pictures.decodes(bytes) : isRecording(headers, bytes))) return 'refused'
    const unfinished = `${path}.part`
    await platform.files.write(unfinished, bytes)
    if (job.isCancelled) {
      await platform.files.delete(unfinished)
      return 'refused'
    }
    await platform.files.rename(unfinished, path)
    return 'saved'
  } catch (failure) {
    if (job.isCancelled) return 'refused'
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
async function load(from: string, job: Job) {
  const ending = new AbortController()
  const end = () => ending.abort()
  job.interrupt = end
  let silence = setTimeout(end, silenceMs)
  try {
    const { status, ok, headers, body } = await request(from, { withToken: true, signal: ending.signal })
    const parts: Uint8Array[] = []
    const reader = body?.getReader()
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      parts.push(part.value)
      clearTimeout(silence)
      silence = setTimeout(end, silenceMs)
    }
    return { status, ok, headers, bytes: joined(parts) }
  } finally {
    clearTimeout(silence)
  }
}

function joined(parts: readonly Uint8Array[]) {
  const bytes = new Uint8Array(parts.reduce((length, part) => length + part.length, 0))
  let place = 0
  for (const part of parts) {
    bytes.set(part, place)
    place += part.length
  }
  return bytes
}

/** Ends when there is a connection. */
const connection = (job: Job) =>
  newsOfConnection(job, end => void isOnline().then(online => online && end(), end))

/** A connection that returns ends the pause early. */
const pauseOrConnection = (pauseMs: number, job: Job) =>
  newsOfConnection(job, end => setTimeout(end, pauseMs))

/** Ends when a connection comes, when the download is cancelled, or when `begin` has its `end` called. */
function newsOfConnection(job: Job, begin: (end: () => void) => void) {
  return new Promise<void>(resolve => {
    const stop = platform.connectivity.subscribe(state => {
      if (state !== 'none') end()
    })
    const end = () => {
      stop()
      resolve()
    }
    job.interrupt = end
    if (job.isCancelled) end()
    begin(end)
  })
}
