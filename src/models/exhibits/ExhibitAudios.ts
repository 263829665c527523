import { changeStamps, integer, text, textForm } from '../readings'
import { record } from '../record'

/** The audio file of an exhibit's text. */
export class ExhibitAudios extends record({
  id: integer,
  name: text,
  language: textForm,
  type: text,
  exhibitDescriptionId: textForm,
  path: text,
  exhibitId: textForm,
  museumId: textForm,
  ...changeStamps,
  hasBeenSaved: textForm,
}) {}
