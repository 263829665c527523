/**
 * A file name from outside, or null when it is anything but a plain name. Every name that the server gives
 * passes here before it is joined to a directory; null counts as a missing file.
 */
export function plainFileName(name: unknown): string | null {
  if (typeof name !== 'string' || ['', '.', '..'].includes(name)) return null
  return /[/\\\0]/.test(name) ? null : name
}
