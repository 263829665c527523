import { text, textForm } from '../readings'
import { record } from '../record'

/** A content language; its name is the language's code. */
export class Language1 extends record({
  id: textForm,
  name: text,
}) {}
