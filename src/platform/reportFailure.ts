/**
 * Logs a failure that the visitor can't mend and no caller handles. Pass no tokens,
 * passwords or positions in `what`.
 */
export function reportFailure(what: string, failure: unknown) {
  console.error(`${what} failed:`, failure instanceof Error ? failure.message : failure)
}

/** For work that nobody awaits: its failure is reported in place of being lost. */
export function inBackground(what: string, work: Promise<unknown>) {
  work.catch(failure => reportFailure(what, failure))
}

/** Takes the steps one after the other. A step that fails is reported, and the next one is taken all the same. */
export async function takeEachStep(what: string, steps: readonly (() => unknown)[]) {
  for (const step of steps) {
    try {
      await step()
    } catch (failure) {
      reportFailure(what, failure)
    }
  }
}
