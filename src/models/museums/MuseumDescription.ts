import { changeStamps, text, textForm } from '../readings'
import { record } from '../record'

/** A museum's name and description in one language. */
export class MuseumDescription extends record({
  id: textForm,
  name: text,
  description: text,
  language: text,
  museumId: textForm,
  ...changeStamps,
}) {}
