import type { Area, Geocoder } from '../platform'

/** Latitude, longitude and address of the sample museums. The sample city tours pass close by. */
const places = [
  [40.63532, 22.93068, 'Provlita Teloneiou 2, 546 27 Thessaloniki, Greece'],
  [40.64135, 22.95348, 'Odos Lychnon 9, 546 34 Thessaloniki, Greece'],
  [37.97772, 23.72118, 'Odos Skinis 22, 105 53 Athens, Greece'],
  [35.51692, 24.02166, 'Parodos Yfantron 3, 731 32 Chania, Greece'],
  [53.86742, 10.68436, 'Stundengang 12, 23552 Lübeck, Germany'],
  [53.54388, 9.99604, 'Taustieg 14, 20457 Hamburg, Germany'],
  [43.29874, 5.36671, '18 montée des Mirages, 13002 Marseille, France'],
  [45.76018, 4.82752, '6 quai des Bateliers, 69005 Lyon, France'],
  [44.41132, 8.92804, 'Salita del Grecale 5, 16126 Genoa, Italy'],
  [44.40688, 8.93421, 'Vico della Quinta 2, 16121 Genoa, Italy'],
  [43.76712, 11.24655, 'Via dei Macinatori 31, 50125 Florence, Italy'],
] as const

type SamplePlace = (typeof places)[number]

/** In degrees: about two kilometres, and about twenty. */
const reach = { address: 0.02, town: 0.2 }

/** The stand-in phone's geocoder: it answers the nearest sample address, if one is within reach. */
export const sampleAddresses: Geocoder = {
  addressAt: async (latitude, longitude) => nearest(latitude, longitude, reach.address)?.[2] ?? null,
  areaAt: async (latitude, longitude) => areaOf(nearest(latitude, longitude, reach.town)),
  search: async text =>
    areaOf(places.find(([, , address]) => address.toLowerCase().includes(text.toLowerCase()))),
}

function nearest(latitude: number, longitude: number, within: number): SamplePlace | undefined {
  const away = ([north, east]: SamplePlace) => Math.hypot(north - latitude, east - longitude)
  return places.filter(place => away(place) <= within).sort((a, b) => away(a) - away(b))[0]
}

function areaOf(place?: SamplePlace): Area | null {
  if (!place) return null
  const [latitude, longitude, address] = place
  // The town and the country are what follows the street and the postal code.
  return { name: address.replace(/^.*, [\d ]+/, ''), latitude, longitude }
}
