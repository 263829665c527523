import { IsCityTourPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { S } from '../../localization/S'
import { type Entry, refuseBack } from '../../navigation/stack'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { deleteAllCityTourData, deleteAllFileData } from '../../services/content/deleteCityTourData'
import type { MuseumFailure } from '../../services/content/museumChanges'
import {
  downloadMuseumData,
  downloadMuseumDataCheck,
  lastMuseumUpdate,
} from '../../services/content/updateMuseum'
import { HttpRequests } from '../../services/HttpRequests'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { failLoading } from '../../shared/failLoading'
import { selection } from '../../storage/selection'
import { isOnline } from '../../transfer/isOnline'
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
    await selection.set({ tour: null, exhibitId: null })
    const scope = currentScope()
    await SQLiteProvider.db.deleteBeaconExhibit()
    await SQLiteProvider.db.deleteSuggestions()
    // What is on the device has to do; for a museum that never was, that is nothing.
    if (!(await isOnline())) return 'ok'
    const since = await lastMuseumUpdate(scope)
    if (since === null) return downloadMuseumData(null, scope)
    const [outcome, server] = await Promise.all([
      downloadMuseumDataCheck(since, scope),
      HttpRequests.testConnectivity(),
    ])
    if (outcome === 'newData') return this.informAboutNewData(since, scope)
    // A museum's own network may have no way out. That is as good as no connection.
    return outcome === 'error' && server === 'error' ? 'ok' : outcome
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
    if (this.leftCityTour !== null) inBackground('Deleting the city tour', deleteCityTour(this.leftCityTour))
  }
}

async function deleteCityTour(id: number) {
  // A museum's city tours can be stored under its own id: then the tour's content is the museum's.
  if (String(id) === selection.museum) return
  await deleteAllFileData(id)
  await deleteAllCityTourData(id)
}
