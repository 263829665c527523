import { text, textForm } from './readings'
import { record } from './record'

/** The audio file of a tour's text. */
export class TourAudio extends record({
  id: textForm,
  name: text,
  type: text,
  path: text,
  tourDescriptionId: textForm,
  tourId: textForm,
  language: text,
  createdAt: textForm,
  updatedAt: textForm,
  deletedAt: textForm,
  hasBeenSaved: textForm,
}) {}
