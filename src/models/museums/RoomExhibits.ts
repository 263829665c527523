import { changeStamps, integer, textForm } from '../readings'
import { record } from '../record'

/** An exhibit that stands in a room. */
export class RoomExhibits extends record({
  id: integer,
  roomId: textForm,
  language: textForm,
  ...changeStamps,
  exhibitId: textForm,
}) {}
