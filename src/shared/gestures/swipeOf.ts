export type SwipeDirection = 'left' | 'right'

/** Where the pointer was, and when. */
export interface TrackPoint {
  x: number
  y: number
  ms: number
}

const minDistance = 50
const maxDrift = 50
const minPixelsPerSecond = 200
/** The speed at the end of a drag is measured over about this time. */
const endMs = 100

/** The way that a drag has gone, when it was far, level and fast enough for a swipe. */
export function swipeOf(track: readonly TrackPoint[]): SwipeDirection | null {
  const start = track[0]
  const end = track[track.length - 1]
  const distance = end.x - start.x
  if (Math.abs(distance) < minDistance || Math.abs(end.y - start.y) > maxDrift) return null
  const beforeEnd = track.findLast(({ ms }) => end.ms - ms >= endMs) ?? start
  const speed = (Math.sign(distance) * (end.x - beforeEnd.x) * 1000) / (end.ms - beforeEnd.ms)
  if (speed < minPixelsPerSecond) return null
  return distance < 0 ? 'left' : 'right'
}
