import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { TourMarks } from '../../../local_database/operations/content/tourMarks'
import { S } from '../../../localization/S'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { TourFigures } from '../../../shared/lists/TourFigures'
import { TourRecording } from '../../../shared/media/TourRecording'
import { AuthoredText } from '../../../shared/texts/AuthoredText'
import { maxListWidth, onTurnedPhones } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { StartWalkButton } from '../../walk/StartWalkButton'
import type { TourExhibitsPageState } from './TourExhibitsPageState'

/** The first tab of a tour's page: its description, its recording, and the start button with its length. */
export const AboutTour = observer(({ state, marks }: { state: TourExhibitsPageState; marks: TourMarks }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    {/* Lets the arrow keys scroll the text. */}
    <Box tabIndex={0} sx={{ flex: 1, minHeight: 0, overflowY: 'auto', ...thinScrollbar }}>
      <Box sx={{ maxWidth: 720, mx: 'auto', p: 2 }}>
        <AuthoredText
          description={state.tour.description}
          language={state.opened.language}
          author={state.author}
        />
      </Box>
    </Box>
    <Box ref={keepToastsAbove} sx={{ [onTurnedPhones]: { display: 'flex', alignItems: 'center' } }}>
      <Box
        sx={{ width: 1, maxWidth: maxListWidth, mx: 'auto', p: '8px 10px 0', [onTurnedPhones]: { py: 0.5 } }}
      >
        <TourRecording descriptionId={state.tour.id} />
      </Box>
      <StartWalkButton title={S.startTour} onPress={() => void state.entryIntoTour()}>
        <TourFigures marks={marks} />
      </StartWalkButton>
    </Box>
  </Box>
))
