import type { Place } from '../../../geometry/position'

/** What the loader knows of the city tour that it opens. Whatever the server has not named is null. */
export interface CityTourProps {
  tourId: string
  /** The id that the tour's content is stored under. */
  museumId: string
  /** The name and the description (HTML) in the chosen language and age category. */
  name: string
  description: string | null
  /** The file name of the tour's picture. */
  path: string | null
  exhibitsAmount: string | null
  estimatedtime: string | null
  /** The average of all ratings; 0 without any. */
  rating: number
  countOfRatings: number
  /** HTML. */
  contributors: string | null
  /** Where the loader found the visitor. */
  position: Place | null
}
