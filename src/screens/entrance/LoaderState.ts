import type { ReactNode } from 'react'
import { IsCityTourPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { type Entry, refuseBack, stack } from '../../navigation/stack'
import { reportFailure, takeEachStep } from '../../platform/reportFailure'
import { ToastMsg } from '../../services/ToastMsg'
import { clearSelection } from '../../storage/selection'
import { pages } from '../pages'

/** The page that takes the loader's place, or the message that says why there is none. */
export type Loaded = { page: ReactNode } | { failure: string }

/**
 * What the loading pages of museums and city tours have in common. They can't be left by the back key. After a failure
 * the visitor learns why, and stands in the home with nothing open.
 */
export abstract class LoaderState<Props = object> {
  protected abstract readonly isCityTour: boolean
  protected readonly props: Props
  readonly #entry: Entry

  constructor(entry: Entry, props: Props) {
    this.#entry = entry
    this.props = props
    entry.onBack = refuseBack
  }

  protected abstract load(): Promise<Loaded>

  async initState() {
    const { isCityTour } = this
    IsCityTourPicker.switchCityTour(isCityTour)
    await takeEachStep('Deleting the suggestions of the last visit', [SQLiteProvider.db.deleteSuggestions])
    const loaded = await this.load().catch((failure): Loaded => {
      reportFailure('Preparing a visit', failure)
      return { failure: isCityTour ? S.failedtoloadTour : S.failedtoloadMuseumData }
    })
    if ('page' in loaded) {
      this.#entry.replace(loaded.page)
      return
    }
    await takeEachStep('Forgetting what was to be opened', [clearSelection])
    ToastMsg.show(loaded.failure)
    stack.reset(pages[isCityTour ? '/dwidget2' : '/dwidget']())
  }
}
