import { screen } from '../../navigation/screen'
import { AudioBar } from './AudioBar'
import { AudioPlayerForToursState } from './AudioPlayerForToursState'

interface AudioPlayerForToursProps {
  path: string
  /** The tour's information card and the suggested tours have less room than other places. */
  origin?: keyof typeof sliderShares
}

const sliderShares = { fromInfoTour: 1 / 3, fromSuggestion: 1 / 3.5 }

/** The player of a tour's recording, as wide as the box around it. */
export const AudioPlayerForTours = screen<AudioPlayerForToursState, AudioPlayerForToursProps>(
  AudioPlayerForToursState,
  ({ state, props: { origin } }) => (
    <AudioBar state={state} sliderShare={origin ? sliderShares[origin] : 1 / 2.2} />
  ),
)
