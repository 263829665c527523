import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { askToExit } from '../../shared/dialogs/askToExit'

export interface HomeOptions {
  isCityTours: boolean
}

export class HomeFrameState {
  private readonly isCityTours: boolean

  constructor(entry: Entry, { isCityTours }: HomeOptions) {
    this.isCityTours = isCityTours
    entry.onBack = () => this.showExitDialog()
  }

  showExitDialog() {
    inBackground('Leaving the app', askToExit({ endsProcess: this.isCityTours }))
  }
}
