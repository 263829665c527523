import { makeAutoObservable } from 'mobx'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Entry } from '../../../navigation/stack'

export class TourRecordingState {
  /** The tour's recording; null when it has none, and absent until that is known. */
  audio?: string | null = undefined
  readonly #descriptionId: string

  constructor(_entry: Entry, { descriptionId }: { descriptionId: string }) {
    this.#descriptionId = descriptionId
    makeAutoObservable(this)
  }

  async initState() {
    let path: string | null | undefined
    try {
      const [audio] = await SQLiteProvider.db.getAudiosPathByTourId(this.#descriptionId)
      path = audio?.path
    } finally {
      this.audio = path || null
    }
  }
}
