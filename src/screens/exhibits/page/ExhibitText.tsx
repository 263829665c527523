/*
 * Renders the part of the page below the exhibit's title, from the `LoadedExhibit` that it is
 * given. The links to a museum or to city tours come first, and only for an exhibit with `online`
 * details. Below them stand the tour number and the room as pills, then the authored text. It
 * keeps no state of its own: swipes and taps on the links go up through the callbacks.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { LangPicker } from '../../../config'
import { S } from '../../../localization/S'
import type { CityTourOfExhibit } from '../../../models/exhibits/ExhibitReply'
import type { SwipeDirection } from '../../../shared/gestures/swipeOf'
import { useSwipe } from '../../../shared/gestures/useSwipe'
import { AuthoredText } from '../../../shared/texts/AuthoredText'
import { isBlankHtml } from '../../../shared/texts/isBlankHtml'
import { textSize } from '../../../shared/theme'
import type { LoadedExhibit } from './loadExhibit'
import { WhereItBelongs } from './WhereItBelongs'

interface ExhibitTextProps {
  exhibit: LoadedExhibit
  onSwipe: (direction: SwipeDirection) => void
  onVisitMuseum: (museumId: number) => void
  onVisitCityTour: (tour: CityTourOfExhibit) => void
}

/** Where the exhibit stands in the tour and in the museum, and what is told of it. */
export const ExhibitText = observer(
  ({ exhibit, onSwipe, onVisitMuseum, onVisitCityTour }: ExhibitTextProps) => {
    // This `selection` is the snapshot taken when the exhibit was read, not the live store. A
    // local text therefore keeps the language it was read in, while an online one goes by the
    // language that is current.
    const { placeInTour, room, description, author, selection, online } = exhibit
    // `touchAction` leaves vertical scrolling and zooming to the browser, so that sideways moves
    // reach the swipe handlers.
    return (
      <Box {...useSwipe(onSwipe)} sx={{ flex: 1, p: 2, pt: 1.5, pb: 10, touchAction: 'pan-y pinch-zoom' }}>
        <Box sx={{ maxWidth: 720, mx: 'auto' }}>
          {online && (
            <WhereItBelongs online={online} onVisitMuseum={onVisitMuseum} onVisitCityTour={onVisitCityTour} />
          )}
          <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: '5px' }}>
            {placeInTour && (
              <Place text={`${S.exhibit} ${placeInTour.number} ${S.offf} ${placeInTour.count}`} />
            )}
            {room && <Place text={room} />}
          </Box>
          <Box sx={{ mt: isBlankHtml(description) ? 8 : 1.5 }}>
            <AuthoredText
              description={description}
              language={online ? LangPicker.currentLanguage : selection.language}
              author={author}
            />
          </Box>
        </Box>
      </Box>
    )
  },
)

/**
 * A pill grows to fill its row: a single one takes the whole width, two share it, and they wrap
 * when both don't fit.
 */
const Place = ({ text }: { text: string }) => (
  <Typography
    sx={{
      flex: '1 1 auto',
      px: 1.5,
      py: 0.25,
      borderRadius: '15px',
      bgcolor: 'secondary.main',
      color: 'secondary.contrastText',
      fontSize: textSize(17),
      textAlign: 'center',
    }}
  >
    {text}
  </Typography>
)
