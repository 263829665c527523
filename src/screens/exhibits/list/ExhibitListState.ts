import { makeAutoObservable, observableRef } from 'mobx'
import type { Place } from '../../../geometry/position'
import { positionOf } from '../../../geometry/sortByDistance'
import { getUserPos } from '../../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { tryOrTell } from '../../../services/tryOrTell'
import { ExhibitMarks } from '../../../shared/exhibits/ExhibitMarks'
import { shareExhibit } from '../../../shared/exhibits/exhibitActions'
import { getDistanceDescFromBuild } from '../../../shared/texts/distanceText'
import { matchesSearch } from '../../../shared/texts/matchesSearch'
import { exhibitLocation } from '../maps/exhibitLocation'
import { type ExhibitVariant, mainVariant } from '../page/exhibitVariants'
import { openExhibit } from '../page/openExhibit'

/**
 * A list of exhibits with its search and its marks. The state of the screen that shows it owns one, and passes its own
 * `initState` and `dispose` on.
 */
export class ExhibitListState {
  /** Null until they have been read. */
  exhibits: readonly ListedExhibit[] | null = null
  /** Whether the exhibits could not be read. */
  hasFailed = false
  searchText = ''
  readonly marks = new ExhibitMarks()
  /** Where the visitor was when the list opened. Rows that followed every step would move away under the finger. */
  readonly userPos = getUserPos()
  /** The page that a row opens. */
  readonly variant: ExhibitVariant
  readonly #read: () => Promise<readonly ListedExhibit[]>
  readonly #locate: (exhibit: ListedExhibit) => Place | null

  /** `read` answers the exhibits in the list's order. A row shows a distance when `locate` finds its exhibit's place. */
  constructor(
    read: () => Promise<readonly ListedExhibit[]>,
    variant = mainVariant,
    locate: (exhibit: ListedExhibit) => Place | null = positionOf,
  ) {
    this.#read = read
    this.variant = variant
    this.#locate = locate
    makeAutoObservable(this, { exhibits: observableRef, marks: false, userPos: false, variant: false })
  }

  async initState() {
    try {
      // The database answers in order, so the rows never show without their marks.
      await Promise.all([this.marks.initState(), this.load()])
    } catch (failure) {
      this.hasFailed = true
      throw failure
    }
  }

  /** Reads the exhibits again, for a list whose members change. */
  async load() {
    this.exhibits = await this.#read()
  }

  dispose() {
    this.marks.dispose()
  }

  /** The exhibits whose name holds the search text, in the list's order. */
  get searchResults(): readonly ListedExhibit[] {
    return (this.exhibits ?? []).filter(({ name }) => matchesSearch(name, this.searchText))
  }

  onItemChanged(searchText: string) {
    this.searchText = searchText
  }

  distanceText(exhibit: ListedExhibit, visitor: Place | null = this.userPos) {
    const { latitude, longitude } = exhibit
    return this.#locate(exhibit) ? getDistanceDescFromBuild(latitude, longitude, visitor, 'exhibits') : ' '
  }

  /** Opens the exhibit of a row. Previous and next on its page lead through what the search has left. */
  entryIntoExhibitShow(index: number) {
    return openExhibit(this.searchResults, index, this.variant)
  }

  /** A visitor who stands at the exhibits has been found already, and the floor plan follows them. */
  showOnMap({ exhibitId }: ListedExhibit) {
    const { followUser } = this.variant
    return exhibitLocation(exhibitId, { followUser, restartsPositioning: !followUser })
  }

  share({ exhibitId }: ListedExhibit) {
    return tryOrTell('Sharing an exhibit', async () =>
      shareExhibit(await SQLiteProvider.db.getExhibitDescription(exhibitId)),
    )
  }
}
