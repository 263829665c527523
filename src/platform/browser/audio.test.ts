/*
 * Checks when a recording counts as ended, using a fake `Audio` with fixed values.
 */
import { expect, test, vi } from 'vitest'
import { browserAudio } from './audio'

test.each([
  ['that is not loaded', { duration: Number.NaN, currentTime: 0, ended: false }, false],
  ['that WebKit is loading', { duration: 0, currentTime: 0, ended: false }, false],
  ['that was moved to its end', { duration: 30, currentTime: 30, ended: false }, true],
  [
    'of unknown length that has played to its end',
    { duration: Infinity, currentTime: 30, ended: true },
    true,
  ],
])('whether a recording %s has ended', (_, element, hasEnded) => {
  // `hasEnded` reads just these three values: at 30 of 30 seconds the rest is 0, below 0.01, so it
  // is true although `ended` is false.
  vi.stubGlobal(
    'Audio',
    class extends EventTarget {
      duration = element.duration
      currentTime = element.currentTime
      ended = element.ended
    },
  )
  expect(browserAudio.open('walk.mp3', () => {}).hasEnded).toBe(hasEnded)
})
