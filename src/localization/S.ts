import { observable, runInAction } from 'mobx'
import { reportFailure } from '../platform/reportFailure'
import { el_GR, type Messages } from './el_GR'

const locales = new Map([
  ['gr', 'el_GR'],
  ['en', 'en_EN'],
  ['de', 'de_DE'],
  ['fr', 'fr_FR'],
  ['it', 'it_IT'],
  ['ru', 'ru_RU'],
])

/** The locale of one of the app's own language codes. They are no standard codes: Greek is "gr". */
export function localeOf(uiLanguageCode: string): string {
  return locales.get(uiLanguageCode) ?? 'en_EN'
}

// Greek needs no entry: it is the default of every message.
const tables = new Map<string, () => Promise<Partial<Messages>>>([
  ['en_EN', async () => (await import('./en_EN')).en_EN],
  ['de_DE', async () => (await import('./de_DE')).de_DE],
  ['fr_FR', async () => (await import('./fr_FR')).fr_FR],
  ['it_IT', async () => (await import('./it_IT')).it_IT],
  ['ru_RU', async () => (await import('./ru_RU')).ru_RU],
])

const current = observable({ locale: 'el_GR', messages: {} as Partial<Messages> }, {}, { deep: false })
let latestLoad = 0

/**
 * Changes the language of every text once the locale's table is there; of overlapping loads the latest
 * call wins. Never rejects: if the table can't be had, the app goes on in the language that it shows.
 */
async function load(locale: string): Promise<void> {
  const thisLoad = ++latestLoad
  try {
    const messages = (await tables.get(locale)?.()) ?? {}
    if (thisLoad === latestLoad) runInAction(() => Object.assign(current, { locale, messages }))
  } catch (failure) {
    reportFailure(`Loading the texts of ${locale}`, failure)
  }
}

// The tables carry these texts too, but no screen shows them.
const {
  agreePrivacy,
  andThatyouHave,
  byClicking,
  changefont,
  chooseTextSize,
  cities,
  couldNotLogin,
  emailsucces,
  estimatedTime,
  exhibitdifferentfloor,
  idle,
  ihaveread,
  latestPos,
  loading,
  loadingCities,
  loadingfirstExhibit,
  mapInternet,
  maybeexitTour,
  maybeexitfreeTour,
  navigation,
  noImageAvailable,
  noTextDescription,
  pickLang,
  pickage,
  privacyPolicytitle,
  report,
  share,
  termsOfTitle,
  textsizechange,
  visitMuseum,
  ...shown
} = el_GR

/**
 * The app's texts in the visitor's language: `S.cancel`. A view that reads one is drawn again when the
 * language changes. Texts come as they are, blanks at their ends included: screens join them with values.
 */
export const S = {
  get locale() {
    return current.locale
  },
  load,
} as Readonly<typeof shown & { locale: string; load: typeof load }>

for (const key of Object.keys(shown) as (keyof typeof shown)[]) {
  Object.defineProperty(S, key, { get: () => current.messages[key] ?? shown[key] })
}
