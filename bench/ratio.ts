/** Milliseconds that the app takes, and that the least work for the same result takes. */
export interface Times {
  time: number
  bare: number
}

export interface Measure extends Times {
  ratio: number
}

/**
 * How many times as long the app takes as the bare work. Each round runs both, so that other load on the computer
 * slows both alike. The ratio and the two times are each the median of their rounds.
 */
export async function ratio(rounds: number, round: () => Promise<Times>): Promise<Measure> {
  const results: Times[] = []
  for (let count = 0; count < rounds; count++) results.push(await round())
  const median = (of: (times: Times) => number) =>
    results.map(of).sort((a, b) => a - b)[Math.floor(rounds / 2)]
  return {
    ratio: median(({ time, bare }) => time / bare),
    time: median(({ time }) => time),
    bare: median(({ bare }) => bare),
  }
}

/** Milliseconds. */
export async function timeOf(work: () => Promise<unknown>) {
  const start = performance.now()
  await work()
  return performance.now() - start
}
