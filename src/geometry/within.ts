/** The value, or the end of the range that it lies beyond. */
export const within = ([least, most]: readonly [number, number], value: number) =>
  Math.max(least, Math.min(value, most))
