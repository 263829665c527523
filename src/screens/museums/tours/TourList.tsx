import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { maxListWidth } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { InfoTourCard } from './InfoTourCard'
import type { ListedTour } from './listedTours'
import { setFavouriteTour } from './setFavouriteTour'
import { TourCard } from './TourCard'
import type { TourListState } from './TourListState'

interface TourListProps {
  state: TourListState
  /** Those of the state's tours that are shown. */
  tours: readonly ListedTour[]
  /** What a press on a heart does, where that is more than changing the favourite. */
  onFavourite?: (tour: TourDescription, isFavourite: boolean) => unknown
}

/** Tours as cards, of which one may be turned over to its description. A museum has few, so all are drawn. */
export const TourList = observer(({ state, tours, onFavourite = setFavouriteTour }: TourListProps) => (
  <Box sx={{ height: 1, overflowY: 'auto', ...thinScrollbar }}>
    <Box
      component="ul"
      sx={{ maxWidth: maxListWidth, mx: 'auto', my: 0, p: 0, pb: '56px', listStyle: 'none' }}
    >
      {tours.map(listed => {
        const { tour } = listed
        return (
          <li key={tour.id} style={{ display: 'flow-root' }}>
            {state.infoTourId === tour.tourId ? (
              <InfoTourCard tour={tour} onTap={() => state.closeInfo()} />
            ) : (
              <TourCard
                listed={listed}
                onTap={() => void state.entryIntoTourExhibitList(tour)}
                onInfo={() => state.showInfo(tour)}
                onFavourite={isFavourite => void onFavourite(tour, isFavourite)}
              />
            )}
          </li>
        )
      })}
    </Box>
  </Box>
))
