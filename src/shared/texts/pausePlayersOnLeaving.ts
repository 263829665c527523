import { reaction } from 'mobx'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'

/**
 * The `ref` of an element that holds audio or video elements. They are paused when another page opens, where they
 * would sound on out of the visitor's reach, and when the app becomes inactive.
 */
export function pausePlayersOnLeaving(element: HTMLElement) {
  const pause = () => {
    for (const player of element.querySelectorAll<HTMLMediaElement>('audio, video')) player.pause()
  }
  const stopWatchingPages = reaction(() => stack.topPage, pause)
  const stopWatchingApp = platform.lifecycle.subscribe(state => {
    if (state === 'inactive') pause()
  })
  return () => {
    stopWatchingPages()
    stopWatchingApp()
  }
}
