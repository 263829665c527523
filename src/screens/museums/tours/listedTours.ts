/*
 * Joins tours with the marks that lists show beside them, reading the marks of all the tours in
 * one call and keeping the tours' order.
 */
import type { TourMarks } from '../../../local_database/operations/content/tourMarks'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { TourDescription } from '../../../models/tours/TourDescription'

/** A tour with all that a list shows of it. */
export interface ListedTour extends TourMarks {
  tour: TourDescription
}

export async function withMarks(tours: readonly TourDescription[]): Promise<ListedTour[]> {
  const marks = await SQLiteProvider.db.getTourMarks(tours.map(tour => tour.tourId))
  // Relies on an entry for each id that was asked for. Spreading a missing one wouldn't throw, but
  // would leave a tour without its figures.
  return tours.map(tour => ({ tour, ...marks.get(tour.tourId)! }))
}
