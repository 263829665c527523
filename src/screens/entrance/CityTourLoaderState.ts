import { IsCityTourPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import type { CityTourDescription } from '../../models/CityTourDescription'
import { type Entry, refuseBack } from '../../navigation/stack'
import { reportFailure, takeEachStep } from '../../platform/reportFailure'
import { downloadCityTourData } from '../../services/content/downloadCityTourData'
import { locateVisitor } from '../../services/locateVisitor'
import { failLoading } from '../../shared/failLoading'
import { pages } from '../pages'

export interface CityTourLoaderProps {
  /** In the language and for the age category that the tour is entered in. */
  tour: CityTourDescription
}

/** The tour finds the visitor by itself later, so a slow first fix must not hold it up. */
const positionLimitMs = 3_000

/** Downloads the open city tour, and shows it. */
export class CityTourLoaderState {
  private readonly entry: Entry
  private readonly tour: CityTourDescription

  constructor(entry: Entry, { tour }: CityTourLoaderProps) {
    this.entry = entry
    this.tour = tour
    entry.onBack = refuseBack
  }

  async initState() {
    IsCityTourPicker.switchCityTour('true')
    await this.navigateToCityTour()
  }

  private async navigateToCityTour() {
    const position = locateVisitor(positionLimitMs)
    await takeEachStep('Forgetting the last visit', [SQLiteProvider.db.deleteSuggestions])
    const outcome = await downloadCityTourData().catch(failure => {
      reportFailure('Preparing a city tour', failure)
      return 'error' as const
    })
    if (typeof outcome === 'string') {
      return failLoading(outcome === 'noData' ? S.nodataCityTour : S.failedtoloadTour, pages['/dwidget2']())
    }
    const { tourId, museumId, name, description, path, exhibitsAmount, estimatedtime } = this.tour
    const tour = { tourId, museumId, name: name ?? '', description, path, exhibitsAmount, estimatedtime }
    this.entry.replace(pages['/cityTour']({ ...tour, ...outcome, position: await position }))
  }
}
