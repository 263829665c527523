import { changeStamps, integer, realTextForm, text, textForm } from '../readings'
import { record } from '../record'

/** An exhibit's text in one language, for one age category. */
export class ExhibitDescription extends record({
  id: textForm,
  name: text,
  description: text,
  language: text,
  exhibitId: textForm,
  toursId: textForm,
  museumId: textForm,
  visitorAgeCategoriesId: textForm,
  accuracy: realTextForm,
  latitude: realTextForm,
  longitude: realTextForm,
  floorId: integer,
  map: text,
  code: text,
  ...changeStamps,
}) {}
