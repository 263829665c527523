/** The languages of the app's own texts, in the order in which they are offered. */
export const languagesUI = ['gr', 'en', 'de', 'fr', 'it', 'ru'] as const
export type LanguageUI = (typeof languagesUI)[number]
