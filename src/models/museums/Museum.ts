import { realTextForm, text, textForm } from '../readings'
import { record } from '../record'

/** A museum of the catalogue. */
export class Museum extends record({
  id: textForm,
  name: text,
  address: text,
  phone: text,
  mobile: text,
  email: text,
  city: text,
  latitude: realTextForm,
  longitude: realTextForm,
  floor: textForm,
  country: text,
  zipCode: text,
  author: textForm,
  rating: realTextForm,
  countOfRatings: textForm,
  ticketPrice: text,
  timetable: text,
}) {}
