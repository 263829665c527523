import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { options } from '../../storage/options'

export class InAppGuideState {
  /** The first start's guide leads on to the login; the drawer's is for looking again. */
  readonly isFirstRun: boolean
  readonly #entry: Entry

  constructor(entry: Entry, { fromDrawer }: { fromDrawer: 'yes' | 'no' }) {
    this.#entry = entry
    this.isFirstRun = fromDrawer === 'no'
    if (this.isFirstRun) entry.onBack = () => this.goBack()
  }

  initState() {
    if (this.isFirstRun) inBackground('Noting that the guide was seen', options.set({ isFirstRun: false }))
  }

  /** Back to the language page, from which the guide opens again. */
  goBack() {
    inBackground('Noting that the guide is to be shown again', options.set({ isFirstRun: true }))
    this.#entry.close()
  }
}
