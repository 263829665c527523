import { makeAutoObservable, observableRef } from 'mobx'
import { currentScope, type Scope } from '../../local_database/scope'
import { reportFailure } from '../../platform/reportFailure'
import { session } from '../../storage/session'
import { downloads, type Outcome } from '../../transfer/downloads'
import { inParallel } from '../../transfer/inParallel'
import { type MediaKind, mediaKinds } from './mediaKinds'

export type MuseumContent = Pick<Scope, 'museum' | 'language' | 'ageCategory'>

export interface DownloadProgress {
  /** What is being fetched, how many files of it this download began with, and how many have come. */
  kind: MediaKind
  total: number
  saved: number
}

/** So many files in a row that could not be had in several tries mean that no other can be had now either. */
const mostFailures = 3

/**
 * Fetches the photos, recordings and floor plans of one museum, in one language and for one age category, kind
 * after kind. It belongs to no page: whoever shows it may come and go.
 */
export class MuseumDownload {
  isRunning = false
  progress?: DownloadProgress = undefined
  /** Files that the device lacks; absent until they are counted. */
  missing?: number = undefined
  /** Files that the running download, or the last one, began with. */
  planned = 0
  /** What it fetches for. */
  readonly content: Scope
  private isStopped = false
  private failures = 0

  constructor(content: Scope) {
    this.content = content
    makeAutoObservable<this, 'isStopped' | 'failures'>(this, {
      content: false,
      progress: observableRef,
      isStopped: false,
      failures: false,
    })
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
    let missing = 0
    for (const { countAll, countSaved } of mediaKinds)
      missing += (await countAll(this.content)) - (await countSaved(this.content))
    if (!this.isRunning) this.missing = missing
  }

  /** Fetches what is missing. */
  async run() {
    if (this.isRunning) return
    this.isRunning = true
    this.isStopped = false
    this.failures = 0
    try {
      const plan = await Promise.all(
        mediaKinds.map(async kind => ({ kind, names: namesOf(await kind.readMissing(this.content)) })),
      )
      this.missing = this.planned = plan.reduce((sum, { names }) => sum + names.length, 0)
      const { token } = session
      for (const { kind, names } of plan) {
        if (names.length > 0) await this.fetchKind(kind, names, token)
      }
    } finally {
      this.isRunning = false
      this.progress = undefined
    }
  }

  /** What is on its way still comes, but nothing after it. */
  stop() {
    this.isStopped = true
  }

  private async fetchKind(kind: MediaKind, names: readonly string[], token: string | null) {
    this.progress = { kind, total: names.length, saved: 0 }
    const unmarked: string[] = []
    const besides: Promise<unknown>[] = []
    let marking = Promise.resolve()
    await inParallel(names, async name => {
      if (this.isStopped || session.token !== token) return
      const [file, ...others] = kind.downloadsOf(name)
      const outcome = await downloads.outcomeOf(file)
      if (outcome !== 'saved') return this.countFailure(outcome)
      this.countSaved(kind, names.length)
      // While one write is under way the names gather, and the next one takes them all.
      if (unmarked.push(name) === 1) {
        marking = marking
          .then(() => kind.markSaved('yes', unmarked.splice(0), this.content))
          .catch(failure => reportFailure('Marking files as saved', failure))
      }
      besides.push(...others.map(other => downloads.fetch(other)))
    })
    await Promise.all([marking, ...besides])
  }

  private countSaved(kind: MediaKind, total: number) {
    this.failures = 0
    this.progress = { kind, total, saved: (this.progress?.saved ?? 0) + 1 }
    this.missing = (this.missing ?? 1) - 1
  }

  private countFailure(outcome: Outcome) {
    if (outcome === 'failed') this.failures += 1
    if (this.failures === mostFailures) this.stop()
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
