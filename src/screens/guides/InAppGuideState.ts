import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { options } from '../../storage/options'

export interface InAppGuideProps {
  /** "no" on the first start; "yes" when the visitor looks at the guide again. */
  fromDrawer: 'yes' | 'no'
}

export class InAppGuideState {
  /** The first start's guide leads on to the login. */
  readonly isFirstRun: boolean
  readonly #entry: Entry

  constructor(entry: Entry, { fromDrawer }: InAppGuideProps) {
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
