import { reaction } from 'mobx'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { startedRecordings } from '../../services/audio'

/**
 * The `ref` of an element that holds audio or video elements. They are paused when another recording starts, when
 * another page opens, where they would sound on out of the visitor's reach, and when the app becomes inactive.
 */
export function watchPlayers(element: HTMLElement) {
  const pauseAllBut = (started?: unknown) => {
    for (const player of element.querySelectorAll<HTMLMediaElement>('audio, video')) {
      if (player !== started) player.pause()
    }
  }
  const stops = [
    startedRecordings.add(pauseAllBut),
    reaction(
      () => stack.topPage,
      () => pauseAllBut(),
    ),
    platform.lifecycle.subscribe(state => {
      if (state === 'inactive') pauseAllBut()
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
