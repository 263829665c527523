import type { Position } from './platform'

export const fixIntervalMs = 5000

/** Reads the position at once and then every few seconds; a reading that fails is left out. Answers how to stop. */
export function pollPosition(read: () => Promise<Position>, listener: (position: Position) => void) {
  let isOver = false
  const tell = () =>
    read().then(
      found => !isOver && listener(found),
      () => {},
    )
  void tell()
  const timer = setInterval(tell, fixIntervalMs)
  return () => {
    isOver = true
    clearInterval(timer)
  }
}
