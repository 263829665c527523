import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { Subscribers } from '../../../platform/subscribers'
import { tryOrTell } from '../../../services/tryOrTell'

/** Told after each change. An undo may come while another list of tours is showing. */
export const favouriteTourChanges = new Subscribers<void>()

/**
 * Makes a tour a favourite of its own museum, or takes that back. The location service hears nothing of it. Answers
 * whether it was done; a failure is told to the visitor.
 */
export function setFavouriteTour({ tourId, museumId }: TourDescription, isFavourite: boolean) {
  return tryOrTell('Changing a favourite', async () => {
    const { createFavTour, deleteFavTour } = SQLiteProvider.db
    await (isFavourite ? createFavTour(tourId, museumId) : deleteFavTour(tourId))
    favouriteTourChanges.tell()
    return true
  })
}
