import { changeStamps, integer, text, textForm } from '../readings'
import { record } from '../record'

/** The caption of an exhibit's photo in one language. */
export class EPCaptions extends record({
  id: integer,
  exhibitPhotoId: integer,
  language: textForm,
  caption: text,
  museumId: textForm,
  ...changeStamps,
}) {}
