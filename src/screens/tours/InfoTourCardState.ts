import { makeAutoObservable } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Entry } from '../../navigation/stack'
import { selection } from '../../storage/selection'

export class InfoTourCardState {
  /** The language of the content. */
  readonly language = selection.language
  /** The tour's recording; null when it has none, and absent until that is known. */
  audio?: string | null = undefined
  private readonly tourId: string

  /** `tourId` is the id of the tour's description. */
  constructor(_entry: Entry, { tourId }: { tourId: string }) {
    this.tourId = tourId
    makeAutoObservable(this)
  }

  async initState() {
    let path: string | null | undefined
    try {
      const [audio] = await SQLiteProvider.db.getAudiosPathByTourId(this.tourId)
      path = audio?.path
    } finally {
      this.audio = path || null
    }
  }
}
