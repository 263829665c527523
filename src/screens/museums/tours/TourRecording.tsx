import type { ComponentProps } from 'react'
import { screen } from '../../../navigation/screen'
import { AudioPlayerForTours } from '../../../shared/media/AudioPlayerForTours'
import { NoAudioBar } from '../../../shared/media/NoAudioBar'
import { Waiting } from '../../../shared/Waiting'
import { TourRecordingState } from './TourRecordingState'

interface TourRecordingProps extends Pick<ComponentProps<typeof AudioPlayerForTours>, 'origin'> {
  /** Each of a tour's descriptions has a recording of its own. */
  descriptionId: string
}

/** The player of a tour's recording, or the idle bar where it has none. */
export const TourRecording = screen<TourRecordingState, TourRecordingProps>(
  TourRecordingState,
  ({ state: { audio }, props: { origin } }) => {
    if (audio === undefined) return <Waiting size={44} />
    return audio === null ? <NoAudioBar /> : <AudioPlayerForTours path={audio} origin={origin} />
  },
)
