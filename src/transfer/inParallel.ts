const lanes = 8

/** Does the same work for each item, a few at a time, beginning in their order. The first failure ends it. */
export async function inParallel<Item>(items: readonly Item[], work: (item: Item) => Promise<unknown>) {
  // A generator and not the list's own iterator: a lane that fails closes it for the others too.
  const waiting = (function* () {
    yield* items
  })()
  const lane = async () => {
    for (const item of waiting) await work(item)
  }
  await Promise.all(Array.from({ length: lanes }, lane))
}
