export interface SilenceWatch {
  /** Something has arrived: the time limit begins anew. */
  noteArrival(): void
  stop(): void
}

/** Calls `onSilence` once nothing has arrived for `limitMs`, however long the whole transfer takes. */
export function watchSilence(limitMs: number, onSilence: () => void): SilenceWatch {
  let timer: ReturnType<typeof setTimeout> | undefined = setTimeout(onSilence, limitMs)
  return {
    noteArrival() {
      if (timer === undefined) return
      clearTimeout(timer)
      timer = setTimeout(onSilence, limitMs)
    },
    stop() {
      clearTimeout(timer)
      timer = undefined
    },
  }
}
