import { changeStamps, integer, text, textForm } from '../readings'
import { record } from '../record'

/** One photo of a museum. */
export class MuseumPhotos extends record({
  id: integer,
  name: text,
  type: text,
  path: text,
  museumId: textForm,
  ...changeStamps,
  hasBeenSaved: textForm,
}) {}
