/** A real number as the app shows and stores it: with a decimal place even when it is whole. */
export function realText(value: number): string {
  return Number.isInteger(value) ? `${value}.0` : String(value)
}
