import { makeAutoObservable } from 'mobx'
import { S } from '../../localization/S'
import { type Entry, refusingBack } from '../../navigation/stack'
import { SingleTask } from '../../services/SingleTask'
import { ToastMsg } from '../../services/ToastMsg'
import { tryOrTell } from '../../services/tryOrTell'
import { selection } from '../../storage/selection'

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
  readonly preparation = new SingleTask()
  readonly #entry: Entry
  readonly #onContinue: LanguageStepProps['onContinue']

  constructor(entry: Entry, { onContinue }: LanguageStepProps) {
    this.#entry = entry
    this.#onContinue = onContinue
    makeAutoObservable(this)
  }

  async select(language: string) {
    if (this.preparation.isRunning) return
    // On a low screen the message that a choice is needed lies over the buttons.
    ToastMsg.cancel()
    await tryOrTell('Choosing a language', async () => {
      await selection.set({ language, isLanguagePicked: true })
      this.selected = language
    })
  }

  continue() {
    return this.preparation.run('Going on in a language', () =>
      refusingBack(this.#entry, () => this.leadOn()),
    )
  }

  cancel() {
    this.#entry.close(false)
  }

  private async leadOn() {
    const { language, isLanguagePicked } = selection
    if (!isLanguagePicked || language === null) {
      ToastMsg.show(S.youmustselectLang)
    } else if (await this.#onContinue(language)) {
      this.#entry.close(true)
    } else {
      await selection.set({ isLanguagePicked: false })
      this.selected = null
      ToastMsg.show(S.oupsSomethingWentWrong)
    }
  }
}
