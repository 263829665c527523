import { changeStamps, realTextForm, textForm } from '../readings'
import { record } from '../record'

/** A tour of a museum, or a city tour. */
export class Tours extends record({
  id: textForm,
  museumId: textForm,
  code: textForm,
  rating: realTextForm,
  countOfRatings: textForm,
  ...changeStamps,
  tourExhibits: textForm,
  estimatedtime: textForm,
}) {}
