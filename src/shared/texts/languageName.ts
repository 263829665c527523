/** A content language by its own name, for those who can't see its flag; the bare code when it has none. */
export function languageName(code: string): string {
  const tag = code === 'gr' ? 'el' : code
  try {
    return new Intl.DisplayNames(tag, { type: 'language' }).of(tag) ?? code
  } catch {
    return code
  }
}
