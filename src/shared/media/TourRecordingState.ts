import { makeAutoObservable } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Entry } from '../../navigation/stack'

/** Each description of a museum's tour has a recording of its own. */
export type RecordedTour = { descriptionId: string } | { cityTourId: string }

export class TourRecordingState {
  /** The tour's recording; null when it has none, and absent until that is known. */
  audio?: string | null = undefined
  readonly #tour: RecordedTour

  constructor(_entry: Entry, tour: RecordedTour) {
    this.#tour = tour
    makeAutoObservable(this)
  }

  async initState() {
    const { db } = SQLiteProvider
    const tour = this.#tour
    let path: string | null | undefined
    try {
      if ('cityTourId' in tour) path = await db.getAudioPathCityTour(tour.cityTourId)
      else path = (await db.getAudiosPathByTourId(tour.descriptionId))[0]?.path
    } finally {
      this.audio = path || null
    }
  }
}
