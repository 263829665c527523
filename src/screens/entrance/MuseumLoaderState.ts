import { IsCityTourPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { S } from '../../localization/S'
import { type Entry, refuseBack } from '../../navigation/stack'
import { inBackground, reportFailure, takeEachStep } from '../../platform/reportFailure'
import { deleteAllCityTourData } from '../../services/content/deleteCityTourData'
import type { MuseumFailure } from '../../services/content/museumChanges'
import {
  downloadMuseumData,
  downloadMuseumDataCheck,
  lastMuseumUpdate,
} from '../../services/content/updateMuseum'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { failLoading } from '../../shared/failLoading'
import { selection } from '../../storage/selection'
import { isOnline } from '../../transfer/isOnline'
import { closeCurrentWalk } from '../free_tour/currentWalk'
import { pages } from '../pages'

export interface MuseumLoaderProps {
  /** The city tour that the visitor has left for the museum, by the id that its content is stored under. */
  leftCityTour: number | null
}

type Outcome = 'ok' | MuseumFailure

/** Brings the open museum up to date, and shows it. */
export class MuseumLoaderState {
  private readonly entry: Entry
  private readonly leftCityTour: number | null

  constructor(entry: Entry, { leftCityTour }: MuseumLoaderProps) {
    this.entry = entry
    this.leftCityTour = leftCityTour
    entry.onBack = refuseBack
  }

  async initState() {
    IsCityTourPicker.switchCityTour('false')
    const outcome = await this.navigateToMuseum().catch((failure): Outcome => {
      reportFailure('Preparing a museum', failure)
      return 'error'
    })
    if (outcome === 'ok') this.openMuseum()
    else {
      const message = outcome === 'museumPrivate' ? S.museumNotAvailable : S.failedtoloadMuseumData
      await failLoading(message, pages['/dwidget']())
    }
  }

  private async navigateToMuseum(): Promise<Outcome> {
    const { db } = SQLiteProvider
    await takeEachStep('Forgetting the last visit', [
      () => selection.set({ tour: null, exhibitId: null }),
      closeCurrentWalk,
      db.deleteBeaconExhibit,
      db.deleteSuggestions,
    ])
    const scope = currentScope()
    // Offline, the stored content is used as it is.
    if (!(await isOnline())) return 'ok'
    const since = await lastMuseumUpdate(scope)
    if (since === null) return downloadMuseumData(null, scope)
    const outcome = await downloadMuseumDataCheck(since, scope).catch(failure =>
      reportFailure('Checking a museum for changes', failure),
    )
    if (outcome === 'newData') return this.informAboutNewData(since, scope)
    // A check that fails is as good as no connection: the museum is on the device.
    return outcome === 'museumPrivate' ? outcome : 'ok'
  }

  /** The visitor decides whether the changes are fetched now. */
  private async informAboutNewData(since: string, scope: Scope): Promise<Outcome> {
    let outcome: Outcome = 'ok'
    await ask({
      title: () => S.questionDownload,
      mustAnswer: true,
      onYes: async () => {
        outcome = await downloadMuseumData(since, scope)
      },
    })
    return outcome
  }

  private openMuseum() {
    this.entry.replace(pages['/bottomNav']({ tabIndex: 0 }))
    const { leftCityTour } = this
    // A museum's city tours can be stored under its own id: then the tour's content is the museum's.
    if (leftCityTour === null || String(leftCityTour) === selection.museum) return
    inBackground('Deleting the city tour', deleteAllCityTourData(leftCityTour))
  }
}
