import { changeStamps, text, textForm } from '../readings'
import { record } from '../record'

/** The audio file of a tour's text. */
export class TourAudio extends record({
  id: textForm,
  name: text,
  type: text,
  path: text,
  tourDescriptionId: textForm,
  tourId: textForm,
  language: text,
  ...changeStamps,
  hasBeenSaved: textForm,
}) {}
