import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { reportFailure } from '../../platform/reportFailure'
import { ToastMsg } from '../../services/ToastMsg'
import { secureStorage } from '../../storage/secureStorage'

export interface LanguageStepProps {
  /** Whose content it is. */
  title: string
  languages: readonly string[]
  /** Prepares the content in the chosen, stored language. False: the visitor has to choose another one. */
  onContinue: (language: string) => Promise<boolean>
}

export class LanguageStepState {
  /** The language whose card is framed. */
  selected: string | null = null
  isBusy = false
  private readonly entry: Entry
  private readonly onContinue: LanguageStepProps['onContinue']

  constructor(entry: Entry, { onContinue }: LanguageStepProps) {
    this.entry = entry
    this.onContinue = onContinue
    makeAutoObservable<this, 'entry' | 'onContinue'>(this, { entry: false, onContinue: false })
  }

  async select(language: string) {
    if (this.isBusy) return
    const { storage } = secureStorage
    // On a low screen the message that a choice is needed lies over the buttons.
    ToastMsg.cancel()
    await storage.write('language', language)
    await storage.write('stepperSelector', 'yes')
    this.selected = language
  }

  async continue() {
    if (this.isBusy) return
    this.isBusy = true
    this.entry.onBack = () => {}
    try {
      await this.leadOn()
    } catch (failure) {
      reportFailure('Going on in a language', failure)
      ToastMsg.show(S.oupsSomethingWentWrong)
    }
    this.entry.onBack = undefined
    this.isBusy = false
  }

  cancel() {
    this.entry.close(false)
  }

  private async leadOn() {
    const { storage } = secureStorage
    const language = await storage.read('language')
    if ((await storage.read('stepperSelector')) !== 'yes' || language === null) {
      ToastMsg.show(S.youmustselectLang)
    } else if (await this.onContinue(language)) {
      this.entry.close(true)
    } else {
      await storage.write('stepperSelector', 'no')
      this.selected = null
      ToastMsg.show(S.noSupportForThisLang)
    }
  }
}
