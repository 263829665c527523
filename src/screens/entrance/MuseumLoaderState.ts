import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { S } from '../../localization/S'
import { reportFailure, takeEachStep } from '../../platform/reportFailure'
import type { MuseumFailure } from '../../services/content/museumChanges'
import {
  downloadMuseumData,
  downloadMuseumDataCheck,
  lastMuseumUpdate,
} from '../../services/content/updateMuseum'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { selection } from '../../storage/selection'
import { isOnline } from '../../transfer/isOnline'
import { wasServerJustSilent } from '../../transfer/request'
import { pages } from '../pages'
import { closeCurrentWalk } from '../walk/map/currentWalk'
import { type Loaded, LoaderState } from './LoaderState'

type Outcome = 'ok' | MuseumFailure

/** Brings the open museum up to date, and shows it. */
export class MuseumLoaderState extends LoaderState {
  protected override readonly isCityTour = false

  protected override async load(): Promise<Loaded> {
    const outcome = await this.navigateToMuseum()
    if (outcome === 'museumPrivate') return { failure: S.museumNotAvailable }
    if (outcome === 'error') return { failure: S.failedtoloadMuseumData }
    return { page: pages['/bottomNav']() }
  }

  private async navigateToMuseum(): Promise<Outcome> {
    await takeEachStep('Forgetting the last visit', [
      () => selection.set({ tour: null, exhibitId: null }),
      closeCurrentWalk,
      SQLiteProvider.db.deleteBeaconExhibit,
    ])
    const scope = currentScope()
    const since = await lastMuseumUpdate(scope)
    if (since === null) return downloadMuseumData(null, scope)
    // The museum is on the device: it opens offline too, and a silent server is not waited for twice.
    if (!(await isOnline()) || wasServerJustSilent()) return 'ok'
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
}
