/** Pixels a millisecond: a finger that leaves faster turns the page, however short its way was. */
const flickSpeed = 0.3

/**
 * Which page comes when a finger lets go: the next one (1), the one before (-1) or the same (0). `aside` is how far
 * the pages are from their place, in pages; `way` and `speed` are the finger's, to the right.
 */
export function pageTurn(aside: number, way: number, speed: number): number {
  // All of the movement went into the photo, which is zoomed; what is left is an error of rounding.
  if (Math.abs(aside) < 0.005) return 0
  if (Math.abs(speed) <= flickSpeed) return Math.abs(aside) > 0.5 ? Math.sign(aside) : 0
  // A finger that goes back in the end has changed its mind.
  return way * speed > 0 ? -Math.sign(speed) : 0
}
