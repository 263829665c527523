/*
 * Holds what the city-tours home shows and does: the search text, the opened description, the
 * favourites and what follows a tap. The catalogue fetches the descriptions, often several per
 * tour; getters reduce them to one per tour and then to those that match the search, so the list
 * follows a change by itself. initState subscribes and loads, and dispose ends the subscriptions.
 */
import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { IsCityTourPicker, LangPicker } from '../../../config'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { type Entry, stack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { inBackground } from '../../../platform/reportFailure'
import { setFavouriteCityTour } from '../../../services/favouriteCityTours'
import { requireConnection } from '../../../services/requireConnection'
import { tryOrTell } from '../../../services/tryOrTell'
import { askAgeCategory } from '../../../shared/dialogs/AgeCategoryDialog'
import type { PlaceFilter } from '../../../shared/dialogs/FilterDrawer'
import { matchesSearch } from '../../../shared/texts/matchesSearch'
import { options } from '../../../storage/options'
import { clearSelection } from '../../../storage/selection'
import { descriptionForVisitor } from '../../entrance/chooseDescription'
import { enterCityTour } from '../../entrance/enterCityTour'
import { entering } from '../../entrance/entering'
import { CityTourCatalogue } from './CityTourCatalogue'
import type { CityTourRows } from './CityTourRow'
import { oneDescriptionPerTour } from './oneDescriptionPerTour'
import { showSubTours } from './SubToursSheet'

export class CityToursState implements PlaceFilter, CityTourRows {
  readonly catalogue = new CityTourCatalogue()
  searchText = ''
  openedTourId: string | null = null
  private favouriteIds: ReadonlySet<string> = new Set()
  readonly #entry: Entry
  /**
   * Empty until initState, so a dispose before that has nothing to stop.
   */
  #subscriptions: (() => void)[] = []

  constructor(entry: Entry) {
    this.#entry = entry
    // The set of favourites is replaced as a whole, so observing the reference is enough. MobX
    // can't see the # fields, which stay plain.
    makeAutoObservable<this, 'favouriteIds'>(this, { favouriteIds: observableRef })
  }

  async initState() {
    IsCityTourPicker.switchCityTour(true)
    // Subscribed before the first load, so a connection that returns during it is noticed.
    this.#subscriptions = [
      // The pages above this one may have changed a favourite.
      reaction(
        () => stack.topPage === this.#entry,
        isInFront => isInFront && inBackground('Reading the favourites', this.readFavourites()),
        { fireImmediately: true },
      ),
      platform.connectivity.subscribe(state => state !== 'none' && this.loadMissing()),
      // The visitor may have switched the location on in the phone's settings.
      platform.lifecycle.subscribe(
        state => state === 'resumed' && this.catalogue.lacksPosition && this.loadMissing(),
      ),
    ]
    // The selection is cleared before a card can be tapped, so that this can't erase the tour that a tap selects.
    await Promise.all([clearSelection(), this.catalogue.load(), this.askForMissingAge()])
  }

  dispose() {
    for (const stop of this.#subscriptions) stop()
  }

  get countries() {
    return this.catalogue.countries
  }
  get cities() {
    return this.catalogue.cities
  }
  get selectedCountry() {
    return this.catalogue.selectedCountry
  }
  get selectedCity() {
    return this.catalogue.selectedCity
  }

  /** Each tour of the shown list once, whatever is searched for. Nearby tours keep their order of distance. */
  get tourList(): CityTourDescription[] {
    const tours = oneDescriptionPerTour(this.descriptions, LangPicker.currentLanguage)
    if (!this.catalogue.isNearby) return tours
    // indexOf finds a tour's first description. With the ids 3, 1, 1, 2 tour 1 ranks at 1 and tour
    // 2 at 3, which gives the order 3, 1, 2.
    const ids = this.descriptions.map(({ tourId }) => tourId)
    return tours.sort((a, b) => ids.indexOf(a.tourId) - ids.indexOf(b.tourId))
  }

  get searchResults(): CityTourDescription[] {
    return this.tourList.filter(({ name }) => matchesSearch(name, this.searchText))
  }

  onItemChanged(text: string) {
    this.searchText = text
  }

  changeDataByCountry(country: string | null) {
    // Otherwise the old search would go on filtering the tours of the new place.
    this.startOver()
    inBackground('Choosing a country', this.catalogue.changeDataByCountry(country))
  }

  changeDataByCity(city: string | null) {
    this.startOver()
    inBackground('Choosing a city', this.catalogue.changeDataByCity(city))
  }

  loadMissing() {
    inBackground('Asking for the city tours again', this.catalogue.loadMissing())
  }

  showInfo(tourId: string | null) {
    this.openedTourId = tourId
  }

  /** A listed tour's text in the language that it is listed in, for the visitor's age category. */
  correctDescriptionOfCityTour(tour: CityTourDescription): string | null {
    // Looks only among the descriptions now listed, so while a listing loads or has failed there
    // is no text to choose from.
    return descriptionForVisitor(this.descriptionsOf(tour), tour.language)?.description ?? null
  }

  async onTapTour(tour: CityTourDescription) {
    // A tour without sub-tours is entered at once; a parent opens a sheet to choose from.
    if (tour.isParent !== 'yes') return this.enter(tour)
    if (!(await requireConnection())) return
    // Checked after the wait, in which another page may have opened or a tour may have begun to be
    // entered. The sheet would then appear on top of it.
    if (stack.top === this.#entry && !entering.isRunning) showSubTours({ parent: tour, list: this })
  }

  async enter(tour: CityTourDescription) {
    // Taken before the wait: a reload during the connection check would empty the listing, and the
    // tour would be entered without its texts.
    const descriptions = this.descriptionsOf(tour)
    if (!(await requireConnection())) return
    await enterCityTour({ open: page => stack.push(page) }, tour, async () => descriptions)
  }

  isFavourite({ tourId }: CityTourDescription) {
    return this.favouriteIds.has(tourId)
  }

  async changeFavourite(tour: CityTourDescription, isFavourite: boolean) {
    // The text for the visitor's age is what gets stored. The tour's own text steps in when none
    // can be chosen.
    const description = this.correctDescriptionOfCityTour(tour) ?? tour.description
    await tryOrTell('Changing a favourite', async () => {
      await setFavouriteCityTour({ ...tour, description }, isFavourite)
      // Read back from the database, so the heart shows what was stored and not merely what was
      // asked for.
      await this.readFavourites()
    })
  }

  private get descriptions() {
    const { listing } = this.catalogue
    // The strings 'loading', 'offline' and 'error' count as no descriptions, which spares the
    // getters above a check of their own.
    return typeof listing === 'string' ? [] : listing
  }

  private descriptionsOf(tour: CityTourDescription) {
    return this.descriptions.filter(({ tourId }) => tourId === tour.tourId)
  }

  private startOver() {
    this.searchText = ''
    this.openedTourId = null
  }

  private async askForMissingAge() {
    // The tours load meanwhile, but initState doesn't end before the dialog does.
    if (options.ageCategory === null) await askAgeCategory()
  }

  private async readFavourites() {
    const favourites = await SQLiteProvider.db.getAllFavCityTours()
    this.favouriteIds = new Set(favourites.map(({ tourId }) => tourId))
  }
}
