/*
 * Shows a tour's description in a scrolling box with the player for its recording below. The texts
 * come in as props, while the state looks up the recording when the card opens. The lower box
 * follows the three values of audio: undefined waits, null says there is none, and a path plays.
 * An empty path would draw nothing there, which the state prevents by turning it into null.
 */
import Box from '@mui/material/Box'
import { screen } from '../../navigation/screen'
import { InfoCard } from '../../shared/lists/InfoCard'
import { aboveTapArea } from '../../shared/lists/ListCard'
import { AudioPlayerForTours } from '../../shared/media/AudioPlayerForTours'
import { NoAudioBar } from '../../shared/media/NoAudioBar'
import { HtmlText } from '../../shared/texts/HtmlText'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { Waiting } from '../../shared/Waiting'
import { InfoTourCardState } from './InfoTourCardState'

/**
 * Given to the state's constructor too, which takes tourId from it; the drawing itself doesn't use
 * the id.
 */
interface InfoTourCardProps {
  name: string | null
  description: string | null
  /** The id of the tour's description. */
  tourId: string
  onTap: () => void
}

/** A museum tour's description and recording, in the place of its row in a list. */
export const InfoTourCard = screen<InfoTourCardState, InfoTourCardProps>(
  InfoTourCardState,
  ({ state: { audio, language }, props: { name, description, onTap } }) => (
    <InfoCard name={name} onTap={onTap}>
      <Box
        onClick={onTap}
        sx={{
          ...aboveTapArea,
          height: 'calc(100vh / 5.7)',
          '@media (orientation: landscape)': { height: 'calc(100vh / 4.3)' },
          p: '10px',
          overflowY: 'auto',
          ...thinScrollbar,
        }}
      >
        <HtmlText html={description} language={language} />
      </Box>
      <Box sx={{ ...aboveTapArea, p: '9px' }}>
        {audio === undefined && <Waiting size={44} />}
        {audio === null && <NoAudioBar />}
        {audio && <AudioPlayerForTours path={audio} origin="fromInfoTour" />}
      </Box>
    </InfoCard>
  ),
)
