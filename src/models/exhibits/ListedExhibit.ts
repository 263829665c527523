import { integer, realTextForm, text, textForm } from '../readings'
import { record } from '../record'

/** What a list shows of an exhibit. Its long text is left out: a museum may have thousands of exhibits. */
export class ListedExhibit extends record({
  exhibitId: textForm,
  name: text,
  /** The file name of its first photo. */
  photo: text,
  accuracy: realTextForm,
  latitude: realTextForm,
  longitude: realTextForm,
  floorId: integer,
  /** The id of its floor plan, or "external" outdoors. */
  map: text,
}) {}
