import { type Reading, textForm } from '../readings'
import { record } from '../record'

/** The server sends these values as texts or as numbers, and a missing one also as "" or "null". */
const textIfAny: Reading<string | null> = (value, object) => {
  const text = textForm(value, object)
  return text === '' || text === 'null' ? null : text
}

/** A city tour's text in one language, for one age category, with what a card shows of the tour. */
export class CityTourDescription extends record({
  tourId: textForm,
  /** The id that the tour's content is stored under. */
  museumId: textForm,
  name: textIfAny,
  description: textIfAny,
  language: textForm,
  agecategoryId: textForm,
  author: textIfAny,
  /** The file name of the tour's photo. */
  path: textIfAny,
  exhibitsAmount: textIfAny,
  estimatedtime: textIfAny,
  rating: textIfAny,
  countOfRatings: textIfAny,
  /** "yes" for a tour with sub-tours. */
  isParent: textIfAny,
  /** How far away a nearby tour starts, as the server words it. */
  distance: textIfAny,
}) {}
