/** The standard tag of a language code. The app and the server call Greek "gr". */
export const languageTag = (code: string) => (code === 'gr' ? 'el' : code)

/** A language by its own name, for those who can't see its flag; the bare code when it has none. */
export function languageName(code: string): string {
  const tag = languageTag(code)
  try {
    return new Intl.DisplayNames(tag, { type: 'language' }).of(tag) ?? code
  } catch {
    return code
  }
}
