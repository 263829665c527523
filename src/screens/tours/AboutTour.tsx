import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { TourMarks } from '../../local_database/operations/tourMarks'
import { keepToastsAbove } from '../../shared/bottomBars'
import { AuthoredText } from '../../shared/texts/AuthoredText'
import { thinScrollbar } from '../../shared/thinScrollbar'
import type { TourExhibitsPageState } from './TourExhibitsPageState'
import { TourFigures } from './TourFigures'
import { TourRecording } from './TourRecording'

/** The first tab of a tour's page: its length, its description and its recording. */
export const AboutTour = observer(({ state, marks }: { state: TourExhibitsPageState; marks: TourMarks }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    {/* The tab stop lets the arrow keys scroll the text. */}
    <Box tabIndex={0} sx={{ flex: 1, minHeight: 0, overflowY: 'auto', ...thinScrollbar }}>
      <Box sx={{ maxWidth: 720, mx: 'auto', p: 2 }}>
        <Box sx={{ pb: 1.5, mb: 2, borderBottom: 1, borderColor: 'divider', color: 'text.label' }}>
          <TourFigures marks={marks} />
        </Box>
        <AuthoredText
          description={state.tour.description}
          language={state.opened.language}
          author={state.author}
        />
      </Box>
    </Box>
    <Box ref={keepToastsAbove} sx={{ width: 1, maxWidth: 480, mx: 'auto', p: 1 }}>
      <TourRecording descriptionId={state.tour.id} />
    </Box>
  </Box>
))
