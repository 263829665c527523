import { textForm } from '../readings'
import { record } from '../record'

/** An age category that a museum has content for. */
export class AgesMuseums extends record({
  id: textForm,
  museumId: textForm,
  ageCategoryId: textForm,
}) {}
