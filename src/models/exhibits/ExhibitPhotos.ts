import { changeStamps, integer, text, textForm } from '../readings'
import { record } from '../record'

/** One photo of an exhibit. */
export class ExhibitPhotos extends record({
  id: integer,
  name: text,
  type: text,
  path: text,
  exhibitId: textForm,
  museumId: textForm,
  ...changeStamps,
  hasBeenSaved: textForm,
  rowindex: textForm,
}) {}
