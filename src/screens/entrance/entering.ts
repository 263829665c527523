import { SingleTask } from '../../services/SingleTask'
import { tryOrTell } from '../../services/tryOrTell'
import { type Selection, selection } from '../../storage/selection'

/** Whether the visitor is on the way into a museum or a city tour. A second tap meanwhile must not start another. */
export const entering = new SingleTask()

/**
 * Runs one entry at a time, and answers whether it has led the visitor off the screen. Whoever doesn't get in
 * has open what was open before, and is told of a failure.
 */
export async function takeWayIn(
  what: string,
  way: (before: Selection) => Promise<boolean>,
  failureMessage: () => string,
): Promise<boolean> {
  const isIn = await entering.run(what, async () => {
    const before = selection.snapshot()
    if (await tryOrTell(what, () => way(before), failureMessage)) return true
    await selection.set(before)
  })
  return isIn ?? false
}
