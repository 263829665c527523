import { text, textForm } from '../readings'
import { record } from '../record'

/** The name of an age category in one language. The table numbers its rows itself. */
export class AgeCategory extends record({
  agecategoryId: textForm,
  language: text,
  name: text,
}) {}
