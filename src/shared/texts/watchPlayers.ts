import { reaction } from 'mobx'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { startedRecordings } from '../../services/audio'

/**
 * The `ref` of an element that holds audio or video elements. They are paused when a recording starts, when another
 * page opens, where they would sound on out of the visitor's reach, and when the app becomes inactive.
 */
export function watchPlayers(element: HTMLElement) {
  const pause = () => {
    for (const player of element.querySelectorAll<HTMLMediaElement>('audio, video')) player.pause()
  }
  const stops = [
    startedRecordings.add(pause),
    reaction(() => stack.topPage, pause),
    platform.lifecycle.subscribe(state => {
      if (state === 'inactive') pause()
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
