import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { IsCityTourPicker, LangPicker } from '../../../config'
import type { MuseumMarks } from '../../../local_database/operations/catalogue/museumMarks'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import type { Museum } from '../../../models/museums/Museum'
import { type Entry, stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { museumList } from '../../../services/MuseumList'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { askAgeCategory } from '../../../shared/dialogs/AgeCategoryDialog'
import type { PlaceFilter } from '../../../shared/dialogs/FilterDrawer'
import { options } from '../../../storage/options'
import { clearSelection } from '../../../storage/selection'
import { enterMuseum } from '../../entrance/enterMuseum'
import { pages } from '../../pages'
import { type MuseumFilter, selectMuseums } from './selectMuseums'

export class MuseumListViewState implements MuseumFilter, PlaceFilter {
  searchText = ''
  selectedCountry: string | null = null
  selectedCity: string | null = null
  /**
   * What the last search or filter has left, or all museums once the visitor has touched the list: a position that
   * comes late must not move them under the finger.
   */
  filteredMuseums?: readonly Museum[] = undefined
  /** The museum whose row shows its details; empty when none does. */
  infoMuseumId = ''
  /** Absent until they are read. */
  marks?: MuseumMarks = undefined
  readonly #entry: Entry
  #stopFollowing = () => {}

  constructor(entry: Entry) {
    this.#entry = entry
    makeAutoObservable(this, { filteredMuseums: observableRef, marks: observableRef })
  }

  async initState() {
    IsCityTourPicker.switchCityTour(false)
    // Refreshes the list whenever it is on top again: the pages above it may have changed a favourite.
    this.#stopFollowing = reaction(
      () => stack.top === this.#entry,
      isInFront => isInFront && this.refresh(),
      { fireImmediately: true },
    )
    // The selection is cleared before a row can be tapped, so that this can't erase the museum that a tap selects.
    await clearSelection()
    await options.set({ isPastRestart: true })
    if (options.ageCategory === null && this.#entry.isOpen) await askAgeCategory()
  }

  dispose() {
    this.#stopFollowing()
  }

  /** What the list shows. */
  get museums(): readonly Museum[] {
    return this.filteredMuseums ?? museumList.museums ?? []
  }

  get countries(): string[] {
    return places(museumList.museums?.map(({ country }) => country))
  }

  get cities(): string[] {
    const inCountry = museumList.museums?.filter(({ country }) => country === this.selectedCountry)
    return places(inCountry?.map(({ city }) => city))
  }

  holdOrder() {
    this.filteredMuseums ??= museumList.museums
  }

  onItemChanged(text: string) {
    this.searchText = text
    this.filter()
  }

  changeDataByCountry(country: string | null) {
    this.selectedCountry = country
    this.selectedCity = null
    this.filter()
  }

  changeDataByCity(city: string | null) {
    this.selectedCity = city
    this.filter()
  }

  showInfo({ id }: Museum) {
    this.infoMuseumId = id
  }

  onTapDynamicListMuseumItem(museum: Museum) {
    if (this.infoMuseumId === museum.id) this.infoMuseumId = ''
    else inBackground('Entering a museum', enterMuseum({ open: page => stack.push(page) }, museum))
  }

  /** Shows the museums that pass the search and the filters. */
  openMap() {
    const museums = selectMuseums(museumList.museums ?? [], this)
    if (museums.length === 0) ToastMsg.show(S.noMuseums)
    else stack.push(pages['/museumOnMap']({ museums }))
  }

  changeFavourite({ id }: Museum, isFavourite: boolean) {
    return tryOrTell('Changing a favourite', async () => {
      const { createFavMuseum, deleteFavMuseum } = SQLiteProvider.db
      await (isFavourite ? createFavMuseum(id) : deleteFavMuseum(id))
      await this.readMarks()
    })
  }

  private refresh() {
    museumList.fetchMuseums()
    inBackground("Reading the museums' marks", this.readMarks())
  }

  private async readMarks() {
    this.marks = await SQLiteProvider.db.getMuseumMarks(LangPicker.currentLanguage)
  }

  private filter() {
    this.filteredMuseums = selectMuseums(museumList.museums ?? [], this)
  }
}

/** Each name once, in the order of the alphabet. */
function places(names: readonly (string | null)[] = []): string[] {
  return [...new Set(names.flatMap(name => name || []))].sort((a, b) => a.localeCompare(b))
}
