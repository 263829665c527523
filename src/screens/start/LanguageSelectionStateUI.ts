import { LangPicker } from '../../config'
import { type Entry, stack } from '../../navigation/stack'
import { showExitDialog } from '../../shared/dialogs/showExitDialog'
import { options } from '../../storage/options'
import { pages } from '../pages'
import type { LanguageUI } from './LanguagesUI'

export class LanguageSelectionStateUI {
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    entry.onBack = showExitDialog
  }

  /** The first-run guide follows, until the visitor has asked not to see it again. */
  choose(code: LanguageUI) {
    LangPicker.switchLanguage(code)
    // Ignores a second tap after the first has opened the next page.
    if (stack.top !== this.#entry) return
    if (options.isFirstRun) stack.push(pages['/guide']({ fromDrawer: 'no' }))
    else this.#entry.replace(pages['/login']())
  }
}
