/** What the work answers, or null once the time is over. The work goes on either way, and no timer outlasts it. */
export function waitAtMost<Result>(limitMs: number, work: Promise<Result>): Promise<Result | null> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, limitMs, null)
    void work.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}
