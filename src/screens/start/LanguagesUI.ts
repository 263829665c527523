/** The languages of the app's own texts, in the order in which they are offered. */
export const languagesUI = ['gr', 'en', 'de', 'fr', 'it', 'ru'] as const
export type LanguageUI = (typeof languagesUI)[number]

/** Each language by its own name, for those who can't see the flags. */
export const languageNames: Record<LanguageUI, string> = {
  gr: 'Ελληνικά',
  en: 'English',
  de: 'Deutsch',
  fr: 'Français',
  it: 'Italiano',
  ru: 'Русский',
}
