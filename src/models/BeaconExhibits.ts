import { text, textForm } from './readings'
import { record } from './record'

/** An exhibit that beacons near the visitor have announced. */
export class BeaconExhibits extends record({
  id: textForm,
  name: text,
  description: text,
  language: text,
  exhibitId: textForm,
  museumId: textForm,
}) {}
