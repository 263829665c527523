import { changeStamps, text, textForm } from '../readings'
import { record } from '../record'

/** A tour's text in one language, for one age category. */
export class TourDescription extends record({
  id: textForm,
  name: text,
  description: text,
  language: text,
  tourId: textForm,
  museumId: textForm,
  agecategoryId: textForm,
  ...changeStamps,
}) {}
