/** React keys from the ids of exhibits, each with a number behind it: a tour can pass an exhibit twice. */
export function uniqueKeys(ids: readonly string[]) {
  const times = new Map<string, number>()
  return ids.map(id => {
    const time = times.get(id) ?? 0
    times.set(id, time + 1)
    return `${id} ${time}`
  })
}
