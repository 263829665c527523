import { text, textForm } from '../readings'
import { record } from '../record'

/** A favourite tour or city tour. */
export class FavoritesTours extends record({
  id: textForm,
  name: text,
  museumId: textForm,
  tourName: text,
  tourId: textForm,
  path: text,
  exhibitsAmount: text,
  estimatedtime: text,
  author: text,
  description: text,
  rating: text,
}) {}
