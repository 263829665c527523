/**
 * How many times as long the one takes as the other. Both run in turn, and the middle one of the rounds' ratios
 * counts: what else the computer does meanwhile falls on both.
 */
export async function ratio(rounds: number, round: () => Promise<{ time: number; bare: number }>) {
  const ratios: number[] = []
  for (let count = 0; count < rounds; count++) {
    const { time, bare } = await round()
    ratios.push(time / bare)
  }
  return ratios.sort((a, b) => a - b)[Math.floor(rounds / 2)]
}

/** Milliseconds. */
export async function timeOf(work: () => Promise<unknown>) {
  const start = performance.now()
  await work()
  return performance.now() - start
}
