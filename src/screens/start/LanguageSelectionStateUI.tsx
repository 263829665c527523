import { LangPicker } from '../../config'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { askToExit } from '../../shared/dialogs/askToExit'
import { secureStorage } from '../../storage/secureStorage'
import { InAppGuide, LoginScreen } from '../pages'
import type { LanguageUI } from './LanguagesUI'

export class LanguageSelectionStateUI {
  private readonly entry: Entry

  constructor(entry: Entry) {
    this.entry = entry
    entry.onBack = () => this.showExitDialog()
  }

  /** The first-run guide follows, until the visitor has asked not to see it again. */
  async choose(code: LanguageUI) {
    LangPicker.switchLanguage(code)
    const firstTimeApp = await secureStorage.storage.read('firstTimeApp')
    // A second tap has led on already.
    if (stack.top !== this.entry) return
    if ((firstTimeApp ?? 'yes') === 'yes') stack.push(<InAppGuide fromDrawer="no" />)
    else this.entry.replace(<LoginScreen />)
  }

  showExitDialog() {
    inBackground('Leaving the app', askToExit({ endsProcess: true }))
  }
}
