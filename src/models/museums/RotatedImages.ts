import { realTextForm, text, textForm } from '../readings'
import { record } from '../record'

/** A floor plan: a picture laid on the map by the places of its four corners, top left to bottom left. */
export class RotatedImages extends record({
  id: textForm,
  name: text,
  zoom: realTextForm,
  bearing: realTextForm,
  type: text,
  TLlat: realTextForm,
  TLlon: realTextForm,
  TRlat: realTextForm,
  TRlon: realTextForm,
  BRlat: realTextForm,
  BRlon: realTextForm,
  BLlat: realTextForm,
  BLlon: realTextForm,
  description: text,
  path: text,
  floor: textForm,
  museumId: textForm,
  hasBeenSaved: textForm,
}) {}
