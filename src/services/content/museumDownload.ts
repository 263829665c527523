import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { session } from '../../storage/session'
import { downloads } from '../../transfer/downloads'
import { inParallel } from '../../transfer/inParallel'
import { isSaved } from '../../transfer/mediaFiles'
import type { Download } from '../../transfer/saveFile'
import { watchSilence } from '../../transfer/silence'
import { type MediaKind, mediaKinds } from './mediaKinds'

export type MuseumContent = Pick<Scope, 'museum' | 'language' | 'ageCategory'>

export interface DownloadProgress {
  /** What is being fetched, how many files of it this download began with, and how many have come. */
  kind: MediaKind
  total: number
  saved: number
}

/** A download ends when nothing has arrived for so long. It does not go on unasked, perhaps over mobile data. */
const stallMs = 30_000

/**
 * Fetches the photos, recordings and floor plans of one museum, in one language and for one age category, kind
 * after kind. It goes on when the visitor leaves the museum's page.
 */
export class MuseumDownload {
  isRunning = false
  progress?: DownloadProgress = undefined
  /** Files that the device lacks; absent until they are counted. */
  missing?: number = undefined
  /** Files that the running download, or the last one, began with. */
  planned = 0
  /** The museum, language and age category whose files it fetches. */
  readonly content: Scope
  #isStopped = false
  /** The names of the files that it waits for in the download queue. */
  readonly #queued = new Set<string>()

  constructor(content: Scope) {
    this.content = content
    makeAutoObservable(this, { content: false, progress: observableRef })
  }

  /** From 0 to 1, over all kinds. */
  get share() {
    return this.planned === 0 ? 0 : 1 - (this.missing ?? 0) / this.planned
  }

  /** Whether the last download has left something out. */
  get isIncomplete() {
    return !this.isRunning && this.planned > 0 && this.missing !== 0
  }

  async count() {
    await this.unmarkLostFiles()
    let missing = 0
    for (const { countAll, countSaved } of mediaKinds)
      missing += (await countAll(this.content)) - (await countSaved(this.content))
    if (!this.isRunning) this.missing = missing
  }

  /** Fetches what is missing. */
  async run() {
    if (this.isRunning) return
    this.isRunning = true
    this.#isStopped = false
    const stall = watchSilence(stallMs, () => this.stop())
    // On a full disk bytes keep arriving in vain, so after a failed write they count again only after a good one.
    let canWrite = true
    const unsubscribe = downloads.activity.add(activity => {
      if (activity !== 'arriving') canWrite = activity === 'written'
      if (canWrite) stall.noteArrival()
    })
    this.planned = 0
    const { token } = session
    try {
      await this.fetchMissing(token)
      // The museum may have got new files meanwhile.
      if (this.missing === 0) await this.fetchMissing(token)
    } finally {
      stall.stop()
      unsubscribe()
      this.isRunning = false
      this.progress = undefined
    }
  }

  /** Cancels the files that are on their way, and asks for no others. */
  stop() {
    this.#isStopped = true
    for (const name of this.#queued) inBackground('Cancelling a download', downloads.cancel(name))
  }

  /** A file can be gone although its row says "saved": the browser has cleared it, or an earlier version kept it elsewhere. */
  private async unmarkLostFiles() {
    const { db } = SQLiteProvider
    const lost: string[] = []
    await inParallel(await db.getSavedPathsByMuseum(this.content), async name => {
      if (!(await isSaved(name))) lost.push(name)
    })
    if (lost.length > 0) await db.markNotSaved(lost, this.content)
  }

  private async fetchMissing(token: string | null) {
    const plan = await Promise.all(
      mediaKinds.map(async kind => ({ kind, names: namesOf(await kind.readMissing(this.content)) })),
    )
    this.missing = plan.reduce((sum, { names }) => sum + names.length, 0)
    this.planned += this.missing
    for (const { kind, names } of plan) {
      if (names.length > 0 && !this.#isStopped) await this.fetchKind(kind, names, token)
    }
  }

  private async fetchFile(file: Download): Promise<boolean> {
    if (this.#isStopped) return false
    this.#queued.add(file.name)
    return downloads.fetch(file).finally(() => this.#queued.delete(file.name))
  }

  private async fetchKind(kind: MediaKind, names: readonly string[], token: string | null) {
    this.progress = { kind, total: names.length, saved: 0 }
    const unmarked: string[] = []
    const besides: Promise<unknown>[] = []
    let marking = Promise.resolve()
    await inParallel(names, async name => {
      if (session.token !== token) return
      const [file, ...others] = kind.downloadsOf(name)
      if (!(await this.fetchFile(file))) return
      this.countSaved(kind, names.length)
      // Files are marked in batches: those that arrive during one database write go into the next.
      if (unmarked.push(name) === 1) {
        marking = marking
          .then(() => kind.markSaved('yes', unmarked.splice(0), this.content))
          .catch(failure => reportFailure('Marking files as saved', failure))
      }
      besides.push(...others.map(other => this.fetchFile(other)))
    })
    await Promise.all([marking, ...besides])
  }

  private countSaved(kind: MediaKind, total: number) {
    this.progress = { kind, total, saved: (this.progress?.saved ?? 0) + 1 }
    this.missing = (this.missing ?? 1) - 1
  }
}

const namesOf = (rows: readonly { path: string | null }[]) => [
  ...new Set(rows.flatMap(({ path }) => path ?? [])),
]

const known = new Map<string, MuseumDownload>()

/** The one download of the open museum in its language and for its age category. */
export function downloadOfOpenMuseum(): MuseumDownload {
  const scope = currentScope()
  const key = [scope.isPublic, scope.museum, scope.language, scope.ageCategory].join('/')
  const download = known.get(key) ?? new MuseumDownload(scope)
  known.set(key, download)
  return download
}

/** Ends the downloads of a museum that is to be deleted. */
export function stopDownloads(museumId: number) {
  for (const [key, download] of known) {
    if (download.content.museum !== String(museumId)) continue
    download.stop()
    known.delete(key)
  }
}

/** For tests: stops and forgets the downloads of all museums. */
export function resetMuseumDownloads() {
  for (const download of known.values()) download.stop()
  known.clear()
}
