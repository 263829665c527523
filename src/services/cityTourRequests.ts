import { LangPicker } from '../config'
import type { Place } from '../geometry/position'
import { realText } from '../models/realText'
import { CityTourDescription } from '../models/tours/CityTourDescription'
import { reportFailure } from '../platform/reportFailure'
import { options } from '../storage/options'
import { session } from '../storage/session'
import { isOnline } from '../transfer/isOnline'
import { isObject, request, segments } from '../transfer/request'
import type { Reply } from './HttpRequests'

/** "offline": there is no connection, or the server can't be reached over it. */
export type CityTourReply<Content> = Reply<Content, 'offline'>

/** The content server's catalogue of city tours. None of it is stored, and no request rejects. */
export const cityTourRequests = {
  countries: () => get('tour/getAllCityToursCountries', reply => names(reply, 'country')),

  cities: (country: string) =>
    get(`tour/getAllCitiesOfToursByCountry/${segments(country)}`, reply => names(reply, 'city')),

  /** The descriptions of the tours near a place, the nearest tour's first. The server takes 0, 0 for no place. */
  nearby(place: Place | null) {
    const coordinates = segments(realText(place?.latitude ?? 0), realText(place?.longitude ?? 0))
    return getLarge(`tour/getAllToursByUserLoacation/${coordinates}`, reply =>
      objects(reply)
        .sort((a, b) => distanceOf(a.TourDistance) - distanceOf(b.TourDistance))
        .flatMap(tour =>
          descriptions(tour.TourDescriptions ?? [], { distance: tour.TourDistanceDescription }),
        ),
    )
  },

  /** The exhibits around a place, each as the reply to its code would be. */
  nearbyExhibits({ latitude, longitude }: Place) {
    const content = segments(LangPicker.currentLanguage, options.ageCategory)
    const coordinates = segments(realText(latitude), realText(longitude))
    return getLarge(`exhibit/getAllExhibitsByUserLoacation/${content}/${coordinates}`, objects)
  },

  forPrivateUsage: () =>
    getLarge(`tour/getAllPrivateToursOfCityTours/${segments(session.clientId)}`, reply =>
      descriptions(isObject(reply) ? reply.TourDescriptions : null),
    ),

  /** Without a city, those of the whole country. */
  ofCity: (country: string, city: string | null) =>
    getLarge(
      `tourDescriptions/getAllTourDescriptionsOfCityToursByCityAndCountry/${segments(city ?? 'all', country)}`,
      descriptions,
    ),

  /** One description of each sub-tour. The server names the sub-tour by `id`, and its author is the parent's. */
  subTours({ museumId, tourId, language, author }: CityTourDescription) {
    const access = session.isPublic ? 'Public' : 'Private'
    const parameters = segments(museumId, tourId, language, options.ageCategory, access)
    return get(`tour/getAllChildToursByParentIdForMobile/${parameters}`, reply =>
      objects(reply).map(tour => CityTourDescription.fromJson({ ...tour, tourId: tour.id, author })),
    )
  },

  /** All descriptions of a public tour; none when it is no longer available. */
  descriptions: (tourId: string) => get(`tourDescriptions/getAllByTourId/${segments(tourId)}`, descriptions),

  descriptionsOfSubTour: (tourId: string) =>
    get(`tourDescriptions/getAllByTourIdForPublicAndPrivate/${segments(tourId)}`, descriptions),
}

async function get<Content>(
  path: string,
  read: (reply: unknown) => Content,
  isLarge = false,
): Promise<CityTourReply<Content>> {
  let failed: 'offline' | 'error' = 'offline'
  try {
    if (!(await isOnline())) return 'offline'
    const reply = await request(path, { withToken: true, isLarge })
    failed = 'error'
    return reply.ok ? read(await reply.json()) : 'error'
  } catch (failure) {
    // The path is not logged: it can hold the visitor's position or a client id.
    reportFailure('Asking for city tours', failure)
    return failed
  }
}

/** For the lists that hold the texts of many tours or exhibits. */
const getLarge = <Content>(path: string, read: (reply: unknown) => Content) => get(path, read, true)

function objects(list: unknown) {
  if (!Array.isArray(list)) throw new TypeError('The reply is no list')
  return list.filter(isObject)
}

const descriptions = (list: unknown, ofTour: object = {}) =>
  objects(list).map(description => CityTourDescription.fromJson({ ...description, ...ofTour }))

/** Each name once, with a capital first letter, in the order of the alphabet. */
function names(list: unknown, key: string): string[] {
  const all = objects(list).map(object => (typeof object[key] === 'string' ? object[key] : ''))
  const capitalised = all.filter(Boolean).map(name => name[0].toUpperCase() + name.slice(1))
  return [...new Set(capitalised)].sort((a, b) => a.localeCompare(b))
}

/** A tour whose distance can't be read goes last. */
function distanceOf(value: unknown) {
  const distance = Number.parseFloat(String(value))
  return Number.isNaN(distance) ? Number.MAX_VALUE : distance
}
