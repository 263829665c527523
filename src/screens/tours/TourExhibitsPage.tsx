/*
 * Draws a tour's page: a title bar with the rating, and below it the tour's details. The tour is
 * there from the start, so its name shows at once, while the marks are read later and may be
 * absent. The title bar stays in place during the wait and after a failure.
 */
import Box from '@mui/material/Box'
import { screen } from '../../navigation/screen'
import { MoreButton } from '../../shared/dialogs/MoreButton'
import { FailedPage } from '../../shared/FailedPage'
import { PrivateMark } from '../../shared/PrivateMark'
import { RatingSummary } from '../../shared/RatingSummary'
import { TitleBar } from '../../shared/TitleBar'
import { Waiting } from '../../shared/Waiting'
import { session } from '../../storage/session'
import { AboutTour } from './AboutTour'
import { TourExhibitsPageState } from './TourExhibitsPageState'

/** One tour of the open museum. */
export const TourExhibitsPage = screen(TourExhibitsPageState, ({ state }) => {
  // Until the marks are there, the menu treats the tour as no favourite and the body waits. A
  // failure is checked before the marks, so it replaces the waiting sign.
  const { tour, marks } = state
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <TitleBar
        title={tour.name ?? ''}
        subtitle={<RatingSummary state={state} />}
        end={
          session.isPublic ? (
            <MoreButton
              item={{ kind: 'tour', id: tour.tourId }}
              isFavourite={marks?.isFavourite ?? false}
              onFavourite={() => void state.createDeleteFavoriteTour()}
              onShare={() => void state.shareTour()}
            />
          ) : (
            <PrivateMark />
          )
        }
      />
      {state.hasFailed ? (
        <FailedPage />
      ) : (
        <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
          {marks ? <AboutTour state={state} marks={marks} /> : <Waiting />}
        </Box>
      )}
    </Box>
  )
})
