import { observable, runInAction } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { inBackground } from '../../platform/reportFailure'

/**
 * Which exhibits of the open museum are favourites and which have been seen. It is observable and follows every
 * change, wherever that is made, at one statement for the whole museum. A list's state owns one, and passes its own
 * `initState` and `dispose` on.
 */
export class ExhibitMarks {
  readonly #favourites = observable.set<string>()
  readonly #seen = observable.set<string>()
  #stopFollowing?: () => void

  /** Ends when the marks have been read for the first time. */
  async initState() {
    this.#stopFollowing = SQLiteProvider.db.onExhibitMarksChanged(() =>
      inBackground('Reading the marks of exhibits', this.read()),
    )
    await this.read()
  }

  dispose() {
    this.#stopFollowing?.()
  }

  isFavourite(exhibitId: string) {
    return this.#favourites.has(exhibitId)
  }

  isSeen(exhibitId: string) {
    return this.#seen.has(exhibitId)
  }

  private async read() {
    const { favourites, seen } = await SQLiteProvider.db.getExhibitMarks()
    runInAction(() => {
      this.#favourites.replace(favourites)
      this.#seen.replace(seen)
    })
  }
}
