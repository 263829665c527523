import { text, textForm } from '../readings'
import { record } from '../record'

/** An exhibit's place in a tour. */
export class TourExhibits extends record({
  id: textForm,
  toursId: textForm,
  exhibitsId: textForm,
  language: text,
  rowindex: textForm,
}) {}
