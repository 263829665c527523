import { SQLiteProvider } from '../local_database/SQLiteProvider'
import { CityTourDescription } from '../models/tours/CityTourDescription'
import type { FavoritesTours } from '../models/tours/FavoritesTours'
import { inBackground, reportFailure } from '../platform/reportFailure'
import { deleteMediaFiles } from '../transfer/deleteMediaFiles'
import { downloads } from '../transfer/downloads'
import { isSaved } from '../transfer/mediaFiles'
import { pictureDownload } from '../transfer/pictures'
import { requireConnection } from './requireConnection'

/** What is kept of a favourite city tour. */
type Favourite = Omit<FavoritesTours, 'id' | 'name' | 'toJson'>

/** A city tour as a list or its own page knows it. */
type KnownTour = Omit<Favourite, 'tourName' | 'rating'> & { name: string | null } & Rated
type Rated = Record<'rating' | 'countOfRatings', string | number | null>

/** Makes a city tour a favourite, with this description of it, or takes it off the favourites. */
export function setFavouriteCityTour(tour: KnownTour, isFavourite: boolean): Promise<void> {
  if (!isFavourite) return deleteFavoriteCityTour(tour)
  return createFavoriteCityTour({ ...tour, tourName: tour.name, rating: storedRating(tour) })
}

/** Ends when the row is stored. The photo follows in the background, as soon as there is a connection. */
export async function createFavoriteCityTour(tour: Favourite) {
  await SQLiteProvider.db.createFavCityTour(
    tour.tourId,
    tour.museumId,
    tour.tourName ?? '',
    tour.path,
    tour.exhibitsAmount,
    tour.estimatedtime,
    tour.author,
    tour.description,
    tour.rating,
  )
  const { path } = tour
  if (!path || (await isSaved(path))) return
  inBackground("Fetching a favourite's photo", downloads.fetch(pictureDownload(path, 'normal')))
  await requireConnection()
}

/** The photo goes after the row, and only when no other row names it: sub-tours and stops share photos. */
export async function deleteFavoriteCityTour({ tourId, path }: Pick<Favourite, 'tourId' | 'path'>) {
  const { db } = SQLiteProvider
  await db.deleteFavTour(tourId)
  try {
    for (const unused of await db.getUnusedFiles([path])) await deleteMediaFiles(unused)
  } catch (failure) {
    reportFailure("Deleting a favourite's photo", failure)
  }
}

/** A stored favourite as the cards of city tours show it. It is in no particular language. */
export function descriptionOfFavourite({ rating, tourName, ...tour }: FavoritesTours) {
  return CityTourDescription.fromJson({
    ...tour,
    name: tourName,
    rating: rating?.slice(0, 3),
    countOfRatings: rating?.slice(3) || null,
  })
}

/** "4.512" is 4.5 from 12 ratings; "0" is no rating. */
function storedRating({ rating, countOfRatings }: Rated) {
  const average = Number(rating)
  return average > 0 && String(countOfRatings) !== '0' ? average.toFixed(1) + (countOfRatings ?? '') : '0'
}
