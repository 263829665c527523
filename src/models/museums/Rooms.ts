import { changeStamps, integer, textForm } from '../readings'
import { record } from '../record'

/** A room of a museum in one language. */
export class Rooms extends record({
  id: integer,
  roomId: textForm,
  museumId: textForm,
  language: textForm,
  ...changeStamps,
  name: textForm,
}) {}
