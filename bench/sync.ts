import { ratio, timeOf } from './ratio'
import { applyChangeLists, startVisit, timeOfInserts } from './visit'

/** Storing a large museum from its change lists, against inserting the same rows as they are. */
export function sync() {
  return ratio(15, async () => {
    await startVisit()
    return { time: await timeOf(applyChangeLists), bare: await timeOfInserts() }
  })
}
