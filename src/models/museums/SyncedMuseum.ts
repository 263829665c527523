import { type Reading, text, textForm } from '../readings'
import { record } from '../record'

/** A new entry is made with some fields only. The others stay null, and SQLite assigns the id. */
const textFormIfSet: Reading<string | null> = textForm

/** A museum or city tour on the device, in one language and for one age category. */
export class SyncedMuseum extends record({
  id: textFormIfSet,
  museumId: textFormIfSet,
  language: textFormIfSet,
  ageCategory: textFormIfSet,
  lastSync: text,
  name: textFormIfSet,
  photosAmount: textFormIfSet,
  audiosAmount: textFormIfSet,
  tourAudiosAmount: textFormIfSet,
  museumLayoutAmount: textFormIfSet,
  isCityTour: text,
}) {}
