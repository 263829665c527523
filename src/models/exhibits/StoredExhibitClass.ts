import { integer, type Reading, real, realTextForm, text, textForm } from '../readings'
import { record } from '../record'

/** Reads `exhibitsId`, or `exhibitId` for the rows that have the exhibit's id under that key. */
const exhibitsId: Reading<string> = (value, object) => {
  const own = textForm(value, object)
  return own === 'null' ? textForm(object.exhibitId, object) : own
}

/** An exhibit of a museum, or a stop of a city tour. */
export class StoredExhibitClass extends record({
  id: integer,
  accuracy: realTextForm,
  code: text,
  name: text,
  language: text,
  age: text,
  latitude: real,
  longitude: real,
  floorId: integer,
  map: text,
  beaconId: integer,
  linkedMuseumId: integer,
  museumId: integer,
  qrCustom: textForm,
  nfc: textForm,
  bearing: integer,
  exhibitsId,
  hasBeenSeen: integer,
  rowindex: integer,
}) {}
