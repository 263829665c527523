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

const workers = 4
const timeLimitMs = 5 * 60_000
/** After each failure the next try waits longer; after the last one the file counts as missing. */
const pausesMs = [2_000, 10_000, 40_000]

/**
 * Fetches files to the device, a few at a time, for the whole app and beyond any page. A file that has its
 * name is whole: it is written under another one and renamed.
 */
export class DownloadQueue {
  private jobs = new Map<string, Promise<boolean>>()
  private busyWorkers = 0
  private waiting: (() => void)[] = []

  /** Ends with whether the file is on the device. Without a connection it waits for one. */
  fetch(download: Download): Promise<boolean> {
    const running = this.jobs.get(download.name)
    if (running) return running
    const job = this.run(download).finally(() => this.jobs.delete(download.name))
    this.jobs.set(download.name, job)
    return job
  }

  private async run(download: Download): Promise<boolean> {
    const path = mediaPath(download.name)
    if (!path) return false
    for (const pause of [...pausesMs, null]) {
      const outcome = await this.withWorker(() => tryOnce(download, path))
      if (outcome !== 'failed') return outcome === 'saved'
      if (pause !== null) await pauseOrConnection(pause)
    }
    return false
  }

  private async withWorker<T>(work: () => Promise<T>): Promise<T> {
    if (this.busyWorkers === workers) await new Promise<void>(resolve => this.waiting.push(resolve))
    else this.busyWorkers += 1
    try {
      return await work()
    } finally {
      const next = this.waiting.shift()
      if (next) next()
      else this.busyWorkers -= 1
    }
  }
}

export const downloads = new DownloadQueue()

async function tryOnce({ from, isPicture }: Download, path: string): Promise<'saved' | 'failed' | 'refused'> {
  try {
    if (await isWhole(path, isPicture)) return 'saved'
    await connection()
    const reply = await request(from, { withToken: true, timeLimitMs })
    // The server answers, and does not have it or does not give it: asking again won't help.
    if (reply.status >= 400 && reply.status < 500) return 'refused'
    if (!reply.ok) return 'failed'
    const bytes = new Uint8Array(await reply.arrayBuffer())
    const told = reply.headers.get('content-encoding') ? null : reply.headers.get('content-length')
    if (told !== null && Number(told) !== bytes.length) return 'failed'
    if (isPicture ? !(await platform.pictures.decodes(bytes)) : bytes.length === 0) return 'refused'
    const unfinished = `${path}.part`
    await platform.files.write(unfinished, bytes)
    await platform.files.rename(unfinished, path)
    return 'saved'
  } catch (failure) {
    reportFailure('A download', failure)
    return 'failed'
  }
}

async function isWhole(path: string, isPicture: boolean) {
  if (!(await platform.files.exists(path))) return false
  return !isPicture || platform.pictures.decodes(await platform.files.read(path))
}

/** Ends when there is a connection. */
async function connection() {
  if (await isOnline()) return
  await new Promise<void>(resolve => {
    const stop = platform.connectivity.subscribe(state => {
      if (state === 'none') return
      stop()
      resolve()
    })
  })
}

/** A connection that returns ends the pause early. */
function pauseOrConnection(pauseMs: number) {
  return new Promise<void>(resolve => {
    const end = () => {
      clearTimeout(timer)
      stop()
      resolve()
    }
    const timer = setTimeout(end, pauseMs)
    const stop = platform.connectivity.subscribe(state => {
      if (state !== 'none') end()
    })
  })
}
