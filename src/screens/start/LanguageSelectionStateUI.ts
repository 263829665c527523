import { LangPicker } from '../../config'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { askToExit } from '../../shared/askToExit'
import type { LanguageUI } from './LanguagesUI'

export class LanguageSelectionStateUI {
  constructor(entry: Entry) {
    entry.onBack = () => this.showExitDialog()
  }

  choose(code: LanguageUI) {
    LangPicker.switchLanguage(code)
  }

  showExitDialog() {
    inBackground('Leaving the app', askToExit({ endsProcess: true }))
  }
}
