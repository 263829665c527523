import type { TourDescription } from '../../../models/tours/TourDescription'
import { stack } from '../../../navigation/stack'
import { tryOrTell } from '../../../services/tryOrTell'
import { selection } from '../../../storage/selection'
import { pages } from '../../pages'

/** Makes a tour the current one and opens its page. Ends when that page has gone, and never rejects. */
export async function openTour(tour: TourDescription) {
  await tryOrTell('Opening a tour', async () => {
    // The selection holds the tour at once, so the page needn't wait for the store, and no second tap finds a gap.
    const stored = selection.set({ tour: tour.tourId })
    const page = stack.push(pages['/listTourExhibits']({ tour }))
    await stored
    await page.closed
  })
}
