import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../../navigation/stack'
import type { CodeSourceProps } from './exhibitCode'

export class CodeInputDialogState {
  text = ''
  isBusy = false
  private readonly lookUp: (text: string) => Promise<void>

  constructor(entry: Entry, { lookUp }: CodeSourceProps) {
    this.lookUp = text => lookUp(text, entry)
    makeAutoObservable<this, 'lookUp'>(this, { lookUp: false })
  }

  type(text: string) {
    this.text = text
  }

  /** The text goes to the lookup as it was typed, and stays in the field for a correction. */
  async submit() {
    if (this.isBusy || this.text === '') return
    this.isBusy = true
    await this.lookUp(this.text)
    this.isBusy = false
  }
}
