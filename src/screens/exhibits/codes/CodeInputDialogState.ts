/*
 * Keeps the typed code and runs its lookup as a single task, whose running state the dialog's
 * button shows.
 */
import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../../navigation/stack'
import { SingleTask } from '../../../services/SingleTask'
import type { CodeSourceProps } from './exhibitCode'

export class CodeInputDialogState {
  text = ''
  readonly search = new SingleTask()
  readonly #lookUp: (text: string) => Promise<void>

  constructor(entry: Entry, { lookUp }: CodeSourceProps) {
    // Binds the dialog's own entry, so the lookup knows where the visitor waits.
    this.#lookUp = text => lookUp(text, entry)
    makeAutoObservable(this)
  }

  type(text: string) {
    this.text = text
  }

  /** The text stays in the field for a correction. */
  async submit() {
    const code = this.text.trim()
    // Input of spaces alone trims to nothing and starts no lookup.
    if (code !== '') await this.search.run('Looking up a code', () => this.#lookUp(code))
  }
}
