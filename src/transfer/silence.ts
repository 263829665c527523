const tickMs = 1000

/**
 * Calls `onSilence` once nothing has arrived for `limitMs`, however long the whole transfer takes. It counts the ticks
 * of a timer, and not the time: a suspended app receives nothing either, but its timer stands still.
 */
export function watchSilence(limitMs: number, onSilence: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const countDown = (leftMs: number) => {
    clearTimeout(timer)
    timer = setTimeout(leftMs > tickMs ? () => countDown(leftMs - tickMs) : onSilence, tickMs)
  }
  countDown(limitMs)
  return {
    /** The time limit begins anew. */
    noteArrival() {
      if (timer !== undefined) countDown(limitMs)
    },
    stop() {
      clearTimeout(timer)
      timer = undefined
    },
  }
}
