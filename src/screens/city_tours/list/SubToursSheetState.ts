/*
 * Holds what the sheet of sub-tours shows, and serves as the list behind its rows. One field
 * carries both the request's status and its result, so the two can't contradict each other.
 * Favourites are passed on to the list that the parent belongs to, and a tapped sub-tour is
 * entered on the navigation stack.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { type Entry, stack } from '../../../navigation/stack'
import { cityTourRequests } from '../../../services/cityTourRequests'
import { enterCityTour } from '../../entrance/enterCityTour'
import type { CityTourRows } from './CityTourRow'
import type { CityToursState } from './CityToursState'

export interface SubToursProps {
  parent: CityTourDescription
  /** The list that the parent was tapped in. */
  list: CityToursState
}

export class SubToursSheetState implements CityTourRows {
  subTours: readonly CityTourDescription[] | 'loading' | 'offline' | 'error' = 'loading'
  openedTourId: string | null = null
  readonly #props: SubToursProps

  constructor(_: Entry, props: SubToursProps) {
    this.#props = props
    // Tracked by reference: the reply is replaced as a whole, and its tours are not made
    // observable.
    makeAutoObservable(this, { subTours: observableRef })
  }

  initState() {
    return this.callApiForChildrenOfTours()
  }

  async callApiForChildrenOfTours() {
    this.subTours = 'loading'
    const reply = await cityTourRequests.subTours(this.#props.parent)
    // Works for strings too: 'offline' has a length of 7 and is kept as it is, while an empty
    // array becomes 'error'.
    this.subTours = reply.length === 0 ? 'error' : reply
  }

  showInfo(tourId: string | null) {
    this.openedTourId = tourId
  }

  correctDescriptionOfCityTour({ description }: CityTourDescription) {
    return description
  }

  isFavourite(tour: CityTourDescription) {
    return this.#props.list.isFavourite(tour)
  }

  changeFavourite(tour: CityTourDescription, isFavourite: boolean) {
    return this.#props.list.changeFavourite(tour, isFavourite)
  }

  async onTapTour(tour: CityTourDescription) {
    await enterCityTour({ open: page => stack.push(page) }, tour, cityTourRequests.descriptionsOfSubTour)
  }
}
