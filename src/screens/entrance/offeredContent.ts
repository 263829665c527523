import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'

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
export const contentOnServer: OfferedContent = {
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
