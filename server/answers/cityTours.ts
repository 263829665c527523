import { calculateDistance } from '../../src/geometry/distance.ts'
import type { SampleCityTour } from '../content/types.ts'
import type { Request } from './context.ts'

/** A tour is near when it starts within so many metres. */
const nearbyMetres = 50_000

export const cityTourCountries = (c: Request) => c.json(publicTours(c).map(({ country }) => ({ country })))

export const cityTourCities = (c: Request) => c.json(toursOfCountry(c).map(({ city }) => ({ city })))

export function nearbyCityTours(c: Request) {
  const [latitude, longitude] = [c.req.param('latitude'), c.req.param('longitude')].map(Number)
  return c.json(
    publicTours(c).flatMap(tour => {
      const metres = calculateDistance({ latitude, longitude }, tour)
      if (!(metres <= nearbyMetres)) return []
      return {
        TourDescriptions: descriptions(c, tour),
        TourDistanceDescription: metres < 1000 ? `${metres.toFixed(0)}m` : `${(metres / 1000).toFixed(1)}km`,
        TourDistance: metres / 1000,
        TourLatitude: tour.latitude,
        TourLongitude: tour.longitude,
      }
    }),
  )
}

export function privateCityTours(c: Request) {
  const tours = allTours(c).filter(({ isPrivate }) => isPrivate)
  return c.json({ TourDescriptions: tours.flatMap(tour => descriptions(c, tour)) })
}

/** "all" in the place of the city asks for the whole country. */
export function cityToursOfCity(c: Request) {
  const city = c.req.param('city')!
  const tours = toursOfCountry(c).filter(tour => city === 'all' || isSameName(tour.city, city))
  return c.json(tours.flatMap(tour => descriptions(c, tour)))
}

/** Each sub-tour once, under its own id, with its text for the age category or else for another one. */
export function subTours(c: Request) {
  const parent = openTours(c).find(({ id }) => id === Number(c.req.param('tour')))
  if (!parent) return c.json([])
  return c.json(
    parent.subTours.flatMap(({ id }) => {
      const texts = descriptions(c, parent, id).filter(({ language }) => language === c.req.param('language'))
      const text = texts.find(({ agecategoryId }) => agecategoryId === Number(c.req.param('age'))) ?? texts[0]
      if (!text) return []
      const { tourId, ...subTour } = text
      return { ...subTour, id: tourId }
    }),
  )
}

export const publicTourDescriptions = (c: Request) => descriptionsOfOne(c, publicTours(c))
export const openTourDescriptions = (c: Request) => descriptionsOfOne(c, openTours(c))

function descriptionsOfOne(c: Request, among: SampleCityTour[]) {
  const id = Number(c.req.param('tour'))
  const owner = among.find(tour => [tour, ...tour.subTours].some(tour => tour.id === id))
  return c.json(owner ? descriptions(c, owner, id) : [])
}

/** The texts of a city tour or of one of its sub-tours, each with what a card shows of the tour. */
function descriptions(c: Request, owner: SampleCityTour, tourId = owner.id) {
  const { content, tourRatings } = c.var.state
  const tour = content.row('Tours', tourId)!.values
  const stops = content.all('TourExhibits').filter(row => !row.deletedAt && row.values.toursId === tourId)
  return content
    .all('TDescriptions')
    .filter(row => !row.deletedAt && row.values.tourId === tourId)
    .map(({ values: { id, name, description, language, museumId, agecategoryId } }) => ({
      id,
      name,
      description,
      language,
      tourId,
      museumId,
      agecategoryId,
      author: owner.author,
      path: `${owner.photo}.jpg`,
      estimatedtime: tour.estimatedtime,
      exhibitsAmount: stops.filter(({ values }) => values.language === language).length,
      isParent: tourId === owner.id && owner.subTours.length > 0 ? 'yes' : 'no',
      ...tourRatings.summary(tour),
    }))
}

const allTours = (c: Request) => c.var.state.content.library.cityTours
const publicTours = (c: Request) => allTours(c).filter(({ isPrivate }) => !isPrivate)
/** The tours that the account may enter. */
const openTours = (c: Request) => (c.var.account.mobileAccess === 'Private' ? allTours(c) : publicTours(c))

const toursOfCountry = (c: Request) =>
  publicTours(c).filter(({ country }) => isSameName(country, c.req.param('country')!))

/** The app sends names with a capital first letter, however they are spelled here. */
const isSameName = (a: string, b: string) => a.toLowerCase() === b.toLowerCase()
