/*
 * Draws one tour of a list as a card or as its description, and passes what the visitor does back
 * to the list object. The list holds a single opened id, so opening a second description closes
 * the first. As an observer, a row is redrawn when the opened id or its favourite mark changes.
 */
import { observer } from 'mobx-react-lite'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { inBackground } from '../../../platform/reportFailure'
import { FavouriteHeart } from '../../../shared/lists/FavouriteHeart'
import { InfoCityTourCard } from '../../../shared/lists/InfoCityTourCard'
import { session } from '../../../storage/session'
import { CityTourCard } from './CityTourCard'

/** What a list of city tours does for its rows. */
export interface CityTourRows {
  /** The tour whose row shows its description. */
  readonly openedTourId: string | null
  /** Null closes the open description. */
  showInfo(tourId: string | null): void
  /**
   * Null when there is no text to show; the description card is drawn all the same.
   */
  correctDescriptionOfCityTour(tour: CityTourDescription): string | null
  isFavourite(tour: CityTourDescription): boolean
  /**
   * Takes the state that is wanted, not the one that was shown.
   */
  changeFavourite(tour: CityTourDescription, isFavourite: boolean): Promise<void>
  /**
   * The row starts this in the background and doesn't wait, so another tap may come while it runs.
   */
  onTapTour(tour: CityTourDescription): Promise<void>
}

/**
 * The row needs no more of its list than CityTourRows, and hands inDialog on to whichever card it
 * draws.
 */
interface CityTourRowProps {
  tour: CityTourDescription
  list: CityTourRows
  inDialog?: boolean
}

/** A city tour of a list: its card, or its description. */
export const CityTourRow = observer(({ tour, list, inDialog }: CityTourRowProps) =>
  list.openedTourId === tour.tourId ? (
    <InfoCityTourCard
      name={tour.name}
      description={list.correctDescriptionOfCityTour(tour)}
      language={tour.language}
      photoPath={tour.path}
      inDialog={inDialog}
      onTap={() => list.showInfo(null)}
    />
  ) : (
    <CityTourCard
      tour={tour}
      inDialog={inDialog}
      heart={
        session.isPublic && (
          <FavouriteHeart
            isFavourite={list.isFavourite(tour)}
            onChange={isFavourite =>
              inBackground('Changing a favourite', list.changeFavourite(tour, isFavourite))
            }
          />
        )
      }
      onInfo={() => list.showInfo(tour.tourId)}
      onTap={() => inBackground('Entering a city tour', list.onTapTour(tour))}
    />
  ),
)
