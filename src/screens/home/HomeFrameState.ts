/*
 * Makes the exit dialog the answer to going back from a home.
 */
import type { Entry } from '../../navigation/stack'
import { showExitDialog } from '../../shared/dialogs/showExitDialog'

export interface HomeOptions {
  isCityTours: boolean
}

export class HomeFrameState {
  constructor(entry: Entry) {
    entry.onBack = showExitDialog
  }
}
