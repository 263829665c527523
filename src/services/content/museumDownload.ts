import { makeAutoObservable, observableRef } from 'mobx'
import { type Selection, selection } from '../../local_database/scope'
import { reportFailure } from '../../platform/reportFailure'
import { downloads, type Outcome } from '../../transfer/downloads'
import { inParallel } from '../../transfer/inParallel'
import { readToken } from '../storedValues'
import { type MediaKind, mediaKinds } from './mediaKinds'

export type MuseumContent = Pick<Selection, 'museum' | 'language' | 'ageCategory'>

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
  readonly content: MuseumContent
  private isStopped = false
  private failures = 0

  constructor(content: MuseumContent) {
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

  /** Counts what is missing, as long as its museum is the open one. */
  async count() {
    let missing = 0
    for (const { countAll, countSaved } of mediaKinds) missing += (await countAll()) - (await countSaved())
    if ((await downloadOfOpenMuseum()) === this && !this.isRunning) this.missing = missing
  }

  /** Fetches what is missing. Its museum has to be the open one when it starts. */
  async run() {
    if (this.isRunning) return
    this.isRunning = true
    this.isStopped = false
    this.failures = 0
    try {
      // All lists are read now: the visitor may open another museum before the last kind has its turn.
      const plan = await Promise.all(
        mediaKinds.map(async kind => ({ kind, names: namesOf(await kind.readMissing()) })),
      )
      this.missing = this.planned = plan.reduce((sum, { names }) => sum + names.length, 0)
      const session = await readToken()
      for (const { kind, names } of plan) {
        if (names.length > 0) await this.fetchKind(kind, names, session)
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

  private async fetchKind(kind: MediaKind, names: readonly string[], session: string | null) {
    this.progress = { kind, total: names.length, saved: 0 }
    const unmarked: string[] = []
    const besides: Promise<unknown>[] = []
    let marking = Promise.resolve()
    await inParallel(names, async name => {
      if (this.isStopped || (await readToken()) !== session) return
      const [file, ...others] = kind.downloadsOf(name)
      const outcome = await downloads.outcomeOf(file)
      if (outcome !== 'saved') return this.countFailure(outcome)
      this.countSaved(kind, names.length)
      // While one write is under way the names gather, and the next one takes them all.
      if (unmarked.push(name) === 1) {
        marking = marking
          .then(() => kind.markSaved('yes', unmarked.splice(0)))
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
export async function downloadOfOpenMuseum(): Promise<MuseumDownload> {
  const { museum, language, ageCategory } = await selection()
  const key = [museum, language, ageCategory].join('/')
  const download = known.get(key) ?? new MuseumDownload({ museum, language, ageCategory })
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
