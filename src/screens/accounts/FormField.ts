import { makeAutoObservable } from 'mobx'

/** A text that the visitor types; it is checked when the form is submitted, not while typing. */
export class FormField {
  text = ''
  /** Empty once a refused text has been mended: its line stays, so that the form doesn't jump. */
  error?: string = undefined
  readonly #findError: (text: string) => string

  /** `findError` answers what is wrong with a text, in the visitor's language, or nothing. */
  constructor(findError: (text: string) => string = () => '') {
    this.#findError = findError
    makeAutoObservable(this)
  }

  /** Checks every field, so that the visitor sees all errors at once. */
  static areValid(fields: readonly FormField[]) {
    return fields.map(field => field.check()).every(Boolean)
  }

  private check() {
    const error = this.#findError(this.text)
    if (error !== '' || this.error !== undefined) this.error = error
    return error === ''
  }
}
