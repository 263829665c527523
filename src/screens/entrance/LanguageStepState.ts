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
  readonly preparation = new SingleTask()
  readonly #entry: Entry
  readonly #onContinue: LanguageStepProps['onContinue']

  constructor(entry: Entry, { onContinue }: LanguageStepProps) {
    this.#entry = entry
    this.#onContinue = onContinue
    makeAutoObservable(this)
  }

  /** The language whose card is framed. */
  get selected() {
    return selection.isLanguagePicked ? selection.language : null
  }

  async select(language: string) {
    if (this.preparation.isRunning) return
    // On a low screen the message that a choice is needed lies over the buttons.
    ToastMsg.cancel()
    await tryOrTell('Choosing a language', () => selection.set({ language, isLanguagePicked: true }))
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
    const { selected } = this
    if (selected === null) {
      ToastMsg.show(S.youmustselectLang)
    } else if (await this.#onContinue(selected)) {
      this.#entry.close(true)
    } else {
      await selection.set({ isLanguagePicked: false })
      ToastMsg.show(S.oupsSomethingWentWrong)
    }
  }
}
