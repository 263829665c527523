import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../../navigation/stack'
import type { CodeSourceProps } from './exhibitCode'

export class CodeInputDialogState {
  text = ''
  isBusy = false
  readonly #lookUp: (text: string) => Promise<void>

  constructor(entry: Entry, { lookUp }: CodeSourceProps) {
    this.#lookUp = text => lookUp(text, entry)
    makeAutoObservable(this)
  }

  type(text: string) {
    this.text = text
  }

  /** The text stays in the field for a correction. */
  async submit() {
    const code = this.text.trim()
    if (this.isBusy || code === '') return
    this.isBusy = true
    await this.#lookUp(code)
    this.isBusy = false
  }
}
