import { makeAutoObservable } from 'mobx'
import { IsCityTourPicker } from '../../../config'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Entry } from '../../../navigation/stack'
import { session } from '../../../storage/session'
import type { MapExhibit } from '../MapExhibit'

export interface ExhibitPopupProps {
  exhibit: MapExhibit
  /** What stands under the name. With the address comes the button of the phone's maps app. */
  shows: 'address' | 'room'
  /** Whether the maps app is offered only once an address is found. */
  needsAddress?: boolean
  /** Shows the button that opens the exhibit's page. */
  onOpen?: (exhibit: MapExhibit) => void
  /** Asks the visitor into the museum that a stop of a city tour stands for. */
  onVisitMuseum: (museumId: string) => void
  /** The museum to offer when the exhibit itself links to none. */
  otherMuseumId?: string | null
}

/** What the popup looks up about its exhibit, while it already shows. */
export class ExhibitPopupState {
  room: string | null = null
  /** The museum that the visitor is offered. Private access is offered none. */
  museumId: string | null = null
  readonly #props: ExhibitPopupProps

  constructor(_: Entry, props: ExhibitPopupProps) {
    this.#props = props
    makeAutoObservable(this)
  }

  async initState() {
    const { exhibit, shows, otherMuseumId = null } = this.#props
    if (shows === 'room') this.room = await SQLiteProvider.db.getRoomOfExhibit(exhibit.id)
    if (!session.isPublic) return
    const isOnCityTour = IsCityTourPicker.currentIsCityTour
    const linked = isOnCityTour ? await SQLiteProvider.db.checkIfExistslinkedMuseumId(exhibit.id) : null
    this.museumId = linked?.toString() ?? otherMuseumId
  }
}
