import type { AudioService } from '../platform'

const news = ['durationchange', 'timeupdate', 'play', 'pause', 'ended', 'error']

/** The browser's own audio element, which the web views of the phones have too. */
export const browserAudio: AudioService = {
  open(address, changed) {
    const element = new Audio()
    // Only the duration is needed until the visitor plays the recording.
    element.preload = 'metadata'
    element.src = address
    for (const kind of news) element.addEventListener(kind, changed)
    return {
      get position() {
        return element.currentTime
      },
      get duration() {
        return Number.isFinite(element.duration) ? element.duration : 0
      },
      get isPaused() {
        return element.paused
      },
      get hasEnded() {
        // WebKit has a duration of 0 for a moment while a recording loads.
        if (element.duration === 0) return false
        // A paused element that is moved to its end doesn't count as ended to the browser.
        return element.ended || element.duration - element.currentTime < 0.01
      },
      get hasFailed() {
        return element.error !== null
      },
      play: () => element.play(),
      pause: () => element.pause(),
      seek(position) {
        element.currentTime = position
      },
      mute(isMuted) {
        // `muted` and not a volume of 0: iOS ignores a volume that a page sets.
        element.muted = isMuted
      },
      release() {
        for (const kind of news) element.removeEventListener(kind, changed)
        element.pause()
        // An element that keeps its address may go on loading.
        element.removeAttribute('src')
        element.load()
      },
    }
  },
}
