import { makeAutoObservable } from 'mobx'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Entry } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import type { MuseumPin } from './MuseumOnMapState'

export class MuseumPopupState {
  /** The file name of the museum's first photo; null for none, and absent while it is read. */
  photo?: string | null = undefined
  /** A visitor who is inside a museum leaves that one first. */
  readonly offersVisit = session.isPublic && selection.museum === null
  readonly #museumId: string

  constructor(_entry: Entry, { museum }: { museum: MuseumPin }) {
    this.#museumId = museum.id
    makeAutoObservable(this)
  }

  async initState() {
    const [first] = await SQLiteProvider.db.getOnePhotoByMuseumId(this.#museumId)
    this.photo = first ?? null
  }

  visitMuseum() {
    inBackground(
      'Inviting into a museum',
      showVisitMuseumDialog({ museumId: this.#museumId, leavesPage: false }),
    )
  }
}
