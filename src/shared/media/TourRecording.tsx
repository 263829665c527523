/*
 * Shows one of three things for a tour, depending on how far the lookup of its recording has come
 * and what it found.
 */
import type { ComponentProps } from 'react'
import { screen } from '../../navigation/screen'
import { Waiting } from '../Waiting'
import { AudioPlayerForTours } from './AudioPlayerForTours'
import { NoAudioBar } from './NoAudioBar'
import { type RecordedTour, TourRecordingState } from './TourRecordingState'

type TourRecordingProps = RecordedTour & Pick<ComponentProps<typeof AudioPlayerForTours>, 'origin'>

/** The player of a tour's recording, or the idle bar where it has none. */
export const TourRecording = screen<TourRecordingState, TourRecordingProps>(
  TourRecordingState,
  ({ state: { audio }, props: { origin } }) => {
    // Undefined means still looking, null means no recording.
    if (audio === undefined) return <Waiting size={44} />
    // The player takes its path once, when its state is built, so it appears only when the path is
    // known.
    return audio === null ? <NoAudioBar /> : <AudioPlayerForTours path={audio} origin={origin} />
  },
)
