import { S } from '../../localization/S'
import type { CityTourDescription } from '../../models/tours/CityTourDescription'
import { downloadCityTourData } from '../../services/content/downloadCityTourData'
import { locateVisitor } from '../../services/locateVisitor'
import { pages } from '../pages'
import { type Loaded, LoaderState } from './LoaderState'

export interface CityTourLoaderProps {
  /** In the language and for the age category that the tour is entered in. */
  tour: CityTourDescription
}

/** The tour's page follows the visitor by itself, so a slow first fix must not hold it up. */
const positionLimitMs = 3_000

/** Downloads the open city tour, and shows it. */
export class CityTourLoaderState extends LoaderState<CityTourLoaderProps> {
  protected override readonly isCityTour = true

  protected override async load(): Promise<Loaded> {
    const position = locateVisitor(positionLimitMs)
    const outcome = await downloadCityTourData()
    if (outcome === 'noData') return { failure: S.nodataCityTour }
    if (outcome === 'error') return { failure: S.failedtoloadTour }
    const { tour } = this.props
    const name = tour.name ?? ''
    return { page: pages['/cityTour']({ ...tour, name, ...outcome, position: await position }) }
  }
}
