import { textForm } from '../readings'
import { record } from '../record'

/** A content language that a museum has. */
export class LanguagesMuseums extends record({
  id: textForm,
  languageId: textForm,
  museumId: textForm,
}) {}
