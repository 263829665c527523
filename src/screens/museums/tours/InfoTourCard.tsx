import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { InfoCard } from '../../../shared/lists/InfoCard'
import { aboveTapArea } from '../../../shared/lists/ListCard'
import { TourRecording } from '../../../shared/media/TourRecording'
import { HtmlText } from '../../../shared/texts/HtmlText'
import { inLandscape } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { selection } from '../../../storage/selection'

/** A museum tour's description and recording, in the place of its row in a list. */
export const InfoTourCard = observer(({ tour, onTap }: { tour: TourDescription; onTap: () => void }) => (
  <InfoCard name={tour.name} onTap={onTap}>
    <Box
      onClick={onTap}
      // Lets the arrow keys scroll the text.
      tabIndex={0}
      sx={{
        ...aboveTapArea,
        height: 'calc(100vh / 5.7)',
        [inLandscape]: { height: 'calc(100vh / 4.3)' },
        p: '10px',
        overflowY: 'auto',
        ...thinScrollbar,
      }}
    >
      <HtmlText html={tour.description} language={selection.language} />
    </Box>
    <Box sx={{ ...aboveTapArea, p: '9px' }}>
      <TourRecording descriptionId={tour.id} origin="fromInfoTour" />
    </Box>
  </InfoCard>
))
