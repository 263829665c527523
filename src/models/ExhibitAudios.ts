import { integer, text, textForm } from './readings'
import { record } from './record'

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
  createdAt: textForm,
  updatedAt: textForm,
  deletedAt: textForm,
  hasBeenSaved: textForm,
}) {}
