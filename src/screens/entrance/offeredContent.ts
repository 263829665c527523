import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope } from '../../local_database/scope'
import { S } from '../../localization/S'
import { canServerDeliver } from '../../services/content/updateMuseum'
import { wasServerJustSilent } from '../../transfer/request'
import { showWaiting } from './showWaiting'

/** In which languages and for which age categories the open museum can be entered. */
export interface OfferedContent {
  languages: (museumId: string) => Promise<string[]>
  ages: (museumId: string, language: string) => Promise<number[]>
  /** What visitors are told whose own language is missing. */
  lacksLanguage: () => string
  /** The same for the age category; the name of the one that they get follows directly. */
  lacksAge: () => string
}

/** What the content server has, by the catalogue. */
const contentOnServer: OfferedContent = {
  async languages() {
    const languages = await SQLiteProvider.db.getAllLanguagesForMuseum()
    return languages.flatMap(({ name }) => name ?? [])
  },
  async ages(museumId, language) {
    const categories = await SQLiteProvider.db.takeAllStorageAgeExistsMuseum(museumId, language)
    return categories.map(({ agecategoryId }) => Number(agecategoryId))
  },
  lacksLanguage: () => S.noSupportForThisLang,
  lacksAge: () => S.noSupportForThisAge,
}

/** What earlier visits have left on the device. */
export const contentOnDevice: OfferedContent = {
  languages: museumId => SQLiteProvider.db.selectSaved_Languages_And_AgeCategories(museumId),
  ages: (_, language) => SQLiteProvider.db.getAgesByLanguage(language),
  lacksLanguage: () => S.noFirstDownlodByLang,
  lacksAge: () => S.noFirstDownlodByAge,
}

/**
 * What a visitor with a connection and this language and age category is offered: the server's content, unless the
 * server fails to deliver. The server is asked only where its answer can change what the visitor gets.
 */
export async function contentWhenOnline(
  museumId: string,
  language: string,
  age: number,
): Promise<OfferedContent> {
  const scope = currentScope()
  // Private content doesn't stay on the device.
  if (!scope.isPublic) return contentOnServer
  const offered = await contentOnServer.languages(museumId)
  const isFirstVisit = (await contentOnDevice.languages(museumId)).length === 0
  if (offered.includes(language)) {
    if (isFirstVisit || (await contentOnDevice.ages(museumId, language)).includes(age)) return contentOnServer
  }
  if (!isFirstVisit && wasServerJustSilent()) return contentOnDevice
  const sample = { ...scope, language: offered[0] ?? language, ageCategory: String(age) }
  return (await showWaiting(canServerDeliver(sample))) ? contentOnServer : contentOnDevice
}
