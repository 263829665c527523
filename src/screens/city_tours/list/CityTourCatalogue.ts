import { makeAutoObservable, observableRef } from 'mobx'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { type CityTourReply, cityTourRequests } from '../../../services/cityTourRequests'
import { locateVisitor } from '../../../services/locateVisitor'
import { ToastMsg } from '../../../services/ToastMsg'
import { session } from '../../../storage/session'

/** The descriptions of a list's tours, or why there are none. */
type Listing = CityTourReply<readonly CityTourDescription[]> | 'loading'

const hasFailed = (listing: Listing) => listing === 'offline' || listing === 'error'

/** Without a fix by then, the visitor is offered the choice of a country instead. */
const positionLimitMs = 10_000

/** The city tours that the server offers: the nearby or the private ones, or those of a chosen country and city. */
export class CityTourCatalogue {
  countries: readonly string[] = []
  /** Of the selected country. */
  cities: readonly string[] = []
  /** Null: the nearby tours. */
  selectedCountry: string | null = null
  /** Null: all cities of the country. */
  selectedCity: string | null = null
  /** Where the nearby tours were looked for. */
  position: Place | null = null
  private defaultListing: Listing = 'loading'
  private cityListing: Listing = 'loading'
  #lastChoice = 0

  constructor() {
    makeAutoObservable<this, 'defaultListing' | 'cityListing'>(this, {
      countries: observableRef,
      cities: observableRef,
      position: observableRef,
      defaultListing: observableRef,
      cityListing: observableRef,
    })
  }

  get listing(): Listing {
    return this.selectedCountry === null ? this.defaultListing : this.cityListing
  }

  get isNearby() {
    return session.isPublic && this.selectedCountry === null
  }

  /** Whether the nearby tours are missing for want of a position, which the visitor can still switch on. */
  get lacksPosition() {
    const { listing } = this
    return this.isNearby && this.position === null && typeof listing !== 'string' && listing.length === 0
  }

  async load() {
    await Promise.all([this.getAllCountries(), this.loadDefaultListing()])
  }

  /** Asks again for what is to be shown and is missing. */
  async loadMissing() {
    await Promise.all([
      this.getAllCountries(),
      this.findCities(),
      (hasFailed(this.listing) || this.lacksPosition) &&
        (this.selectedCountry === null
          ? this.loadDefaultListing()
          : this.changeDataByCity(this.selectedCity)),
    ])
  }

  async changeDataByCountry(country: string | null) {
    this.selectedCountry = country
    this.cities = []
    await Promise.all([this.changeDataByCity(null), this.loadMissing()])
  }

  /** Of two quick choices the last one wins, whichever reply comes first. */
  async changeDataByCity(city: string | null) {
    this.selectedCity = city
    const choice = ++this.#lastChoice
    if (this.selectedCountry === null) return
    this.cityListing = 'loading'
    const reply = await cityTourRequests.ofCity(this.selectedCountry, city)
    if (choice === this.#lastChoice) this.cityListing = reply
  }

  private async loadDefaultListing() {
    this.defaultListing = 'loading'
    if (session.isPublic) {
      this.position = await locateVisitor(positionLimitMs)
      this.defaultListing = await cityTourRequests.nearby(this.position)
    } else this.defaultListing = await cityTourRequests.forPrivateUsage()
  }

  private async getAllCountries() {
    if (!session.isPublic || this.countries.length > 0) return
    this.countries = namesOf(await cityTourRequests.countries()) ?? this.countries
  }

  private async findCities() {
    const country = this.selectedCountry
    if (country === null || this.cities.length > 0) return
    const reply = await cityTourRequests.cities(country)
    if (country === this.selectedCountry) this.cities = namesOf(reply) ?? this.cities
  }
}

/** A missing connection needs no toast: the list says so. */
function namesOf(reply: CityTourReply<string[]>) {
  if (reply === 'error') ToastMsg.show(S.oupsSomethingWentWrong)
  return typeof reply === 'string' ? null : reply
}
